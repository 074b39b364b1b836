import { sortBy } from "lodash-es";
import { last24RainfallClient } from "@/collection/graphql/clients/rainfallClients";
import { getLastDaysRainfall } from "../queries/getLastDaysRainfall";
import { type Last24Rainfall, last24Rainfall } from "./fieldRainfall";
import { replaceRainfall } from "./replaceRainfall";

const load = async (): Promise<[number, Last24Rainfall][]> => {
  const { data } = await last24RainfallClient.query({
    query: getLastDaysRainfall,
    // Nobody reads these answers from the cache, and storing a large farm's takes a second.
    fetchPolicy: "no-cache",
  });
  const driestFirst = sortBy(data?.last24Rainfall, ({ last24 }) => last24.total);
  return driestFirst.map(({ fieldId, last24 }) => [fieldId, last24]);
};

/** A farm has thousands of readings: comparing their text or their every key would be felt. */
const isSame = (one: Last24Rainfall, other: Last24Rainfall) =>
  one.total === other.total &&
  one.hourly.length === other.hourly.length &&
  one.hourly.every(({ amount, endTime }, index) => {
    const reading = other.hourly[index];
    return amount === reading?.amount && endTime === reading.endTime;
  });

/** Asks the server for the last 24 hours of every field. */
export const refreshLast24Rainfall = (): Promise<void> =>
  replaceRainfall({ variable: last24Rainfall, load, isSame });
