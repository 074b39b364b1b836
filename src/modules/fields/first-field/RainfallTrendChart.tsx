/*
 * Loads a field's weather in two steps, the summary for this year and then the rainfall history
 * made from it, and joins the daily and average readings into chart points. ReportCard decides
 * whether the chart, a note or a retry is drawn.
 */
import { useMemo } from "react";
import { useWeatherHistory, useWeatherSummary } from "@/components/field/weather";
import { getChartData } from "./getChartData";
import { LatestRain } from "./LatestRain";
import { RainLines } from "./RainLines";
import { ReportCard } from "./ReportCard";

interface RainfallTrendChartProps {
  fieldId: number;
  title: string;
}

/** A field's rain in this calendar year beside what is usual. */
export const RainfallTrendChart = ({ fieldId, title }: RainfallTrendChartProps) => {
  const year = new Date().getFullYear();
  const summary = useWeatherSummary(fieldId, year, "Onboarding");
  const { data, ...history } = useWeatherHistory(summary.data, "rainfall");
  const points = useMemo(() => getChartData(year, data?.daily, data?.averages), [data, year]);
  // The summary comes first because the history is built on its data, so when both have failed,
  // retrying starts there.
  const failed = [summary, history].find(({ hasFailed }) => hasFailed);
  return (
    <ReportCard
      title={title}
      aside={<LatestRain fieldId={fieldId} />}
      isLoading={history.isLoading || summary.isLoading}
      onRetry={failed?.readAgain}
      emptyText={!points.length && "No rainfall history is available"}
    >
      <RainLines points={points} />
    </ReportCard>
  );
};
