/*
 * Creates, updates and deletes maintenance records through the marketing client and mirrors the
 * outcome in the cache. Inputs may use snake_case keys while cached records use camelCase, so an
 * update translates its keys before showing them. The hook returns one shared object.
 */
import { camelCase, mapKeys } from "lodash-es";
import { marketingClient } from "@/collection/graphql/clients";
import type {
  CreateMaintenanceRecordInput,
  UpdateMaintenanceRecordInput,
} from "@/collection/graphql/generated";
import { appendToCachedList } from "../../appendToCachedList";
import { deleteRecords } from "../../deleteRecords";
import { showAtOnce } from "../../showAtOnce";
import { isStored } from "../lib/isStored";
import { createMaintenanceRecord as creation } from "../mutations/createMaintenanceRecord";
import { deleteMaintenanceRecord as deletion } from "../mutations/deleteMaintenanceRecord";
import { updateMaintenanceRecord as change } from "../mutations/updateMaintenanceRecord";

const __typename = "MaintenanceRecord";

const createMaintenanceRecord = async (input: CreateMaintenanceRecordInput): Promise<void> => {
  await marketingClient.mutate({
    mutation: creation,
    update: (cache, { data }) => {
      // `maintenanceRecord` is the mutation's alias. The list below goes by its real field name,
      // because the cache files fields without their aliases.
      const record = data?.maintenanceRecord;
      if (record) appendToCachedList(cache, "getAllMaintenanceRecords", record);
    },
    variables: { input },
  });
};

const updateMaintenanceRecord = async (input: UpdateMaintenanceRecordInput): Promise<void> => {
  const { id, ...sent } = input;
  // The cached record has `engineHours` where the input says `engine_hours`; untranslated, the
  // value would land on a key that the fragment doesn't select.
  const values = mapKeys(sent, (_, key) => camelCase(key));
  await showAtOnce({ __typename, id }, values, () =>
    marketingClient.mutate({ mutation: change, variables: { input } }),
  );
};

/**
 * deleteRecords takes a list of ids, so the single id is wrapped and toVariables takes it out
 * again.
 */
const deleteMaintenanceRecord = (id: number): Promise<void> =>
  deleteRecords({ __typename, ids: [id], mutation: deletion, toVariables: ([id]) => ({ id }) });

const saveMaintenanceRecord = (
  input: CreateMaintenanceRecordInput | UpdateMaintenanceRecordInput,
) =>
  isStored<UpdateMaintenanceRecordInput>(input)
    ? updateMaintenanceRecord(input)
    : createMaintenanceRecord(input);

const maintenanceRecordMutations = {
  createMaintenanceRecord,
  deleteMaintenanceRecord,
  saveMaintenanceRecord,
  updateMaintenanceRecord,
};

/** Changes maintenance records and keeps every screen that shows them current. */
export const useMaintenanceRecordMutations = () => maintenanceRecordMutations;
