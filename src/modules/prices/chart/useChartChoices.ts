import { useState } from "react";
import { tabStorage } from "@/lib/tabStorage";

export type ChartView = "candlestick" | "line";

/** Counted in trading days. */
export const periods = [
  { label: "7 days", value: 7 },
  { label: "30 days", value: 30 },
  { label: "90 days", value: 90 },
  { label: "1 year", value: 365 },
];

const readPeriod = (view: ChartView) => {
  const stored = Number(tabStorage.read(view));
  return periods.some(({ value }) => value === stored) ? stored : 30;
};

const readView = (): ChartView =>
  tabStorage.read("view") === "candlestick" ? "candlestick" : "line";

/** How the prices are drawn: each view has a period of its own, and all charts of a tab share them. */
export const useChartChoices = () => {
  const [view, setView] = useState(readView);
  const [chosen, setChosen] = useState(() => ({
    candlestick: readPeriod("candlestick"),
    line: readPeriod("line"),
  }));

  const choosePeriod = (period: number) => {
    tabStorage.write(view, String(period));
    setChosen({ ...chosen, [view]: period });
  };
  const chooseView = (next: ChartView) => {
    tabStorage.write("view", next);
    setView(next);
  };
  return { choosePeriod, chooseView, period: chosen[view], view };
};
