/*
 * Loads the forecast for a field and a day and writes it as two lines. Failure is checked first,
 * then loading, then an empty answer, so that a failed read offers another try and isn't taken for
 * a day without data.
 */
import { useFieldForecast } from "@/collection/graphql/weather";
import { styles } from "@/components/activity/styles";
import { FailedDetail } from "@/components/field/detail";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface WeatherSummaryProps {
  field: { id: number };
  /** Reads "2024-04-15T00:00:00Z". */
  startDateTime: string;
}

/** The temperature and the wind on a field that day. */
export const WeatherSummary = ({ field, startDateTime }: WeatherSummaryProps) => {
  const { forecast, loading, retry } = useFieldForecast(field.id, false, startDateTime);
  const look = kitStyleSheet.css(styles.copyText);
  if (retry) return <FailedDetail onRetry={retry} subject="The weather" />;
  if (loading) return <p className={look}>Loading</p>;
  if (!forecast) return <p className={look}>No weather data found for this date and location.</p>;

  // A forecast may come without its daily part, and each value then falls back to "--". `??` keeps
  // a temperature or gust of 0 as a real reading.
  const { temperatureMaxF, temperatureMinF, windDirection, windGust } =
    forecast.dailyForecast ?? {};
  return (
    <>
      <p className={look}>
        Temperature: {temperatureMinF ?? "--"}º F – {temperatureMaxF ?? "--"}º F
      </p>
      <p className={look}>
        Wind: {windGust ?? "--"}mph ({windDirection || "--"})
      </p>
    </>
  );
};
