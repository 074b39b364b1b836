import { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { followChanges } from "@/collection/graphql/clients/followChanges";
import { useFieldGroups } from "@/collection/graphql/fieldGroups";
import type {
  CreateFieldInput,
  UpdateFieldGroupInput,
  UpdateFieldInput,
} from "@/collection/graphql/generated";
import { useBusy } from "@/hooks/useBusy";
import { sumDecimals } from "@/lib/decimal";
import type { Change } from "@/lib/saving";
import { describeChange } from "../../describeChange";
import { deleteFields, sendFieldUpdate, sendNewField } from "../lib/fieldChanges";
import { getBasicFieldsData } from "../queries/getBasicFieldsData";

/**
 * The farm's fields with their totals, and the changes to fields and groups that go with them. A screen
 * that only changes fields calls the functions of `fieldRequests.ts`, which do the same.
 */
export const useFieldData = (skip = false) => {
  const { data, loading, refetch } = useQuery(getBasicFieldsData, {
    client: marketingClient,
    nextFetchPolicy: followChanges,
    skip,
  });
  const fields = skip ? undefined : data?.fields;
  const [isSaving, run] = useBusy();
  const { createGroup, deleteGroup, loading: areGroupsBusy, updateGroup } = useFieldGroups();

  const totalAcreage = useMemo(
    () => Math.round(sumDecimals((fields ?? []).map(({ acreage }) => acreage))),
    [fields],
  );

  const fieldChanges = useMemo(
    () => ({
      createField: (field: CreateFieldInput) => run(async () => (await sendNewField(field)).data),
      editField: (field: UpdateFieldInput) => run(() => sendFieldUpdate(field)),
      executeFieldDelete: (fieldIds: number[]) => run(() => deleteFields(fieldIds)),
    }),
    [run],
  );

  const groupChanges = useMemo(
    () => ({
      executeGroupCreate: async (name: string, change?: Change) => {
        const context = describeChange(change);
        const { data } = await createGroup({ context, variables: { group: { name } } });
        return data?.createFieldGroup?.group ?? undefined;
      },
      executeGroupDelete: async (groupId: number, includeFields = false): Promise<void> => {
        const members = fields?.filter(({ group }) => group?.id === groupId) ?? [];
        // The group goes first: screens show groups by their fields, so nobody could delete an empty one.
        await deleteGroup({ variables: { groupId } });
        if (includeFields && members.length) {
          await fieldChanges.executeFieldDelete(members.map(({ id }) => id));
        }
        // The group has gone, whether the fields can be read again or not.
        await refetch().catch(() => {});
      },
      executeGroupUpdate: async (
        id: number,
        attributes: Omit<UpdateFieldGroupInput, "id">,
        change?: Change,
      ): Promise<void> => {
        const context = describeChange(change);
        await updateGroup({ context, variables: { group: { ...attributes, id } } });
      },
    }),
    [createGroup, deleteGroup, fieldChanges, fields, refetch, updateGroup],
  );

  return {
    ...fieldChanges,
    ...groupChanges,
    fields,
    isSaving: isSaving || areGroupsBusy,
    loading: loading && !data,
    totalAcreage,
    totalFieldCount: fields?.length ?? 0,
  };
};
