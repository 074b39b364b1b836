/*
 * Loads the latest rain as sorted pairs of field and record, which `replaceRainfall` puts into the
 * shared variable; a record deeply equal to the known one is kept.
 */
import { isEqual, sortBy } from "lodash-es";
import { historicalRainfallClient } from "@/collection/graphql/clients/rainfallClients";
import { getHistoricalRainfall } from "../queries/getHistoricalRainfall";
import { historicalRainfall, type RecentRainfall } from "./fieldRainfall";
import { replaceRainfall } from "./replaceRainfall";

const load = async (): Promise<[number, RecentRainfall][]> => {
  const { data } = await historicalRainfallClient.query({
    query: getHistoricalRainfall,
    fetchPolicy: "no-cache",
  });
  // False sorts before true, so 0.4 recent precedes 0.1 past. Without data this gives an empty
  // list.
  const recentFirst = sortBy(
    data?.historicalRainfall,
    ({ recent }) => recent.state !== "recent",
    ({ recent }) => recent.amount,
  );
  return recentFirst.map(({ fieldId, recent }) => [fieldId, recent]);
};

/** Asks the server for the latest rain of every field. */
export const refreshHistoricalRainfall = (): Promise<void> =>
  replaceRainfall({ variable: historicalRainfall, load, isSame: isEqual });
