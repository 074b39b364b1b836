import { array, mixed, number, object, string } from "yup";
import type { MaintenanceRecordFragment } from "@/collection/graphql/generated";
import { toLocalDay } from "@/lib/toLocalDay";
import { nanTransform } from "@/lib/validation";

/** A machine as the form and the stored record name it. */
export interface MaintainedMachine {
  id: number;
  /** "implement" or "tractor" */
  type: string;
}

/** Hours may be left empty, as in a record without them. */
const hours = () => number().transform(nanTransform).nullable().moreThan(0).default(null);

export const maintenanceRecordSchema = object({
  date: string().label("Date").required(),
  equipment: mixed<MaintainedMachine>().label("Equipment").required(),
  engineHours: hours().label("Engine hours"),
  laborHours: hours().label("Labor hours"),
  notes: string().label("Notes").trim().default(""),
  people: array(number().required())
    .label("Person")
    .min(1, "At least 1 person is required")
    .default([]),
});

/** What the form shows of a record. Of several people it keeps the first. */
export const toRecordValues = (record?: MaintenanceRecordFragment) => ({
  date: record?.date ?? toLocalDay(new Date()),
  equipment: record ? { id: record.equipmentId, type: record.equipmentType } : null,
  engineHours: record?.engineHours ?? null,
  laborHours: record?.laborHours ?? null,
  notes: record?.notes ?? "",
  people: record?.people.slice(0, 1) ?? [],
});
