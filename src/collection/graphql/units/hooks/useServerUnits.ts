import { useMemo } from "react";
import { systemUnitToClientUnit } from "./systemUnitToClientUnit";
import { useUnits } from "./useUnits";

/** All of the server's units, in its order; none before they have come. */
export const useServerUnits = () => {
  const { data } = useUnits();
  return useMemo(() => {
    const { seedCountUnits = [], volumeUnits = [], weightUnits = [] } = data ?? {};
    return [...seedCountUnits, ...volumeUnits, ...weightUnits].map(systemUnitToClientUnit);
  }, [data]);
};
