/*
 * Turns the rain times, rate and probability of a daily forecast into the label and text of one
 * row.
 */
import dayjs from "dayjs";
import type { WeatherForecast } from "@/collection/graphql/weather";

type DailyForecast = NonNullable<WeatherForecast["dailyForecast"]>;

const getIntensity = (rate: number) => {
  // Both bounds belong to the outer words: 0.098 is still Light, 0.099 is Moderate and 0.3 is
  // Heavy.
  if (rate <= 0.098) return "Light";
  return rate >= 0.3 ? "Heavy" : "Moderate";
};

const toHour = (time: string) => dayjs(time).format("h a");

/** The forecast's rain row: what falls now, what is to come, or nothing. */
export const describeRain = (forecast: DailyForecast): { label: string; value: string } => {
  const { rainStartTime: start, rainEndTime: end, rainStartIntensity: rate } = forecast;
  const now = dayjs();
  const isLater = start !== null && now.isBefore(start);
  // An end is required, as the text then reads "until 9 pm"; rain yet to come needs only a start.
  const isNow = start !== null && now.isAfter(start) && end !== null && now.isBefore(end);
  const label = isNow ? "Raining now" : "Rainfall";
  if (!isLater && !isNow) return { label, value: "0%" };
  const time = isNow ? `until ${toHour(end)}` : `at ${toHour(start)}`;
  const probability = `${forecast.rainStartProbability ?? 0}%`;
  return { label, value: `${getIntensity(rate ?? 0)} rain ${time} (${probability})` };
};
