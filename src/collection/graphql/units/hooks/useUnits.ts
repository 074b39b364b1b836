import { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { createEnumLookup } from "../createEnumLookup";
import { getAllUnits } from "../queries/getAllUnits";

/** The server's units and enumerations. What it finds by is the same until another answer comes. */
export const useUnits = () => {
  const { data = null, loading, refetch } = useQuery(getAllUnits, { client: marketingClient });
  const allEnums = data?.allEnums;
  const lookup = useMemo(() => createEnumLookup(allEnums), [allEnums]);
  return { data, loading, refetch, ...lookup };
};
