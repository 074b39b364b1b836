import { useSuspenseQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { getAllEquipment } from "@/collection/graphql/equipment";
import { getAllPeople } from "@/collection/graphql/people";
import { EquipmentChooser } from "@/components/equipment";
import { DatePicker } from "@/components/ra-di";
import { Select, TextArea } from "@/components/ro-ru/choice";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { NumericInput } from "@/components/ro-ru/input";
import type { MaintainedMachine } from "./maintenanceRecordSchema";

const options = { client: marketingClient };

const useMachines = () => {
  const { data } = useSuspenseQuery(getAllEquipment, options);
  return (machine: MaintainedMachine | null) => {
    const machines = machine?.type === "tractor" ? data.allTractors : data.allImplements;
    return machines?.find(({ id }) => id === machine?.id);
  };
};

/** The rows of a maintenance record's form. */
export const MaintenanceRecordForm = () => {
  const { data } = useSuspenseQuery(getAllPeople, options);
  const findMachine = useMachines();
  const people = data.people.map(({ id, name }) => ({ label: name, value: id }));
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
      <ControlledFormGroup name="date" render={({ field }) => <DatePicker {...field} />} />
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
        <ControlledFormGroup
          {...row}
          key={row.name}
          optional={false}
          render={({ field }) => <NumericInput {...field} min={0} step={1} suffix="hours" />}
        />
      ))}
      <ControlledFormGroup
        name="notes"
        optional={false}
        stretch
        render={({ field }) => <TextArea {...field} style={{ minHeight: 200 }} />}
      />
    </>
  );
};
