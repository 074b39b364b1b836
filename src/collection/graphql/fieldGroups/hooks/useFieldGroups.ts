/*
 * Reads the farm's field groups, sorts them by name and offers their changes under one loading
 * flag. Creating and deleting alter the list's members, so both name the query to be fetched
 * again.
 */
import { useMutation, useQuery } from "@apollo/client/react";
import { sortBy } from "lodash-es";
import { useCallback, useMemo } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { followChanges } from "@/collection/graphql/clients/followChanges";
import type { DeleteFieldGroupMutationVariables } from "@/collection/graphql/generated";
import { useBusy } from "@/hooks/useBusy";
import { deleteRecords } from "../../deleteRecords";
import { createFieldGroup } from "../mutations/createFieldGroup";
import { deleteFieldGroup } from "../mutations/deleteFieldGroup";
import { updateFieldGroup } from "../mutations/updateFieldGroup";
import { getFieldGroups } from "../queries/getFieldGroups";

const main = { client: marketingClient };
/**
 * Must match the operation name inside the getFieldGroups document.
 */
const refetchQueries = ["getFieldGroups"];

/** The farm's field groups by name, and the ways to change them. */
export const useFieldGroups = () => {
  const { data, loading } = useQuery(getFieldGroups, {
    ...main,
    nextFetchPolicy: followChanges,
  });
  const [createGroup, creation] = useMutation(createFieldGroup, {
    ...main,
    refetchQueries,
  });
  // Needs no refetch: the answer carries id and name, so the cached group changes in place and the
  // list is sorted again.
  const [updateGroup, update] = useMutation(updateFieldGroup, main);
  const [isDeleting, run] = useBusy();

  const deleteGroup = useCallback(
    ({ variables }: { variables: DeleteFieldGroupMutationVariables }) =>
      run(() =>
        deleteRecords({
          __typename: "FieldGroup",
          ids: [variables.groupId],
          mutation: deleteFieldGroup,
          refetchQueries,
          toVariables: ([groupId]) => ({ groupId }),
        }),
      ),
    [run],
  );

  // Sorting ignores case, and without data sortBy gives an empty list.
  const fieldGroups = useMemo(
    () => sortBy(data?.fieldGroups, ({ name }) => name.toLowerCase()),
    [data],
  );
  // A refetch does not count as loading once there is data, so the list can stay on screen.
  return {
    createGroup,
    deleteGroup,
    fieldGroups,
    loading: (loading && !data) || creation.loading || isDeleting || update.loading,
    updateGroup,
  };
};
