/*
 * Shows the rain or heat of a field for the current crop year as a chart with switches and as a
 * table, under a banner that asks for a missing planting. useCropStatus reads the field's summary,
 * feeds it to the weather history, and turns the readings into rows rounded for the aspect.
 * CropStatus keeps the chosen chart type and period and hands the same daily rows to chart and
 * table. A failure of either read replaces the whole view.
 */
import { lazy, Suspense, useContext, useMemo, useState } from "react";
import { FailedDetail } from "@/components/field/detail";
import {
  FieldHeatContext,
  transformDailyWeatherReadings,
  transformHistoricalWeatherReadings,
  useWeatherHistory,
  useWeatherSummary,
  type WeatherAspect,
} from "@/components/field/weather";
import { Spacing } from "@/components/ro-ru/constants";
import { ErrorBoundary, ErrorComponent, LoadingWrapper } from "@/components/ro-ru/feedback";
import { SegmentedControl } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { aspectTexts } from "./aspectTexts";
import type { ChartPeriod, ChartType } from "./chart/ChartRow";
import { DataTable } from "./DataTable";
import { PlantingBanner } from "./PlantingBanner";

interface CropStatusProps {
  aspect: WeatherAspect;
  fieldId: number;
  fieldName: string;
}

/**
 * The chart's code is loaded when it is first drawn. React's lazy expects a default export, so the
 * named one is put in its place.
 */
const RainfallHeatChart = lazy(async () => ({
  default: (await import("./chart/RainfallHeatChart")).RainfallHeatChart,
}));

const chartTypes = [
  { label: "Daily", optionValue: "daily" },
  { label: "Cumulative", optionValue: "cumulative" },
] as const;

const chartPeriods = [
  { label: "Whole year", optionValue: "full" },
  { label: "Since planting", optionValue: "planting" },
] as const;

/**
 * Shared by both loading states of the chart, so the space does not change between reading the
 * data and loading the code.
 */
const chartHeight = 460;

const { controls } = kitStyleSheet.create({
  controls: {
    alignItems: "center",
    display: "flex",
    gap: Spacing.small,
    justifyContent: "space-between",
    marginBottom: Spacing.regular,
    [phone]: { alignItems: "flex-start", flexDirection: "column" },
  },
});

const useCropStatus = (fieldId: number, aspect: WeatherAspect) => {
  const { state } = useContext(FieldHeatContext);
  const [year] = useCurrentCropYear();
  const summary = useWeatherSummary(fieldId, year, "CropStatus");
  // The temperatures come from the shared heat context and are passed for heat alone, so rainfall
  // is asked for without them.
  const heatRange = aspect === "gdd" ? { tbase: state.tbase, tceil: state.tceil } : {};
  const history = useWeatherHistory(summary.data, aspect, false, heatRange);

  const { averages, daily } = history.data ?? {};
  const { precision } = aspectTexts[aspect];
  const { plantingDate } = summary.data;
  // The empty lists are made inside the memo. Made outside, they would be new on each render and
  // cause the rows to be computed again.
  const data = useMemo(
    () => ({
      average: transformHistoricalWeatherReadings(averages ?? [], precision),
      daily: transformDailyWeatherReadings(daily ?? [], precision),
      plantingDate,
    }),
    [averages, daily, plantingDate, precision],
  );
  // isPlanted is handed on as the summary gives it, so that a value not yet known stays distinct
  // from false.
  return {
    data,
    hasFailed: summary.hasFailed || history.hasFailed,
    isPlanted: summary.data.hasPlantedInYear,
    loading: history.isLoading || summary.isLoading,
    // The field's place must be known before its weather can be asked for.
    readAgain: (summary.hasFailed ? summary : history).readAgain,
    year,
  };
};

/** A field's rain or heat in the crop year beside what is usual, as a chart and in figures. */
export const CropStatus = ({ aspect, fieldId, fieldName }: CropStatusProps) => {
  const [type, setType] = useState<ChartType>("cumulative");
  const [period, setPeriod] = useState<ChartPeriod>("full");
  const { data, hasFailed, isPlanted, loading, readAgain, year } = useCropStatus(fieldId, aspect);
  // Decides about the chart and both of its switches.
  const hasReadings = data.daily.length > 0;

  if (hasFailed) return <FailedDetail onRetry={readAgain} subject="The weather" />;
  // The banner needs isPlanted to be exactly false, so it does not ask for a planting while the
  // answer is unknown. The message that there was nothing looks at the running total of the last
  // day: with readings it appears only in the daily view, and without readings in either. The
  // table stands outside the boundary, so it stays when the chart fails to load or draw.
  return (
    <>
      <ErrorBoundary fallback={<ErrorComponent compact />}>
        <PlantingBanner fieldId={fieldId} isNeeded={isPlanted === false} year={year} />
        <div className={kitStyleSheet.css(controls)}>
          {hasReadings && <SegmentedControl onChange={setType} options={chartTypes} value={type} />}
          {(type === "daily" || !hasReadings) && !loading && !data.daily.at(-1)?.total && (
            <span>
              {aspectTexts[aspect].nothing} on {fieldName} for {year}
            </span>
          )}
          {hasReadings && isPlanted && (
            <SegmentedControl onChange={setPeriod} options={chartPeriods} value={period} />
          )}
        </div>
        {loading && <LoadingWrapper minHeight={chartHeight} />}
        {!loading && hasReadings && (
          <Suspense fallback={<LoadingWrapper minHeight={chartHeight} />}>
            <RainfallHeatChart
              aspect={aspect}
              data={data}
              period={period}
              type={type}
              year={year}
            />
          </Suspense>
        )}
      </ErrorBoundary>
      {!loading && <DataTable daily={data.daily} type={aspect} />}
    </>
  );
};
