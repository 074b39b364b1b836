import dayjs from "dayjs";
import type { WeatherForecast } from "@/collection/graphql/weather";

type Parts = { [Part in keyof WeatherForecast]: NonNullable<WeatherForecast[Part]> };

/** The forecast's wind row: the day's strongest gust, or before sunset that of the day after. */
export const describeWind = ({ dailyForecast, weeklyForecast }: Parts): string => {
  const nextDay = dailyForecast.isBeforeSunset ? weeklyForecast[1] : undefined;
  const { windGust, windGustTime } = nextDay ?? dailyForecast;
  return `${windGust} mph at ${dayjs(windGustTime).format("h a")}`;
};
