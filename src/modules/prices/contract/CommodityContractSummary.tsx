/*
 * Writes one sentence with the current price and its distance from the 20-day moving average.
 */
import type { PriceSnapshotFragment } from "@/collection/graphql/generated";
import { Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { dollarFormat } from "@/lib/format";

interface CommodityContractSummaryProps {
  commodityName: string;
  priceSnapshot: Pick<PriceSnapshotFragment, "current"> & {
    /**
     * A signed difference in price and not a ratio, as it is printed in dollars.
     */
    currentOverMovingAverage20Day?: number | null;
  };
}

const { summary } = kitStyleSheet.create({
  summary: {
    fontSize: Typography.sizes.xl,
    fontWeight: Typography.weights.medium,
    lineHeight: 1.4,
    margin: 0,
  },
});

/** The latest price in a sentence. */
export const CommodityContractSummary = ({
  commodityName,
  priceSnapshot,
}: CommodityContractSummaryProps) => {
  // The sign goes into the word and the amount is printed without it: -0.12 reads as 12 cents
  // below, 0.12 as 12 cents above. A distance of exactly 0 counts as above.
  const distance = Number(priceSnapshot.currentOverMovingAverage20Day);
  return (
    <p className={kitStyleSheet.css(summary)}>
      {commodityName} is at {dollarFormat(priceSnapshot.current)},{" "}
      {dollarFormat(Math.abs(distance))} {distance < 0 ? "below" : "above"} the 20-day moving
      average
    </p>
  );
};
