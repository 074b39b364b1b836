import { useMemo } from "react";
import { useEnterpriseFeature, useReleaseFeature } from "@/hooks";
import {
  type ZuvuAdvisorConfig,
  ZuvuAdvisorConfigSchema,
} from "../schemas/ZuvuAdvisorConfigSchema";

/** A flag that breaks the rules counts for nothing. */
const readConfig = (flag: unknown): ZuvuAdvisorConfig =>
  ZuvuAdvisorConfigSchema.cast(ZuvuAdvisorConfigSchema.isValidSync(flag) ? flag : undefined);

/** The farm's partner programme. `isForAnyFarm` tells of it before the farm has joined. */
export const useZuvuAdvisorConfig = (isForAnyFarm = false) => {
  const isMember = useEnterpriseFeature("zenthra_plus");
  const flag = useReleaseFeature("zuvu-advisor-config");
  const applies = isMember || isForAnyFarm;
  const data = useMemo(() => readConfig(applies ? flag : undefined), [applies, flag]);
  return { data, loading: false };
};
