/*
 * Shows the year's revenue, costs and profit as three figures, the last one labelled by what
 * getProfitLossLabel makes of the profit.
 */
import type { ProfitAndLossYearFragment } from "@/collection/graphql/generated";
import { PrintedSummary } from "@/components/finance";
import { ResponsiveFigure } from "@/components/ro-ru/display";
import { getFinanceNotation, getProfitLossLabel } from "./table/money";

/**
 * The dashboard spreads its whole data into this component, but these three totals are what it
 * reads.
 */
type ZuvuSummaryProps = Pick<
  ProfitAndLossYearFragment,
  "costTotal" | "profitTotal" | "revenueTotal"
>;

/** The totals of the year, whatever is shown of it. */
export const ZuvuSummary = ({ costTotal, profitTotal, revenueTotal }: ZuvuSummaryProps) => (
  <PrintedSummary>
    <ResponsiveFigure label="Total revenue" value={getFinanceNotation(revenueTotal)} />
    <ResponsiveFigure label="Total costs" value={getFinanceNotation(costTotal)} />
    <ResponsiveFigure
      label={`Total ${getProfitLossLabel(profitTotal)}`}
      value={getFinanceNotation(profitTotal)}
    />
  </PrintedSummary>
);
