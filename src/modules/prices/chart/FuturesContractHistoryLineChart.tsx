/*
 * Draws the closing prices as one line in PriceChart. Its getRange returns the close alone, so the
 * ticks aren't spread out by highs and lows that the line never reaches.
 */
import { Line } from "recharts";
import { UIColors } from "@/components/ro-ru/colors";
import { PriceChart } from "./PriceChart";
import type { PriceRecord } from "./PriceRecord";

interface HistoryProps {
  history: readonly PriceRecord[];
}

/** The closing prices of the days. */
export const FuturesContractHistoryLineChart = ({ history }: HistoryProps) => (
  <PriceChart getRange={({ close }) => [close]} history={history} type="line">
    <Line
      dataKey="close"
      dot={false}
      isAnimationActive={false}
      stroke={UIColors.green}
      strokeWidth={2}
    />
  </PriceChart>
);
