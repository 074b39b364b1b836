/*
 * Turns a field's forecast into two labelled rows, one for rain and one for wind gusts. The
 * describing functions choose the wording, and ForecastSummary only lays it out. Both parts of the
 * forecast must be present, so the caller has to rule out null first.
 */
import dayjs from "dayjs";
import type { WeatherForecast } from "@/collection/graphql/weather";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { WeatherHeading } from "../WeatherHeading";

/** A forecast with both of its parts. */
type Forecast = { [Part in keyof WeatherForecast]: NonNullable<WeatherForecast[Part]> };

const styles = kitStyleSheet.create({
  rows: { display: "grid", gap: Spacing.xxsmall, margin: 0 },
  row: { display: "flex", gap: Spacing.xsmall, justifyContent: "space-between" },
  label: { whiteSpace: "nowrap" },
  value: { fontWeight: Typography.weights.medium, margin: 0, textAlign: "right" },
});

const getIntensity = (rate: number) => {
  // Both limits belong to the outer names: 0.098 is still "Light" and 0.3 is already "Heavy", with
  // 0.2 between them "Moderate".
  if (rate <= 0.098) return "Light";
  return rate >= 0.3 ? "Heavy" : "Moderate";
};

const toHour = (time: string) => dayjs(time).format("h a");

/** The forecast's rain row: what falls now, what is to come, or nothing. */
const describeRain = (forecast: Forecast["dailyForecast"]): { label: string; value: string } => {
  const { rainStartTime: start, rainEndTime: end, rainStartIntensity: rate } = forecast;
  // Read once, so that both checks below compare with the same moment.
  const now = dayjs();
  const isLater = start !== null && now.isBefore(start);
  // Rain counts as falling only when its end is known too, as the text then says until when. Rain
  // still to come needs just a start.
  const isNow = start !== null && now.isAfter(start) && end !== null && now.isBefore(end);
  const label = isNow ? "Raining now" : "Rainfall";
  if (!isLater && !isNow) return { label, value: "0%" };
  const time = isNow ? `until ${toHour(end)}` : `at ${toHour(start)}`;
  const probability = `${forecast.rainStartProbability ?? 0}%`;
  // A start at 3 pm with a rate of 0.2 and a probability of 60 reads "Moderate rain at 3 pm
  // (60%)". A missing rate counts as 0 and so reads "Light".
  return { label, value: `${getIntensity(rate ?? 0)} rain ${time} (${probability})` };
};

/** The forecast's wind row: the day's strongest gust, or before sunset that of the day after. */
const describeWind = ({ dailyForecast, weeklyForecast }: Forecast): string => {
  const nextDay = dailyForecast.isBeforeSunset ? weeklyForecast[1] : undefined;
  // If the weekly forecast has no second entry, the gust and its time both come from the daily
  // one, so they belong to the same day.
  const { windGust, windGustTime } = nextDay ?? dailyForecast;
  return `${windGust} mph at ${dayjs(windGustTime).format("h a")}`;
};

const Row = ({ label, value }: { label: string; value: string }) => (
  <div className={kitStyleSheet.css(styles.row)}>
    <dt className={kitStyleSheet.css(styles.label)}>{label}</dt>
    <dd className={kitStyleSheet.css(styles.value)}>{value}</dd>
  </div>
);

/** The next day on a field card: its rain and its wind. */
export const ForecastSummary = ({ dailyForecast, weeklyForecast }: Forecast) => (
  <>
    <WeatherHeading>Forecast for the next 24 hours</WeatherHeading>
    <dl className={kitStyleSheet.css(styles.rows)}>
      <Row {...describeRain(dailyForecast)} />
      <Row label="Wind gusts" value={describeWind({ dailyForecast, weeklyForecast })} />
    </dl>
  </>
);
