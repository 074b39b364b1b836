import { useMutation, useQuery } from "@apollo/client/react";
import { sortBy } from "lodash-es";
import { useMemo } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { createFieldGroup } from "../mutations/createFieldGroup";
import { deleteFieldGroup } from "../mutations/deleteFieldGroup";
import { updateFieldGroup } from "../mutations/updateFieldGroup";
import { getFieldGroups } from "../queries/getFieldGroups";

const main = { client: marketingClient };
const changesList = { ...main, refetchQueries: ["getFieldGroups"] };

/** The farm's field groups by name, and the ways to change them. */
export const useFieldGroups = () => {
  const { data, loading } = useQuery(getFieldGroups, main);
  const [createGroup, creation] = useMutation(createFieldGroup, changesList);
  const [deleteGroup, deletion] = useMutation(deleteFieldGroup, changesList);
  const [updateGroup, update] = useMutation(updateFieldGroup, main);
  const fieldGroups = useMemo(
    () => sortBy(data?.fieldGroups, ({ name }) => name.toLowerCase()),
    [data],
  );
  return {
    createGroup,
    deleteGroup,
    fieldGroups,
    loading: loading || creation.loading || deletion.loading || update.loading,
    updateGroup,
  };
};
