/*
 * Joins the signed-in user with the farm and its fields, which come from two queries, into one
 * reading. Its `data` is there once all three are, with the fields narrowed to those that list
 * `client` as eligible.
 */
import { useMemo } from "react";
import { GET_CURRENT_ENTERPRISE } from "@/collection/graphql/enterprise";
import { getBasicFieldsData } from "@/collection/graphql/fields";
import type {
  BasicFieldFragment,
  CurrentUser,
  EnterpriseFragment,
} from "@/collection/graphql/generated";
import { joinReadings, type Reading, useReading } from "@/collection/graphql/useReading";
import { useAuth } from "@/context/auth";

export interface EnrollmentRecords {
  enterprise: EnterpriseFragment;
  /** Those that the partner would take. */
  fields: BasicFieldFragment[];
  user: CurrentUser;
}

/** Reads what can be shared with a partner, as the farm holds it now. */
export const useEnrollmentRecords = (client: string): Reading<EnrollmentRecords> => {
  const { currentUser: user } = useAuth();
  const reading = joinReadings({
    farm: useReading(GET_CURRENT_ENTERPRISE),
    land: useReading(getBasicFieldsData),
  });
  const enterprise = reading.data?.farm.currentEnterprise;
  const all = reading.data?.land.fields;
  // Memoised, so `data` stays the same object until one of its parts changes.
  const data = useMemo(() => {
    if (!enterprise || !all || !user) return undefined;
    const fields = all.filter(({ eligibleCarbonClients }) =>
      eligibleCarbonClients?.includes(client),
    );
    return { enterprise, fields, user };
  }, [all, client, enterprise, user]);
  // Everything but `data` describes the two queries. Without a user, `data` is undefined even when
  // both have answered.
  return { ...reading, data };
};
