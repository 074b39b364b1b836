import { once } from "lodash-es";
import { refreshHistoricalRainfall, refreshLast24Rainfall } from "../weather";
import { callAtInterval } from "./callAtInterval";

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** Keeps the rain of the field list current, once for a page load and without waiting for it. */
export const loadFieldsIndexQueries = once(async (): Promise<void> => {
  callAtInterval(refreshLast24Rainfall, 10 * MINUTE);
  callAtInterval(refreshHistoricalRainfall, DAY);
});
