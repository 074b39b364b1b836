/*
 * Deletes agreements in groups of one type, because deleteRecords is told a single type name per
 * call.
 */
import { groupBy } from "lodash-es";
import type { AgreementFragment } from "@/collection/graphql/generated";
import { deleteRecords } from "../deleteRecords";
import { DELETE_AGREEMENTS } from "./mutations/deleteAgreements";

/** Deletes agreements of any kind. */
export const deleteAgreements = async (
  agreements: readonly Pick<AgreementFragment, "__typename" | "id">[],
): Promise<void> => {
  // Two leases and a loan make two calls, one after the other. If one rejects, later groups aren't
  // tried; an empty list makes no call.
  for (const [__typename, ofType] of Object.entries(groupBy(agreements, "__typename"))) {
    await deleteRecords({
      __typename,
      ids: ofType.map(({ id }) => id),
      mutation: DELETE_AGREEMENTS,
      toVariables: (ids) => ({ ids }),
    });
  }
};
