/*
 * Turns one crop's figures into a card: five headline metrics, then tables of expenses, revenue
 * and fields. Two helpers build the metrics and settle what stands in for a missing figure, and
 * SummaryCard does the layout and the folding. Each child passed to it becomes a section of its
 * own.
 */
import type { CommodityFragment, ProfitAndLossCropFragment } from "@/collection/graphql/generated";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CommodityYieldUnit } from "@/components/units";
import { formatDecimals } from "@/lib/format";
import { FieldsSummaryTable } from "../fields/FieldsSummaryTable";
import { LateTable } from "../table/LateTable";
import { getFinanceNotation, getProfitLossLabel } from "../table/money";
import { cardStyles } from "./cardStyles";
import { ExpenseSummaryTable } from "./ExpenseSummaryTable";
import { RevenueSummaryTable } from "./RevenueSummaryTable";
import { type Metric, SummaryCard } from "./SummaryCard";

interface CropSummaryProps {
  data: ProfitAndLossCropFragment;
  /**
   * Left undefined, this falls back to SummaryCard's default, which is unfolded.
   */
  showDetails?: boolean;
}

/**
 * A yield of 0 is treated like a missing one, and both show "--".
 */
const describeYield = (
  caption: string,
  perAcre: number | null,
  commodity: CommodityFragment,
): Metric => ({
  caption,
  figure: perAcre ? (
    <>
      {formatDecimals(perAcre, 2, 2)}{" "}
      <CommodityYieldUnit
        className={kitStyleSheet.css(cardStyles.lightText)}
        commodity={commodity}
        per="acre"
      />
    </>
  ) : (
    "--"
  ),
});

/** Grain may also be sold, and rent be due, where no acre is left to share it. */
const describeMoney = (caption: string, perAcre: number | null, total: number): Metric => {
  // Only null falls back to the total: with no acres, a total of 500 is shown without "/ ac",
  // while 0 per acre stays a figure per acre. On a phone a zero gives way to "--", whether it is
  // the figure per acre or the total used in its place.
  const figure =
    perAcre === null ? getFinanceNotation(total) : `${getFinanceNotation(perAcre)} / ac`;
  return { caption, figure, phoneFigure: (perAcre ?? total) ? figure : "--" };
};

/** A crop's card: what an acre has yielded, cost and earned, then by category and by field. */
export const CropSummary = ({ data, showDetails }: CropSummaryProps) => {
  const { acreage, commodity, cropYear, fieldCrops, marketedCrop } = data;
  const { profitPerAcre, profitTotal } = data;
  // The profit label is chosen from the same value that describeMoney shows, so word and figure
  // agree even without acres. When there are no fields the last child is false, which SummaryCard
  // drops, so no empty section appears.
  return (
    <SummaryCard
      color={commodity.color}
      metrics={[
        describeYield("total yield", data.yieldPerAcre, commodity),
        describeYield("grower yield", data.growerYieldPerAcre, commodity),
        describeMoney("cost", data.costPerAcre, data.costTotal),
        describeMoney("revenue", data.revenuePerAcre, data.revenueTotal),
        describeMoney(getProfitLossLabel(profitPerAcre ?? profitTotal), profitPerAcre, profitTotal),
      ]}
      name={data.name}
      showDetails={showDetails}
      subtext={`${cropYear} · ${formatDecimals(acreage, 2, 2)} ac`}
    >
      <ExpenseSummaryTable {...data.expenses} commodity={commodity} />
      <RevenueSummaryTable
        {...data.revenue}
        commodity={commodity}
        cropYear={cropYear}
        marketedCrop={marketedCrop}
      />
      {fieldCrops.length > 0 && (
        <LateTable rows={fieldCrops.length}>
          <FieldsSummaryTable
            commodity={commodity}
            cropYear={cropYear}
            fieldCrops={fieldCrops}
            hasMarketedCrop={Boolean(marketedCrop)}
          />
        </LateTable>
      )}
    </SummaryCard>
  );
};
