import type { ProfitAndLossYearFragment } from "@/collection/graphql/generated";
import { PageSummary, ResponsiveFigure } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { getFinanceNotation, getProfitLossLabel } from "./table/money";

type ZuvuSummaryProps = Pick<
  ProfitAndLossYearFragment,
  "costTotal" | "profitTotal" | "revenueTotal"
>;

const styles = kitStyleSheet.create({
  // The strip is not printed, but these are what the paper is for.
  printed: { "@media print": { "&& > div": { display: "flex" } } },
});

/** The totals of the year, whatever is shown of it. */
export const ZuvuSummary = ({ costTotal, profitTotal, revenueTotal }: ZuvuSummaryProps) => (
  <div className={kitStyleSheet.css(styles.printed)}>
    <PageSummary>
      <ResponsiveFigure label="Total revenue" value={getFinanceNotation(revenueTotal)} />
      <ResponsiveFigure label="Total costs" value={getFinanceNotation(costTotal)} />
      <ResponsiveFigure
        label={`Total ${getProfitLossLabel(profitTotal)}`}
        value={getFinanceNotation(profitTotal)}
      />
    </PageSummary>
  </div>
);
