/*
 * Draws the fields of a maintenance record from the machines and people already read by its
 * parent. The form stores references rather than whole objects: a machine as its id and type, a
 * person as an id in an array. The rows translate between these and what the chooser and select
 * show.
 */
import type { GetAllEquipmentQuery, GetAllPeopleQuery } from "@/collection/graphql/generated";
import { EquipmentChooser } from "@/components/equipment";
import { Select } from "@/components/ro-ru/choice";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { DayRow, NotesRow, NumberRow } from "@/components/ro-ru/record-form";
import type { MaintainedMachine } from "./maintenanceRecordSchema";

interface MaintenanceRecordFormProps {
  equipment: GetAllEquipmentQuery;
  staff: GetAllPeopleQuery;
}

/** The rows of a maintenance record's form. */
export const MaintenanceRecordForm = ({ equipment, staff }: MaintenanceRecordFormProps) => {
  // Finds the machine for the chooser from the stored reference. With nothing chosen yet the
  // result is undefined.
  const findMachine = (machine: MaintainedMachine | null) => {
    // The type picks the list before the id is compared, because a tractor and an implement may
    // share an id: { id: 7, type: "tractor" } must not find implement 7.
    const machines = machine?.type === "tractor" ? equipment.allTractors : equipment.allImplements;
    return machines?.find(({ id }) => id === machine?.id);
  };
  // The select holds one person while the form holds an array, so choosing "12" stores [12]. The
  // blank option exists only while the array is empty, and being disabled it can't be chosen again
  // afterwards.
  const people = staff.people.map(({ id, name }) => ({ label: name, value: id }));
  return (
    <>
      <ControlledFormGroup
        label="Equipment"
        name="equipment"
        stretch
        render={({ field: { onChange, value } }) => (
          <EquipmentChooser
            onChange={({ __typename, id }) =>
              onChange({ id, type: __typename === "Tractor" ? "tractor" : "implement" })
            }
            value={findMachine(value)}
          />
        )}
      />
      <DayRow name="date" />
      <ControlledFormGroup
        name="people"
        optional={false}
        render={({ field: { onChange, value, ...field } }) => (
          <Select
            {...field}
            block
            onChange={({ target }) => onChange([Number(target.value)])}
            // Nobody is chosen where the record names nobody.
            options={value.length ? people : [{ disabled: true, label: "", value: "" }, ...people]}
            value={value[0] ?? ""}
          />
        )}
      />
      {[
        { label: "Engine Hours", name: "engineHours" },
        { label: "Time Spent", name: "laborHours" },
      ].map((row) => (
        <NumberRow {...row} key={row.name} optional={false} min={0} step={1} suffix="hours" />
      ))}
      <NotesRow name="notes" optional={false} stretch style={{ minHeight: 200 }} />
    </>
  );
};
