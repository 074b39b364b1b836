/*
 * Joins maintenance records with the machines and people they name by id, and sorts them for
 * listing. Three readings are combined into one, whose data stays undefined until all the lists
 * are there. The joined list covers all machines and is narrowed to one afterwards.
 */
import { keyBy, pick, sortBy } from "lodash-es";
import { useMemo } from "react";
import { getAllMaintenanceRecords } from "@/collection/graphql/equipment";
import type { MaintenanceRecordFragment } from "@/collection/graphql/generated";
import { joinReadings, type Reading, useReading } from "@/collection/graphql/useReading";
import type { MachineReference } from "@/components/equipment";
import { useMachinesAndPeople } from "./useMachinesAndPeople";

/** A record of maintenance with its machine and the people who did it. */
export interface ListedRecord {
  id: number;
  /** "2024-04-15" */
  date: string;
  engineHours: number | null;
  laborHours: number | null;
  notes: string;
  /** Empty when the machine has gone. */
  equipment: Partial<MachineReference>;
  people: { id?: number; name?: string }[];
  /**
   * The record as it was read, which the edit form needs because the fields above have names in
   * place of ids.
   */
  stored: MaintenanceRecordFragment;
}

const typeNames = { implement: "Implement", tractor: "Tractor" } as const;

/** The maintenance of one machine or of all, the latest first. */
export const useRecords = (machine?: MachineReference): Reading<ListedRecord[]> => {
  const reading = joinReadings({
    named: useMachinesAndPeople(),
    work: useReading(getAllMaintenanceRecords),
  });
  // The empty object lets this be destructured before the data has arrived.
  const { equipment, staff } = reading.data?.named ?? {};
  const work = reading.data?.work;

  // Joined and sorted again only when one of the three lists changes, not on each render.
  const records = useMemo(() => {
    if (!equipment || !staff || !work) return undefined;
    const people = keyBy(staff.people, "id");
    const implementsById = keyBy(equipment.allImplements, "id");
    const tractorsById = keyBy(equipment.allTractors, "id");
    const listed = work.maintenanceRecords.map((record): ListedRecord => {
      const isTractor = record.equipmentType === "tractor";
      // A tractor and an implement may share an id.
      const found = (isTractor ? tractorsById : implementsById)[record.equipmentId];
      // Whatever isn't "tractor" counts as an implement, in the lookup as well as in the name.
      const __typename = isTractor ? typeNames.tractor : typeNames.implement;
      // An id that matches no person gives an empty object, so the record is still listed.
      return {
        ...pick(record, ["id", "date", "engineHours", "laborHours"]),
        notes: record.notes ?? "",
        equipment: found ? { id: found.id, name: found.name, __typename } : {},
        people: (record.people ?? []).map((id) => pick(people[id], ["id", "name"])),
        stored: record,
      };
    });
    // Days written year first sort rightly as text. Reversing puts the latest on top, and also
    // turns round the order of records from the same day.
    return sortBy(listed, "date").reverse();
  }, [equipment, staff, work]);

  // Both id and type must match, or implement 5 would show the work done on tractor 5. Records
  // whose machine has gone have neither, so they appear only in the full list.
  const data = machine
    ? records?.filter(
        ({ equipment: { __typename, id } }) =>
          id === machine.id && __typename === machine.__typename,
      )
    : records;
  // Keeps the rest of the joined reading and replaces just its data.
  return { ...reading, data };
};
