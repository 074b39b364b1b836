import { useMemo } from "react";
import { getFieldCropsAndActivities } from "@/collection/graphql/activities";
import { useReading } from "@/collection/graphql/useReading";
import { buildSummaryData, type WeatherSummary } from "./lib";

/** A field's weather in one crop year: where and from when on it counts. Empty until the answer is in. */
export const useWeatherSummary = (fieldId: number, cropYear: number, caller: string) => {
  // The query doesn't know the caller: it tells requests apart when they are traced.
  const variables = { cropYear, fieldId, caller };
  const { data, ...state } = useReading(getFieldCropsAndActivities, {
    keepsFormer: false,
    variables,
  });
  const summary = useMemo<Partial<WeatherSummary>>(
    () => (data ? buildSummaryData(data, cropYear) : {}),
    [data, cropYear],
  );
  return { ...state, data: summary };
};
