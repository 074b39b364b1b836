/*
 * Puts two groups of tabs above a price chart, one for the period and one for line or candles.
 * Both choices come from useChartChoices, and the history is cut to the period before either chart
 * sees it. The price ticks therefore follow the days on show and not the whole history.
 */
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { Tab, Tabs } from "@/components/ro-ru/display";
import { Icon, IconContainer } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { FuturesContractHistoryCandlestickChart } from "./FuturesContractHistoryCandlestickChart";
import { FuturesContractHistoryLineChart } from "./FuturesContractHistoryLineChart";
import type { PriceRecord } from "./PriceRecord";
import { periods, useChartChoices } from "./useChartChoices";

interface FuturesContractHistoryChartProps {
  /** A record for each trading day, the oldest first. */
  history: readonly PriceRecord[];
}

const styles = kitStyleSheet.create({
  controls: {
    borderBottom: Borders.regular,
    display: "flex",
    gap: Spacing.regular,
    justifyContent: "space-between",
    marginBottom: Spacing.regular,
    // The rule runs under both groups.
    "& .tabs": { borderBottom: "none", [phone]: { gap: Spacing.small } },
  },
});

/** What a crop or a contract has cost, as a line or as candles. */
export const FuturesContractHistoryChart = ({ history }: FuturesContractHistoryChartProps) => {
  // The period belongs to the current view. With 7 days chosen for the line and 90 for the
  // candles, a switch from line to candles moves the period tabs from 7 to 90 as well.
  const { choosePeriod, chooseView, period, view } = useChartChoices();
  // Takes the latest records, which relies on the oldest coming first. The period counts records
  // and not calendar days, so 30 covers about six weeks of trading. A shorter history is shown
  // whole. A period of 0 would not give an empty chart, as slice(-0) returns everything.
  const shown = history.slice(-period);
  return (
    <div>
      <div className={kitStyleSheet.css(styles.controls)}>
        <Tabs onChange={choosePeriod} size="medium" value={period}>
          {periods.map(({ label, value }) => (
            <Tab key={value} value={value}>
              {label}
            </Tab>
          ))}
        </Tabs>
        <Tabs onChange={chooseView} size="medium" value={view}>
          <Tab value="line">
            <IconContainer>
              <Icon icon="lineChart" title="Line" />
            </IconContainer>
          </Tab>
          <Tab value="candlestick">
            <IconContainer>
              <Icon icon="candlestick" title="Candlesticks" />
            </IconContainer>
          </Tab>
        </Tabs>
      </div>
      {view === "line" ? (
        <FuturesContractHistoryLineChart history={shown} />
      ) : (
        <FuturesContractHistoryCandlestickChart history={shown} />
      )}
    </div>
  );
};
