/*
 * Serves the form of a maintenance record and keeps the cached records in step. toInput flattens
 * the form's Maintenance into the snake_case input that creations and updates send, and an update
 * turns those keys back into camelCase for the cache. A read loads the whole list and picks one
 * record from it.
 */
import { camelCase, mapKeys } from "lodash-es";
import { marketingClient } from "@/collection/graphql/clients";
import type {
  CreateMaintenanceRecordInput,
  MaintenanceRecordFragment,
  UpdateMaintenanceRecordInput,
} from "@/collection/graphql/generated";
import type { Change, RecordRequests } from "@/lib/saving";
import { appendToCachedList } from "../../appendToCachedList";
import { deleteRecords } from "../../deleteRecords";
import { describeChange } from "../../describeChange";
import { readCurrent } from "../../readCurrent";
import { showAtOnce } from "../../showAtOnce";
import { createMaintenanceRecord as creation } from "../mutations/createMaintenanceRecord";
import { deleteMaintenanceRecord as deletion } from "../mutations/deleteMaintenanceRecord";
import { updateMaintenanceRecord as update } from "../mutations/updateMaintenanceRecord";
import { getAllMaintenanceRecords } from "../queries/getAllMaintenanceRecords";
import { isStored } from "./isStored";

const __typename = "MaintenanceRecord";

const createMaintenanceRecord = async (input: CreateMaintenanceRecordInput, change?: Change) => {
  const { data } = await marketingClient.mutate({
    context: describeChange(change),
    mutation: creation,
    update: (cache, { data }) => {
      // The answer goes by the mutation's alias, but the cache files the list under the real
      // field, `getAllMaintenanceRecords`.
      const record = data?.maintenanceRecord;
      if (record) appendToCachedList(cache, "getAllMaintenanceRecords", record);
    },
    variables: { input },
  });
  // Resolves to undefined when the answer has no record, where the creations of implements and
  // tractors throw.
  return data?.maintenanceRecord;
};

const updateMaintenanceRecord = async (input: UpdateMaintenanceRecordInput, change?: Change) => {
  const { id, ...sent } = input;
  // `labor_hours: 2` becomes `laborHours: 2`, the name under which the cached record holds it.
  const values = mapKeys(sent, (_, key) => camelCase(key));
  const { data } = await showAtOnce({ __typename, id }, values, () =>
    marketingClient.mutate({
      context: describeChange(change),
      mutation: update,
      variables: { input },
    }),
  );
  return data?.maintenanceRecord;
};

/**
 * The single id is packed into a list for deleteRecords, and toVariables unpacks it.
 */
export const deleteMaintenanceRecord = (id: number): Promise<void> =>
  deleteRecords({ __typename, ids: [id], mutation: deletion, toVariables: ([id]) => ({ id }) });

const saveMaintenanceRecord = (
  input: CreateMaintenanceRecordInput | UpdateMaintenanceRecordInput,
) =>
  isStored<UpdateMaintenanceRecordInput>(input)
    ? updateMaintenanceRecord(input)
    : createMaintenanceRecord(input);

/** What was done on a machine. */
interface Maintenance {
  date: string;
  /**
   * Both parts are needed to name a machine, as an implement and a tractor may have the same id.
   */
  equipment: { id: number; type: string };
  /**
   * Null passes through toInput as it is, so it reaches the server as an explicit null.
   */
  engineHours: number | null;
  laborHours: number | null;
  notes: string;
  people: number[];
}

/**
 * Keys are renamed one by one, so a field added to Maintenance is sent only once it's listed here.
 * `equipment: { id: 7, type: "tractor" }` gives `equipment_id: 7` and `equipment_type: "tractor"`.
 */
const toInput = ({ equipment, ...maintenance }: Maintenance): CreateMaintenanceRecordInput => ({
  date: maintenance.date,
  engine_hours: maintenance.engineHours,
  equipment_id: equipment.id,
  equipment_type: equipment.type,
  labor_hours: maintenance.laborHours,
  notes: maintenance.notes,
  people: maintenance.people,
});

/** Serves the form of a maintenance record. */
export const maintenanceRecordRequests: RecordRequests<Maintenance, MaintenanceRecordFragment> = {
  type: __typename,
  create: (maintenance, change) => createMaintenanceRecord(toInput(maintenance), change),
  read: async (id) => {
    const { maintenanceRecords } = await readCurrent(getAllMaintenanceRecords, {});
    // An id that isn't in the list gives undefined.
    return maintenanceRecords.find((record) => record.id === id);
  },
  // toInput yields no id, so it's added here; updateMaintenanceRecord needs it to find the cached
  // record and to fill the request path.
  update: (id, maintenance, change) =>
    updateMaintenanceRecord({ ...toInput(maintenance), id }, change),
};

const maintenanceRecordMutations = {
  createMaintenanceRecord,
  deleteMaintenanceRecord,
  saveMaintenanceRecord,
  updateMaintenanceRecord,
};

/** The same functions by a hook. New code imports them. */
export const useMaintenanceRecordMutations = () => maintenanceRecordMutations;
