/*
 * Shows the headline figures of the product list: how many products are listed out of the year's
 * count, what they cost together, and what each product type cost. The figures are worked out from
 * the summaries handed in, so they change with the list as it is narrowed, while the year's count
 * is shown as given.
 */
import { PageSummary, ResponsiveFigure } from "@/components/ro-ru/display";
import { useMediaQuery } from "@/hooks/useViewType";
import { roundDecimal, sumDecimals } from "@/lib/decimal";
import { formatCurrency } from "@/lib/format";
import type { PurchaseSummary } from "./useProductIndexData";

interface ProductPurchasesSummaryProps {
  /** Those that are listed. */
  purchaseSummaries: readonly PurchaseSummary[];
  /** How many products the crop year has. */
  totalPurchases: number;
}

const sumCosts = (summaries: readonly PurchaseSummary[]) => {
  // Each cost is rounded to cents before adding, so 10.004 and 10.004 make 20.00 rather than
  // 20.008. A null cost becomes 0 and adds nothing.
  const costs = summaries.map(({ costTotal }) => roundDecimal(Number(costTotal), 2));
  return formatCurrency(sumDecimals(costs), 0);
};

/**
 * A product of another type would still count in "Products" and in the year-to-date sum, but under
 * none of these.
 */
const groups = [
  { label: "Chemicals", type: "CHEMICAL" },
  { label: "Fertilizer", type: "FERTILIZER" },
  { label: "Seed", type: "SEED" },
];

/** How many products are listed, and what they have cost. */
export const ProductPurchasesSummary = ({
  purchaseSummaries,
  totalPurchases,
}: ProductPurchasesSummaryProps) => {
  // The smallest phones have no room for all five.
  const hasRoomForTotal = useMediaQuery("screen and (min-width: 22em)");
  return (
    <PageSummary>
      <ResponsiveFigure
        isPrimary
        label="Products"
        of={totalPurchases}
        value={purchaseSummaries.length}
      />
      {hasRoomForTotal && (
        <ResponsiveFigure label="Purchased year-to-date" value={sumCosts(purchaseSummaries)} />
      )}
      {groups.map(({ label, type }) => (
        <ResponsiveFigure
          key={label}
          label={label}
          value={sumCosts(purchaseSummaries.filter(({ product }) => product.type === type))}
        />
      ))}
    </PageSummary>
  );
};
