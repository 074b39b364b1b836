import { useSuspenseQuery } from "@apollo/client/react";
import { keyBy, pick, sortBy } from "lodash-es";
import { useMemo } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { getAllEquipment, getAllMaintenanceRecords } from "@/collection/graphql/equipment";
import type { MaintenanceRecordFragment } from "@/collection/graphql/generated";
import { getAllPeople } from "@/collection/graphql/people";
import type { MachineReference } from "@/components/equipment";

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
  stored: MaintenanceRecordFragment;
}

const options = { client: marketingClient };

const typeNames = { implement: "Implement", tractor: "Tractor" } as const;

/** The maintenance of one machine or of all, the latest first. It suspends until all is there. */
export const useRecords = (machine?: MachineReference): ListedRecord[] => {
  const { data: work } = useSuspenseQuery(getAllMaintenanceRecords, options);
  const { data: equipment } = useSuspenseQuery(getAllEquipment, options);
  const { data: staff } = useSuspenseQuery(getAllPeople, options);

  const records = useMemo(() => {
    const people = keyBy(staff.people, "id");
    const implementsById = keyBy(equipment.allImplements, "id");
    const tractorsById = keyBy(equipment.allTractors, "id");
    const listed = work.maintenanceRecords.map((record): ListedRecord => {
      const isTractor = record.equipmentType === "tractor";
      // A tractor and an implement may share an id.
      const found = (isTractor ? tractorsById : implementsById)[record.equipmentId];
      const __typename = isTractor ? typeNames.tractor : typeNames.implement;
      return {
        ...pick(record, ["id", "date", "engineHours", "laborHours"]),
        notes: record.notes ?? "",
        equipment: found ? { id: found.id, name: found.name, __typename } : {},
        people: (record.people ?? []).map((id) => pick(people[id], ["id", "name"])),
        stored: record,
      };
    });
    return sortBy(listed, "date").reverse();
  }, [equipment, staff, work]);

  if (!machine) return records;
  return records.filter(
    ({ equipment: { __typename, id } }) => id === machine.id && __typename === machine.__typename,
  );
};
