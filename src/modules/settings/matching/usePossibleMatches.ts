import { sortBy } from "lodash-es";
import { useMemo } from "react";
import { GET_MACHINE_DATA_PRODUCT_MATCH } from "@/collection/graphql/integrations";
import { useReading } from "@/collection/graphql/useReading";

/** The products that may be meant by a machine's name, the likeliest first. */
export const usePossibleMatches = (matchId: number) => {
  const { data } = useReading(GET_MACHINE_DATA_PRODUCT_MATCH, { variables: { id: matchId } });
  const matches = data?.productMatch?.possibleMatches;
  return useMemo(
    () =>
      sortBy(matches, "matchScore")
        .reverse()
        .map(({ product }) => product),
    [matches],
  );
};
