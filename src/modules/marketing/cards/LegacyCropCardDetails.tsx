/*
 * Shows two price rows for a crop without an advisor's recommendation: the average price sold at,
 * and either a market price or a budget price. Label and amount of the second row hang on the same
 * flag, so they change together.
 */
import { CommodityYieldUnit } from "@/components/units";
import { formatCurrency } from "@/lib/format";
import { CardRow } from "./CardRow";
import { isPlan, type ShownCrop } from "./ShownCrop";

/** What the crop was sold for, and what it would bring today. */
export const LegacyCropCardDetails = ({ marketedCrop }: { marketedCrop: ShownCrop }) => {
  const { commodity } = marketedCrop;
  const plan = isPlan(marketedCrop) ? marketedCrop : undefined;
  // A plan can turn exchange pricing off for a traded commodity. A crop without a plan follows its
  // commodity alone.
  const isTraded = commodity.isExchangeTraded && !plan?.disableExchangePricing;
  // Only some kinds of shown crop have this field, hence the test before reading it.
  const marketPrice =
    "currentMarketPrice" in marketedCrop ? marketedCrop.currentMarketPrice : undefined;
  return (
    <div>
      <CardRow
        help="Price represents the futures reference component only. Basis is established separately."
        label="Your Avg Sold Price"
      >
        <CommodityYieldUnit
          amount={formatCurrency(plan?.progress.sold.valuePerUnit)}
          commodity={commodity}
        />
      </CardRow>
      <CardRow isLast label={isTraded ? "Market Price" : "Budget Price"}>
        <CommodityYieldUnit
          amount={formatCurrency(isTraded ? marketPrice : plan?.harvestPrice)}
          commodity={commodity}
        />
      </CardRow>
    </div>
  );
};
