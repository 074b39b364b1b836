import { getForecast, type WeatherForecast } from "./getForecast";

/** Milliseconds for which an answer counts as new. */
export const FORECAST_LIFETIME = 600_000;

const cache = new Map<string, Promise<WeatherForecast | undefined>>();

/** One request for all who want the same forecast within ten minutes. */
export const shareForecast = (
  fieldId: number,
  startDateTime?: string,
): Promise<WeatherForecast | undefined> => {
  const key = startDateTime ? `${fieldId}-${startDateTime}` : `${fieldId}`;
  const known = cache.get(key);
  if (known) return known;
  // Without an answer there is no forecast for now; after ten minutes the next one asks again.
  const answer = getForecast(fieldId, startDateTime).catch(() => undefined);
  cache.set(key, answer);
  answer.then(() => setTimeout(() => cache.delete(key), FORECAST_LIFETIME));
  return answer;
};
