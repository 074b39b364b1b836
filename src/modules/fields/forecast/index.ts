export { LazyForecastContainer } from "./LazyForecastContainer";
export { WeatherAttributionFooter } from "./WeatherAttributionFooter";
