import { useMutation, useQuery } from "@apollo/client/react";
import { useCallback, useMemo } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { useFieldGroups } from "@/collection/graphql/fieldGroups";
import type {
  CreateFieldInput,
  UpdateFieldGroupInput,
  UpdateFieldInput,
} from "@/collection/graphql/generated";
import { sumDecimals } from "@/lib/decimal";
import { CREATE_FIELD } from "../mutations/createField";
import { DELETE_FIELDS } from "../mutations/deleteFields";
import { UPDATE_FIELD } from "../mutations/updateField";
import { getBasicFieldsData } from "../queries/getBasicFieldsData";

const main = { client: marketingClient };
const changesLists = {
  ...main,
  refetchQueries: ["getBasicFieldsData", "GetFieldCrops"],
};

/** The farm's fields with their totals, and the changes to fields and groups that go with them. */
export const useFieldData = (skip = false) => {
  const { data, loading, refetch } = useQuery(getBasicFieldsData, { ...main, skip });
  const [sendCreation, creation] = useMutation(CREATE_FIELD, changesLists);
  const [sendDeletion, deletion] = useMutation(DELETE_FIELDS, changesLists);
  const [sendUpdate, update] = useMutation(UPDATE_FIELD, main);
  const groups = useFieldGroups();
  const { createGroup, deleteGroup, updateGroup } = groups;
  const fields = data?.fields;
  const totalAcreage = useMemo(
    () => Math.round(sumDecimals((fields ?? []).map(({ acreage }) => acreage))),
    [fields],
  );

  const createField = useCallback(
    async (field: CreateFieldInput) => (await sendCreation({ variables: { field } })).data,
    [sendCreation],
  );

  const editField = useCallback(
    (field: UpdateFieldInput) => sendUpdate({ variables: { field } }),
    [sendUpdate],
  );

  const executeFieldDelete = useCallback(
    async (fieldIds: number[]): Promise<void> => {
      await sendDeletion({ variables: { fieldIds } });
    },
    [sendDeletion],
  );

  const executeGroupCreate = useCallback(
    async (name: string) => {
      const { data } = await createGroup({ variables: { group: { name } } });
      return data?.createFieldGroup?.group ?? undefined;
    },
    [createGroup],
  );

  const executeGroupDelete = useCallback(
    async (groupId: number, includeFields = false): Promise<void> => {
      if (includeFields) {
        const members = fields?.filter(({ group }) => group?.id === groupId) ?? [];
        await executeFieldDelete(members.map(({ id }) => id));
      }
      await deleteGroup({ variables: { groupId } });
      await refetch();
    },
    [deleteGroup, executeFieldDelete, fields, refetch],
  );

  const executeGroupUpdate = useCallback(
    async (id: number, attributes: Omit<UpdateFieldGroupInput, "id">): Promise<void> => {
      await updateGroup({ variables: { group: { ...attributes, id } } });
    },
    [updateGroup],
  );

  return {
    createField,
    editField,
    executeFieldDelete,
    executeGroupCreate,
    executeGroupDelete,
    executeGroupUpdate,
    fields,
    isSaving: creation.loading || deletion.loading || update.loading || groups.loading,
    loading,
    totalAcreage,
    totalFieldCount: fields?.length ?? 0,
  };
};
