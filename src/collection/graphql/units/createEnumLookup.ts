import { memoize } from "lodash-es";
import type { GetAllUnitsQuery } from "@/collection/graphql/generated";

type Enumerations = GetAllUnitsQuery["allEnums"];
type Pair = Enumerations[number]["values"][number];

/** Finds the texts that users see for the server's identifiers; nothing before they have come. */
export const createEnumLookup = (enumerations: Enumerations = []) => {
  const findEnumByName = (name: string): Pair[] | null =>
    enumerations.find((enumeration) => enumeration.name === name)?.values ?? null;

  const findEnumValue = (name: string, data?: string | null): Pair | undefined =>
    findEnumByName(name)?.find((pair) => pair.data === data);

  const getEnumAsOptions = (name: string) =>
    (findEnumByName(name) ?? []).map(({ data, display }) => ({ label: display, value: data }));

  /** The enumeration's texts by their identifiers. */
  const getEnumKeyValues = memoize(
    (name: string): Partial<Record<string, string>> =>
      Object.fromEntries((findEnumByName(name) ?? []).map(({ data, display }) => [data, display])),
  );

  return { findEnumByName, findEnumValue, getEnumAsOptions, getEnumKeyValues };
};
