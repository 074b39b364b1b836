import { badge } from "./badge";
import { tooltip } from "./tooltip";

export { formatRain } from "./formatRain";

/** The texts that describe a field's latest rain. */
export const rainfallEvents = { badge, tooltip };
