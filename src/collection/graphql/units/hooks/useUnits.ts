import { useMemo } from "react";
import { useReading } from "../../useReading";
import { createEnumLookup } from "../createEnumLookup";
import { getAllUnits } from "../queries/getAllUnits";

/** The server's units and enumerations. What it finds by is the same until another answer comes. */
export const useUnits = () => {
  const { data = null, ...reading } = useReading(getAllUnits, { fetchPolicy: "cache-first" });
  const allEnums = data?.allEnums;
  const lookup = useMemo(() => createEnumLookup(allEnums), [allEnums]);
  return { ...reading, ...lookup, data, loading: reading.isLoading };
};
