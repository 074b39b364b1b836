/*
 * Turns the values of one enum into unit options, sorted by their data and memoized on the array
 * that was found.
 */
import { sortBy } from "lodash-es";
import { useMemo } from "react";
import { useUnits } from "@/collection/graphql/units";

/**
 * A value that has no entry here is listed all the same, with an undefined name.
 */
const names: Partial<Record<string, string>> = {
  BUSHEL: "Bushel",
  HUNDREDWEIGHT: "Hundredweight",
  KILOGRAM: "Kilogram",
  POUND: "Pound",
  TON: "Ton",
};

/** The units in which yields of commodities are told. */
export const useCommodityCustomaryUnits = () => {
  const values = useUnits().findEnumByName("CommodityCustomaryUnit");
  return useMemo(
    () =>
      sortBy(values, "data").map(({ data, display }) => ({
        abbr: display,
        name: names[data],
        type: "CommodityCustomaryUnit",
        value: data,
      })),
    [values],
  );
};
