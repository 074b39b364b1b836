import { type SyntheticEvent, useState } from "react";
import type { MouseHandlerDataParam } from "recharts";
import type { ChartRow } from "./ChartRow";
import type { DayRange } from "./getRangeSums";

interface Selection {
  from: string;
  to?: string;
  /** Other days clear the selection. */
  rows: readonly ChartRow[];
}

const getDay = ({ activeLabel }: MouseHandlerDataParam) =>
  activeLabel === undefined ? undefined : String(activeLabel);

const isPressed = ({ nativeEvent }: SyntheticEvent) =>
  nativeEvent instanceof MouseEvent && nativeEvent.buttons === 1;

/** Lets the user go over some days with the mouse held. */
export const useDaySelection = (rows: readonly ChartRow[]) => {
  const [selection, setSelection] = useState<Selection>();

  const onMouseDown = (state: MouseHandlerDataParam) => {
    const from = getDay(state);
    if (from) setSelection({ from, rows });
  };
  const onMouseMove = (state: MouseHandlerDataParam, event: SyntheticEvent) => {
    const to = getDay(state);
    // The button may have been let go beside the chart.
    if (to && isPressed(event)) setSelection((current) => current && { ...current, to });
  };

  const range: DayRange | undefined =
    selection?.to && selection.rows === rows ? [selection.from, selection.to] : undefined;
  return { handlers: { onMouseDown, onMouseMove }, range };
};
