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
  showDetails?: boolean;
}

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

const describeMoney = (caption: string, perAcre: number | null): Metric => {
  const figure = `${getFinanceNotation(perAcre)} / ac`;
  return { caption, figure, phoneFigure: perAcre ? figure : "--" };
};

/** A crop's card: what an acre has yielded, cost and earned, then by category and by field. */
export const CropSummary = ({ data, showDetails }: CropSummaryProps) => {
  const { acreage, commodity, cropYear, fieldCrops, marketedCrop, profitPerAcre } = data;
  return (
    <SummaryCard
      color={commodity.color}
      metrics={[
        describeYield("total yield", data.yieldPerAcre, commodity),
        describeYield("grower yield", data.growerYieldPerAcre, commodity),
        describeMoney("cost", data.costPerAcre),
        describeMoney("revenue", data.revenuePerAcre),
        describeMoney(getProfitLossLabel(profitPerAcre), profitPerAcre),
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
      <LateTable rows={fieldCrops.length}>
        <FieldsSummaryTable
          commodity={commodity}
          cropYear={cropYear}
          fieldCrops={fieldCrops}
          hasMarketedCrop={Boolean(marketedCrop)}
        />
      </LateTable>
    </SummaryCard>
  );
};
