import { once } from "lodash-es";
import { callAtInterval } from "./callAtInterval";

interface PeriodicRefresh {
  refresh: () => Promise<void>;
  /** Milliseconds. */
  interval: number;
}

/** The figures that the field list keeps current by itself. */
const periodicRefreshes: PeriodicRefresh[] = [];

/** Starts them, once for a page load and without waiting for any. */
export const loadFieldsIndexQueries = once(async (): Promise<void> => {
  for (const { refresh, interval } of periodicRefreshes) {
    callAtInterval(refresh, interval).catch(() => {});
  }
});
