/*
 * Keeps the values of an open maintenance form in state and stores or deletes the record. Each
 * change is merged into the fields, and the next render validates them again, so isValid and the
 * checked values always belong to the fields of that render. Saving uses both.
 */
import { useState } from "react";
import { useMaintenanceRecordMutations } from "@/collection/graphql/equipment";
import type { MachineReference } from "@/components/equipment";
import { useAuth } from "@/context/auth";
import { toLocalDay } from "@/lib/toLocalDay";
import { validateSchema } from "@/lib/validation";
import { maintenanceRecordSchema } from "./maintenanceRecordSchema";
import type { ListedRecord } from "./useRecords";

/** The values of the form. Hours are texts while they are typed. */
export interface RecordFields {
  /**
   * Present only for a stored record; it decides between changing and adding, and whether there is
   * anything to delete.
   */
  id?: number;
  date: string | undefined;
  equipment: MachineReference | null;
  /** One person at the most. */
  people: number[];
  engineHours: string | number | null;
  laborHours: string | number | null;
  notes: string;
}

/** What opens the form: a listed record, or what is known of a new one. */
export type OpenedRecord = Partial<ListedRecord> | RecordFields;

const getFields = (record: OpenedRecord, userId: number | undefined): RecordFields => {
  // A listed record has people as objects and the form has them as ids, so { id: 4 } and 4 both
  // give 4. Further people are dropped.
  const [doer] = record.people ?? [];
  const listed = typeof doer === "object" ? doer.id : doer;
  // A stored record that names nobody stays that way. Only a new one falls back to the current
  // user.
  const person = record.id ? listed : (listed ?? userId);
  // A machine that has gone is an empty object here and becomes null below, so saving waits until
  // another is chosen.
  const { equipment } = record;
  return {
    id: record.id,
    date: record.date ?? toLocalDay(new Date()),
    equipment: equipment?.id === undefined ? null : (equipment as MachineReference),
    people: person ? [person] : [],
    engineHours: record.engineHours ?? "",
    laborHours: record.laborHours ?? "",
    notes: record.notes ?? "",
  };
};

/** The form's values from its opening to its closing, and how they are stored. */
export const useRecordWrite = (record: OpenedRecord) => {
  const { currentUser } = useAuth();
  const { deleteMaintenanceRecord, saveMaintenanceRecord } = useMaintenanceRecordMutations();
  // The initializer runs on the first render only. Another record passed later doesn't replace the
  // fields unless the component is mounted anew.
  const [fields, setFields] = useState(() => getFields(record, currentUser?.id));
  const { form, isValid } = validateSchema(maintenanceRecordSchema, fields);

  const onSave = async (): Promise<void> => {
    const { date, equipment, id, people } = fields;
    // Returns without an error or a request, so the caller can't tell this from a finished save.
    if (!isValid || !equipment || !date) return;
    // Hours and notes come from the validated form, since the fields may still hold hours as typed
    // text.
    const values = {
      date,
      engine_hours: form.engineHours,
      equipment_id: equipment.id,
      equipment_type: equipment.__typename === "Tractor" ? "tractor" : "implement",
      labor_hours: form.laborHours,
      notes: form.notes,
      people,
    };
    await saveMaintenanceRecord(id ? { ...values, id } : values);
  };

  return {
    fields,
    isValid,
    // Merges into the current state rather than the rendered one, so two changes in a row are both
    // kept.
    onChange: (changes: Partial<RecordFields>) =>
      setFields((current) => ({ ...current, ...changes })),
    onDelete: async () => {
      if (fields.id) await deleteMaintenanceRecord(fields.id);
    },
    onSave,
  };
};
