export type { WeatherForecast } from "./forecast/getForecast";
export { useFieldForecast } from "./forecast/useFieldForecast";
export { getHeatHistory } from "./queries/getHeatHistory";
export { getRainfallHistory } from "./queries/getRainfallHistory";
export {
  type FieldRainfall,
  historicalRainfall,
  type Last24Rainfall,
  last24Rainfall,
  type RecentRainfall,
} from "./rainfall/fieldRainfall";
export { refreshHistoricalRainfall } from "./rainfall/refreshHistoricalRainfall";
export { refreshLast24Rainfall } from "./rainfall/refreshLast24Rainfall";
export {
  useLast24Rainfall,
  useRainfallHasFailed,
  useRainfallHasLoaded,
  useRainfallValue,
  useRecentRainfall,
} from "./rainfall/useFieldRainfall";
export { useRainOfNewFields } from "./rainfall/useRainOfNewFields";
