import { useSuspenseQuery } from "@apollo/client/react";
import { sumDecimals } from "@/lib/decimal";
import { getFieldStats } from "../queries/getFieldStats";

/** How many fields and acres the farm has. Suspends until they are counted. */
export const useFieldStats = () => {
  const { data } = useSuspenseQuery(getFieldStats);
  const fields = data?.fields ?? [];
  return {
    totalFieldAcreage: sumDecimals(fields.map(({ acreage }) => acreage)),
    totalFields: fields.length,
  };
};
