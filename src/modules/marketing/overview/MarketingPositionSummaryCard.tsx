import { useState } from "react";
import { GET_MARKETED_CROPS_SUMMARY } from "@/collection/graphql/marketing";
import { useReading } from "@/collection/graphql/useReading";
import { Spacing } from "@/components/ro-ru/constants";
import { Card } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { MARKETING_PAGE_POLL_INTERVAL } from "../constants";
import { PositionTotal } from "./PositionTotal";

const { totals } = kitStyleSheet.create({
  totals: {
    display: "flex",
    flexWrap: "wrap",
    gap: `${Spacing.regular} ${Spacing.xsmall}`,
    // An amount too long for its third moves to the next line.
    "> div": { flex: "1 1 0", minWidth: "min-content" },
    "@media (max-width: 23rem)": { "> div": { flexBasis: "100%" } },
  },
});

/** What the year's crops come to: what is sold, what is open to the market, and the profit. */
export const MarketingPositionSummaryCard = () => {
  const [year] = useCurrentCropYear();
  const { data, isOutdated } = useReading(GET_MARKETED_CROPS_SUMMARY, {
    pollInterval: MARKETING_PAGE_POLL_INTERVAL,
    variables: { year },
  });
  // Sums from before the last contract would pass for today's. While they are only kept current, the
  // former ones stay.
  const [answeredYear, setAnsweredYear] = useState<number>();
  if (!isOutdated && answeredYear !== year) setAnsweredYear(year);
  const summary = answeredYear === year ? data?.summary : undefined;
  return (
    <Card>
      <div className={kitStyleSheet.css(totals)}>
        <PositionTotal
          amount={summary?.protected}
          help="Bushels that are sold and have a cash price on a contract price line."
          label="Projected Revenue"
          seconds={1}
        />
        <PositionTotal
          amount={summary?.unprotected}
          help="Bushels that are unsold and unpriced that are exposed to mark-to-market prices."
          label="Mark to Market Unprotected"
          seconds={2.25}
        />
        <PositionTotal
          amount={summary?.profit}
          help="Projected revenue minus production costs in all marketing crops for the year."
          label="Estimated Profit"
          seconds={3.5}
        />
      </div>
    </Card>
  );
};
