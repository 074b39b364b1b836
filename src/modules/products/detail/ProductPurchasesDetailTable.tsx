/*
 * Lists the purchases of one product with date, vendor, amount, unit price and cost, as table rows
 * or as cards. It holds no state: a press on Edit or on a card hands the purchase to onEditClick,
 * and the parent opens the form. Returned goods have a negative amount, and getMoneySpent gives
 * their cost the same sign. An amount of -5 with a cost of 200 is shown as -200, and an amount of
 * 5 as 200.
 */
import type { InputPurchaseFragment } from "@/collection/graphql/generated";
import { ProductPurchaseUnit } from "@/components/product";
import { Link } from "@/components/ro-ru/link";
import { DataTable } from "@/components/ro-ru/table";
import { formatCount, formatCurrency, formatDate, formatDecimals } from "@/lib/format";
import { ProductPurchaseCard } from "../cards/ProductPurchaseCard";
import { TableHeading } from "../TableHeading";

interface ProductPurchasesDetailTableProps {
  purchases: readonly InputPurchaseFragment[];
  /**
   * Gets the whole record and not its id, so the form can be filled without another query.
   */
  onEditClick: (purchase: InputPurchaseFragment) => void;
}

/** For goods that went back, money came back. The record's cost has no sign. */
const getMoneySpent = ({ amountTotal, costTotal }: InputPurchaseFragment) =>
  amountTotal < 0 ? -Math.abs(Number(costTotal)) : costTotal;

/** The year's purchases of one product. */
export const ProductPurchasesDetailTable = ({
  onEditClick,
  purchases,
}: ProductPurchasesDetailTableProps) => {
  return (
    <section>
      <TableHeading
        subtitle={formatCount(purchases.length, "purchase")}
        title="Purchases this year"
      />
      <DataTable
        columns={[
          { heading: "Date", draw: ({ date }) => formatDate(date) },
          { heading: "Vendor", draw: ({ vendor }) => vendor?.name, isText: true },
          {
            heading: "Amount",
            // The unit is read from the purchase itself, so each row can have its own.
            draw: (purchase) => (
              <ProductPurchaseUnit
                amount={formatDecimals(purchase.amountTotal)}
                attribute="name"
                source={purchase}
              />
            ),
          },
          { heading: "Avg Unit Price", draw: ({ costPerUnit }) => formatCurrency(costPerUnit) },
          { heading: "Cost", draw: (purchase) => formatCurrency(getMoneySpent(purchase), 0) },
          {
            heading: " ",
            // The table gets no onRowClick, so this link is what opens a purchase from a row. On a
            // card the whole surface does it.
            draw: (purchase) => <Link onClick={() => onEditClick(purchase)}>Edit</Link>,
          },
        ]}
        drawCard={(purchase) => (
          <ProductPurchaseCard onEdit={() => onEditClick(purchase)} purchase={purchase} />
        )}
        emptyText="No purchases in the selected year."
        getKey={({ id }) => id}
        isCompact
        values={purchases}
      />
    </section>
  );
};
