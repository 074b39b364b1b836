/*
 * Reads the commodities through useReading and derives two things from the answer: a sorted list
 * and a lookup by id. Both are memoized on the same array, so they change together and keep their
 * identity between renders while the answer stays the same.
 */
import { sortBy } from "lodash-es";
import { useMemo } from "react";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { useReading } from "../../useReading";
import { GET_COMMODITIES } from "../queries/getCommodities";

interface Sortable {
  /**
   * Negated as the first sort key, because false sorts before true: a used commodity gives false
   * and comes first.
   */
  isUsed: boolean;
  name: string;
}

/** Puts the farm's own commodities first, and orders each part by name. */
export const sortCommodities = <Commodity extends Sortable>(
  commodities?: readonly Commodity[],
): Commodity[] => sortBy(commodities, [({ isUsed }) => !isUsed, ({ name }) => name.toLowerCase()]);

/**
 * Keys are text, so the ids 7 and "7" find the same commodity. Without a list the lookup finds
 * nothing.
 */
const indexById = (commodities: readonly CommodityFragment[] = []) => {
  const byId = new Map(commodities.map((commodity) => [String(commodity.id), commodity]));
  return (id?: number | string | null): CommodityFragment | undefined => byId.get(String(id));
};

/** Every commodity, the farm's own before the standard ones. */
export const useCommodities = () => {
  const reading = useReading(GET_COMMODITIES, { fetchPolicy: "cache-first" });
  const listed = reading.data?.commodities;
  const commodities = useMemo(() => sortCommodities(listed), [listed]);
  const getCommodityById = useMemo(() => indexById(listed), [listed]);
  return { ...reading, commodities, getCommodityById };
};
