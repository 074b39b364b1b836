/*
 * Fetches the daily history of heat or rain for the place and days in a weather summary. The
 * aspect picks the query, the summary fills its variables, and the answer is returned as a reading
 * with its loading flag. A summary that is still empty is fine: nothing is asked until it has a
 * centroid.
 */
import type { TypedDocumentNode } from "@apollo/client";
import type {
  GetHeatHistoryQuery,
  GetHeatHistoryQueryVariables,
  GetRainfallHistoryQuery,
} from "@/collection/graphql/generated";
import { toReading } from "@/collection/graphql/useReading";
import { getHeatHistory, getRainfallHistory } from "@/collection/graphql/weather";
import { useRestQuery } from "@/hooks";
import type { WeatherSummary } from "./lib";

/** Heat, as growing degree days, or rain. */
export type WeatherAspect = "gdd" | "rainfall";

type WeatherHistory = GetHeatHistoryQuery | GetRainfallHistoryQuery;

/**
 * Both queries are typed with the heat query's variables, so one call below serves either.
 */
const histories: Record<
  WeatherAspect,
  TypedDocumentNode<WeatherHistory, GetHeatHistoryQueryVariables>
> = { gdd: getHeatHistory, rainfall: getRainfallHistory };

/** The daily readings of a field's crop year, and what is usual on each day. */
export const useWeatherHistory = (
  weatherSummary: Partial<WeatherSummary>,
  aspect: WeatherAspect,
  startAtPlantingDate = false,
  extraQueryVars: Pick<GetHeatHistoryQueryVariables, "tbase" | "tceil"> = {},
) => {
  const { centroid, startOfCropYear = "", endOfCropYear = "", plantingDate } = weatherSummary;
  // The empty dates and the "{}" geometry only fill the variables while the query is skipped. The
  // planting day is the start only if asked for and known, otherwise the crop year's first day.
  const result = useRestQuery(histories[aspect], {
    skip: !centroid,
    variables: {
      geometry: JSON.stringify(centroid ?? {}),
      startDate: (startAtPlantingDate && plantingDate) || startOfCropYear,
      endDate: endOfCropYear,
      ...extraQueryVars,
    },
  });
  return { ...toReading(result), loading: result.loading };
};
