export { buildSummaryData, type WeatherSummary } from "./buildSummaryData";
export { calculateHeatAndRainfallTotals } from "./calculateHeatAndRainfallTotals";
export { findLatestActivity } from "./findLatestActivity";
export { getGDDDefaults, type HeatRangeDefaults } from "./getGDDDefaults";
export { type DailyRow, transformDailyWeatherReadings } from "./transformDailyWeatherReadings";
export {
  type AverageRow,
  transformHistoricalWeatherReadings,
} from "./transformHistoricalWeatherReadings";
