/** Names the source of a forecast. */
export const WeatherKitLogo = () => (
  <img src="/images/weather/weather-kit.png" alt="WeatherKit" width={24} height={24} />
);
