import { historicalRainfall } from "./fieldRainfall";
import { findRain } from "./findRain";
import { useRainfallValue } from "./useRainfallValue";

/** A field's latest rain: undefined while it loads, null when nothing is known of it. */
export const useRecentRainfall = (fieldId: number) =>
  useRainfallValue(historicalRainfall, (rainfall) => findRain(rainfall, fieldId));
