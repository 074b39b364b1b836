import { print } from "graphql";
import type {
  GetWeatherForecastQuery,
  GetWeatherForecastQueryVariables,
} from "@/collection/graphql/generated";
import { fetchInTime } from "@/lib/ajax";
import { settings } from "@/lib/settings";
import { getWeatherForecast } from "../queries/getWeatherForecast";

export type WeatherForecast = NonNullable<GetWeatherForecastQuery["forecast"]>;

interface Answer {
  data?: GetWeatherForecastQuery | null;
}

/** Asks for a field's weather from now on, or from the given moment. Nothing if the server refuses. */
const getForecast = async (
  fieldId: number,
  startDateTime?: string,
): Promise<WeatherForecast | undefined> => {
  const variables: GetWeatherForecastQueryVariables = { fieldId, startDateTime };
  const response = await fetchInTime("/v2.0/forecast/graphql", {
    method: "POST",
    credentials: "same-origin",
    headers: {
      "Cache-Control": "no-cache",
      "Content-Type": "application/json",
      "X-Client-Version": settings.clientVersion || "dev",
    },
    body: JSON.stringify({
      query: print(getWeatherForecast),
      operationName: "getWeatherForecast",
      variables,
    }),
  });
  if (!response.ok) return undefined;
  const { data }: Answer = await response.json();
  return data?.forecast ?? undefined;
};

/** Milliseconds for which an answer counts as new. */
export const FORECAST_LIFETIME = 600_000;

const cache = new Map<string, Promise<WeatherForecast | undefined>>();

const keyOf = (fieldId: number, startDateTime?: string) =>
  startDateTime ? `${fieldId}-${startDateTime}` : `${fieldId}`;

/** The next who wants this forecast asks the server. */
export const forgetForecast = (fieldId: number, startDateTime?: string): void => {
  cache.delete(keyOf(fieldId, startDateTime));
};

/** One request for all who want the same forecast within ten minutes. */
export const shareForecast = (
  fieldId: number,
  startDateTime?: string,
): Promise<WeatherForecast | undefined> => {
  const key = keyOf(fieldId, startDateTime);
  const known = cache.get(key);
  if (known) return known;
  // Without an answer there is no forecast for now. The next one asks again after ten minutes, or when
  // the connection is back.
  const answer = getForecast(fieldId, startDateTime).catch(() => undefined);
  cache.set(key, answer);
  const forget = () => cache.delete(key);
  answer.then((forecast) => {
    setTimeout(forget, FORECAST_LIFETIME);
    if (!forecast) window.addEventListener("online", forget, { once: true });
  });
  return answer;
};
