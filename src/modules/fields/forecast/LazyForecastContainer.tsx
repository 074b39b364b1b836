import { type RefCallback, useEffect, useState } from "react";
import { useFieldForecast } from "@/collection/graphql/weather";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useIsInView } from "@/hooks";
import { ForecastSummary } from "./ForecastSummary";

/** Milliseconds for which a card must stay in view before its forecast is asked for. */
const WEATHER_LOAD_DELAY = 1250;

// Cards keep their height while it loads.
const styles = kitStyleSheet.create({ block: { minHeight: "70px" } });

/** Whether an element has ever stayed within the window for so many milliseconds. */
const useHasBeenLookedAt = (
  delay: number,
): [ref: RefCallback<HTMLElement> | undefined, hasBeenLookedAt: boolean] => {
  const [observe, isInView] = useIsInView();
  const [hasBeenLookedAt, setHasBeenLookedAt] = useState(false);

  useEffect(() => {
    if (!isInView) return;
    const timer = setTimeout(() => setHasBeenLookedAt(true), delay);
    return () => clearTimeout(timer);
  }, [isInView, delay]);

  return [hasBeenLookedAt ? undefined : observe, hasBeenLookedAt];
};

const Forecast = ({ enabled, forecast }: ReturnType<typeof useFieldForecast>) => {
  if (!enabled) return <small>Field weather forecasts are temporarily under maintenance.</small>;
  if (!forecast) return <>Loading forecast data…</>;
  const { dailyForecast, weeklyForecast } = forecast;
  if (!dailyForecast || !weeklyForecast?.length) return <>No forecast data is available</>;
  return <ForecastSummary dailyForecast={dailyForecast} weeklyForecast={weeklyForecast} />;
};

/** The forecast on a field card, asked for once somebody looks at it. */
export const LazyForecastContainer = ({ fieldId }: { fieldId: number }) => {
  const [ref, loadForecast] = useHasBeenLookedAt(WEATHER_LOAD_DELAY);
  const forecast = useFieldForecast(fieldId, !loadForecast);
  return (
    <div ref={ref} className={kitStyleSheet.css(styles.block)}>
      <Forecast {...forecast} />
    </div>
  );
};
