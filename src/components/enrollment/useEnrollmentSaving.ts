import { pick } from "lodash-es";
import { useEffect, useState } from "react";
import { ENROLL_ENTERPRISE_FIELDS } from "@/collection/graphql/enrollment";
import { prepareEnterpriseRequests } from "@/collection/graphql/enterprise";
import type { CarbonEnrollmentMutationVariables } from "@/collection/graphql/generated";
import {
  preparePersonRequests,
  type SentPerson,
  sentPersonFields,
} from "@/collection/graphql/people";
import { prepareMutation } from "@/collection/graphql/prepareMutation";
import { useAuth } from "@/context/auth";
import { useChange } from "@/hooks/useChange";
import { useSaving } from "@/hooks/useSaving";
import {
  ENTERPRISE_FIELDS,
  type EnrollmentData,
  toFarmValues,
  USER_FIELDS,
} from "./EnrollmentData";
import type { EnrollmentRecords } from "./useEnrollmentRecords";

const failureMessage = "An unexpected error occurred";
const personRequests = preparePersonRequests(failureMessage);
const enterpriseRequests = prepareEnterpriseRequests(failureMessage);
const enroll = prepareMutation(ENROLL_ENTERPRISE_FIELDS, ["getCurrentEnterprise"], {
  failureMessage,
});

/**
 * Stores who enrols the farm, and then shares its fields. Nothing is shared any more once the form has
 * gone. After a lost answer the next try corrects the last one.
 */
export const useEnrollmentSaving = (records: EnrollmentRecords) => {
  const [{ enterprise, user }] = useState(records);
  const { refetch } = useAuth();
  const person = useSaving({
    record: user,
    requests: personRequests,
    toValues: (stored: SentPerson = user) => pick(stored, sentPersonFields),
  });
  const farm = useSaving({
    record: enterprise,
    requests: enterpriseRequests,
    toValues: toFarmValues,
  });
  const sharing = useChange();

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the end of the form counts
  useEffect(
    () => () => {
      sharing.giveUp();
      person.giveUp();
      farm.giveUp();
    },
    [],
  );

  return async (data: EnrollmentData, enrollment: CarbonEnrollmentMutationVariables) => {
    const personValues = { ...pick(user, sentPersonFields), ...pick(data, USER_FIELDS) };
    await Promise.all([
      person.save(personValues, (values) => values),
      farm.save(pick(data, ENTERPRISE_FIELDS), (values) => values),
    ]);
    await enroll(enrollment, sharing.change);
    // The menu shows the name.
    refetch().catch(() => {});
  };
};
