/*
 * Draws the year's product summaries as a table or as cards, and decides where a press on a row
 * leads. A product with purchases opens its own page. For one without, the activities are queried
 * first and the first of them is opened, unless the user has moved on in the meantime. Logging a
 * purchase is left to the parent, which gets just the product.
 */
import { marketingClient } from "@/collection/graphql/clients";
import { getProductActivities } from "@/collection/graphql/products";
import {
  ProductAmountRemainingUnit,
  ProductApplyUnit,
  ProductPurchaseUnit,
} from "@/components/product";
import { Link } from "@/components/ro-ru/link";
import { DataTable } from "@/components/ro-ru/table";
import { addressOf } from "@/lib/addressOf";
import { formatCurrency, formatDate, formatDecimals, formatWhole } from "@/lib/format";
import { History } from "@/lib/history";
import { UnboughtProductCard } from "../cards/ProductActivityCard";
import { ProductPurchaseCard } from "../cards/ProductPurchaseCard";
import type { PurchaseSummary } from "./useProductIndexData";

interface ProductPurchaseSummariesProps {
  /**
   * Needed just for the query that looks up the activities of a product without purchases.
   */
  cropYear: number;
  /** Stand in the order in which they are shown. */
  purchaseSummaries: readonly PurchaseSummary[];
  /**
   * The product alone is enough to start a form with the product already chosen.
   */
  onCreatePurchase: (purchase: Pick<PurchaseSummary, "product">) => void;
}

/**
 * Short forms for the narrow Type column. They are looked up by product.type, so a new type needs
 * an entry here.
 */
const typeNames = { CHEMICAL: "Chem", FERTILIZER: "Fert", SEED: "Seed", WATER: "Water" };

/** The product that was pressed last. */
let pressed: number | undefined;

/** What nobody has bought has no page of its own: the first work that took it says most. */
const openFirstActivity = async (productId: number, year: number) => {
  // Both marks are set before the query starts, to be compared when it has answered. The fragment
  // shows whether the address has changed, and pressed whether another unbought product was
  // chosen. If product 7 is pressed and then product 9, the answer for 7 finds pressed at 9 and is
  // dropped, even if it comes last.
  const { fragment } = History;
  pressed = productId;
  const { data } = await marketingClient.query({
    context: { isPressed: true },
    fetchPolicy: "no-cache",
    query: getProductActivities,
    variables: { products: [productId], year },
  });
  // Who has gone on or pressed another row meanwhile isn't led there any more.
  if (History.fragment !== fragment || pressed !== productId) return;
  // No data, no summary and no activities all end in an empty list, so input is undefined and the
  // press leads nowhere.
  const [input] = data?.purchaseSummaries?.[0]?.activityInputs ?? [];
  if (input) History.navigate(addressOf.activity(input.activity.id), { trigger: true });
};

/**
 * Goes by the purchases themselves, while the cards and the Last Purchase column go by
 * lastPurchaseDate. Only the branch without purchases has to wait for the network.
 */
const open = ({ product, purchases }: PurchaseSummary, year: number) => {
  if (purchases.length) History.navigate(addressOf.product(product.id), { trigger: true });
  // The client tells of a failure.
  else openFirstActivity(product.id, year).catch(() => {});
};

const Remaining = ({ summary }: { summary: PurchaseSummary }) => {
  const { amountRemainingTotal: amount } = summary;
  // Catches 0 as well as null, so a product that is used up shows "--" here, whereas the detail
  // page shows its 0 as a figure. A negative remainder is drawn as a number.
  if (!amount) return "--";
  return <ProductAmountRemainingUnit amount={formatDecimals(amount)} source={summary} />;
};

/** The year's inputs: a table, or cards on a phone. */
export const ProductPurchaseSummaries = ({
  cropYear,
  onCreatePurchase,
  purchaseSummaries,
}: ProductPurchaseSummariesProps) => (
  <DataTable
    columns={[
      { heading: "Product", draw: ({ product }) => product.name, isMain: true },
      { heading: "Type", draw: ({ product }) => typeNames[product.type] },
      {
        heading: "Last Purchase",
        // Without a purchase date the cell offers to log one, which fills the gap from the list
        // itself.
        draw: ({ lastPurchaseDate, product }) =>
          lastPurchaseDate ? (
            formatDate(lastPurchaseDate)
          ) : (
            <Link onClick={() => onCreatePurchase({ product })}>Log purchase</Link>
          ),
      },
      {
        heading: "Purchased",
        // A total of 0 shows "--" instead of a number. The unit component is drawn either way.
        draw: (summary) => (
          <ProductPurchaseUnit
            amount={
              summary.amountPurchasedTotal ? formatDecimals(summary.amountPurchasedTotal) : "--"
            }
            source={summary}
          />
        ),
      },
      {
        heading: "Applied",
        // Rounded up to a whole number, so a small use doesn't vanish: 0.3 shows as 1, and 12.2 as
        // 13. The detail page shows the same total with decimals, so the two can differ.
        draw: (summary) => (
          <ProductApplyUnit
            amount={
              summary.amountAppliedTotal ? formatWhole(Math.ceil(summary.amountAppliedTotal)) : "--"
            }
            source={summary}
          />
        ),
      },
      { heading: "Remaining", draw: (summary) => <Remaining summary={summary} /> },
      { heading: "Avg Unit Price", draw: ({ costPerUnit }) => formatCurrency(costPerUnit) },
      { heading: "Cost", draw: ({ costTotal }) => formatCurrency(costTotal) },
    ]}
    drawCard={(summary) =>
      summary.lastPurchaseDate ? (
        <ProductPurchaseCard purchaseSummary={summary} />
      ) : (
        <UnboughtProductCard
          onLogPurchase={() => onCreatePurchase({ product: summary.product })}
          purchaseSummary={summary}
        />
      )
    }
    getKey={({ product }) => product.id}
    isCompact
    onRowClick={(summary) => open(summary, cropYear)}
    values={purchaseSummaries}
  />
);
