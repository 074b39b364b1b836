import { last24Rainfall } from "./fieldRainfall";
import { findRain } from "./findRain";
import { useRainfallValue } from "./useRainfallValue";

/** A field's last 24 hours: undefined while they load, null when nothing is known of them. */
export const useLast24Rainfall = (fieldId: number) =>
  useRainfallValue(last24Rainfall, (rainfall) => findRain(rainfall, fieldId));
