/*
 * Copies a commodity and adds a shortName, leaving the original as it is. Only those with the
 * abbreviation RW change further: they get W and a short wheat name, or keep the full name if
 * their id is not listed.
 */
import type { CommodityFragment } from "@/collection/graphql/generated";
import {
  HARD_RED_SPRING_WHEAT,
  HARD_RED_WINTER_WHEAT,
  SOFT_RED_WINTER_WHEAT,
} from "@/lib/constants";

const wheats: Record<number, string> = {
  [HARD_RED_SPRING_WHEAT]: "HRS Wheat",
  [HARD_RED_WINTER_WHEAT]: "HRW Wheat",
  [SOFT_RED_WINTER_WHEAT]: "SRW Wheat",
};

/** The commodity with a name that fits on a tile. */
export const abbreviatedCommodity = (commodity: CommodityFragment) => {
  const { abbr, id, name } = commodity;
  if (abbr !== "RW") return { ...commodity, shortName: name };
  return { ...commodity, abbr: "W", shortName: wheats[id] ?? name };
};
