export { buildSummaryData, type WeatherSummary } from "./buildSummaryData";
export { calculateHeatAndRainfallTotals } from "./calculateHeatAndRainfallTotals";
export { findLatestActivity } from "./findLatestActivity";
export { getGDDDefaults } from "./getGDDDefaults";
export { type DailyRow, transformDailyWeatherReadings } from "./transformDailyWeatherReadings";
export {
  type AverageRow,
  transformHistoricalWeatherReadings,
} from "./transformHistoricalWeatherReadings";
