import { fromHour } from "../../calendar.ts";
import { getNoise } from "../noise.ts";
import { getClimate } from "./climate.ts";

const directions = ["N", "NE", "E", "SE", "S", "SW", "W", "NW"];

/** Where the wind comes from. */
export const getWindDirection = (hour: number) =>
  directions[Math.floor(getNoise([hour, 8], 30) * directions.length)];

const getGust = (hour: number) => {
  const { gust } = getClimate(hour / 24);
  const afternoon = Math.cos(((fromHour(hour).getHours() - 15) / 24) * 2 * Math.PI);
  return gust * (0.5 + 0.9 * getNoise([hour, 9], 20)) * (0.85 + 0.15 * afternoon);
};

/** The strongest gust from the first hour to before the last, in miles per hour. */
export const findStrongestGust = (from: number, to: number) => {
  let strongest = { hour: from, gust: 0 };
  for (let hour = from; hour < to; hour++) {
    const gust = getGust(hour);
    if (gust > strongest.gust) strongest = { hour, gust };
  }
  return {
    windGust: Math.round(strongest.gust),
    windGustTime: fromHour(strongest.hour).toISOString(),
  };
};
