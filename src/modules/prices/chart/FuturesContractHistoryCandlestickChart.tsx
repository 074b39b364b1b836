/*
 * Hands PriceChart a recharts Bar that has Candle as its shape.
 */
import { Bar } from "recharts";
import { Candle } from "./Candle";
import { PriceChart } from "./PriceChart";
import type { PriceRecord } from "./PriceRecord";

interface HistoryProps {
  history: readonly PriceRecord[];
}

/**
 * Used for the price ticks and as the bar's dataKey alike. A pair as value makes the bar span from
 * low to high, which Candle counts on.
 */
const getRange = ({ high, low }: PriceRecord): [number, number] => [low, high];

/** A candle for each day. */
export const FuturesContractHistoryCandlestickChart = ({ history }: HistoryProps) => (
  <PriceChart cursor={false} getRange={getRange} history={history} type="candlestick">
    <Bar dataKey={getRange} isAnimationActive={false} shape={Candle} />
  </PriceChart>
);
