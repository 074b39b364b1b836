import { print } from "graphql";
import type {
  GetWeatherForecastQuery,
  GetWeatherForecastQueryVariables,
} from "@/collection/graphql/generated";
import { settings } from "@/lib/settings";
import { getWeatherForecast } from "../queries/getWeatherForecast";

export type WeatherForecast = NonNullable<GetWeatherForecastQuery["forecast"]>;

interface Answer {
  data?: GetWeatherForecastQuery | null;
}

/** Asks for a field's weather from now on, or from the given moment. Nothing if the server refuses. */
export const getForecast = async (
  fieldId: number,
  startDateTime?: string,
): Promise<WeatherForecast | undefined> => {
  const variables: GetWeatherForecastQueryVariables = { fieldId, startDateTime };
  const response = await fetch("/v2.0/forecast/graphql", {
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
