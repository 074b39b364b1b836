import type { InputPurchaseFragment } from "@/collection/graphql/generated";
import { ProductPurchaseUnit } from "@/components/product";
import { Link } from "@/components/ro-ru/link";
import { useViewType } from "@/hooks/useViewType";
import { formatCurrency } from "@/lib/format";
import { ProductPurchaseCard } from "../cards/ProductPurchaseCard";
import { formatDate, formatDecimals } from "../format";
import { ProductTable, TableHeading } from "../ProductTable";

interface ProductPurchasesDetailTableProps {
  purchases: readonly InputPurchaseFragment[];
  onEditClick: (purchase: InputPurchaseFragment) => void;
}

/** The year's purchases of one product. */
export const ProductPurchasesDetailTable = ({
  onEditClick,
  purchases,
}: ProductPurchasesDetailTableProps) => {
  const isPhone = useViewType() === "mobile";
  const count = `${purchases.length} ${purchases.length === 1 ? "purchase" : "purchases"}`;
  return (
    <section>
      <TableHeading subtitle={count} title="Purchases this year" />
      {isPhone && purchases.length ? (
        purchases.map((purchase) => (
          <ProductPurchaseCard
            key={purchase.id}
            onEdit={() => onEditClick(purchase)}
            purchase={purchase}
          />
        ))
      ) : (
        <ProductTable
          columns={[
            { heading: "Date", draw: ({ date }) => formatDate(date) },
            { heading: "Vendor", draw: ({ vendor }) => vendor?.name },
            {
              heading: "Amount",
              draw: (purchase) => (
                <ProductPurchaseUnit
                  amount={formatDecimals(purchase.amountTotal)}
                  attribute="name"
                  source={purchase}
                />
              ),
            },
            { heading: "Avg Unit Price", draw: ({ costPerUnit }) => formatCurrency(costPerUnit) },
            { heading: "Cost", draw: ({ costTotal }) => formatCurrency(costTotal, 0) },
            {
              heading: " ",
              draw: (purchase) => <Link onClick={() => onEditClick(purchase)}>Edit</Link>,
            },
          ]}
          emptyText="No purchases in the selected year."
          getKey={({ id }) => id}
          items={purchases}
        />
      )}
    </section>
  );
};
