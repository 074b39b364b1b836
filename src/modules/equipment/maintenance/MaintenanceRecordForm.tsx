import { useSuspenseQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { getAllPeople } from "@/collection/graphql/people";
import { EquipmentChooser } from "@/components/equipment";
import { DatePicker } from "@/components/ra-di";
import { Select, TextArea } from "@/components/ro-ru/choice";
import { Form, FormGroup } from "@/components/ro-ru/form";
import { NumericInput } from "@/components/ro-ru/input";
import type { RecordFields } from "./useRecordWrite";

interface MaintenanceRecordFormProps {
  formId: string;
  formFields: RecordFields;
  onChange: (changes: Partial<RecordFields>) => void;
  onSubmit: () => void;
}

export const MaintenanceRecordForm = ({
  formFields,
  formId,
  onChange,
  onSubmit,
}: MaintenanceRecordFormProps) => {
  const { data } = useSuspenseQuery(getAllPeople, { client: marketingClient });
  return (
    <Form id={formId} layout="flow-horizontal" onSubmit={onSubmit}>
      <FormGroup label="Equipment" stretch>
        <EquipmentChooser
          onChange={(equipment) => onChange({ equipment })}
          value={formFields.equipment}
        />
      </FormGroup>
      <FormGroup label="Date">
        <DatePicker onChange={(date) => onChange({ date })} value={formFields.date} />
      </FormGroup>
      <FormGroup label="Person">
        <Select
          block
          onChange={({ target }) => onChange({ people: [Number(target.value)] })}
          options={[
            // Nobody is chosen where the record names nobody.
            ...(formFields.people.length ? [] : [{ disabled: true, label: "", value: "" }]),
            ...data.people.map(({ id, name }) => ({ label: name, value: id })),
          ]}
          value={formFields.people[0] ?? ""}
        />
      </FormGroup>
      <FormGroup label="Engine Hours">
        <NumericInput
          min={0}
          onChange={({ target }) => onChange({ engineHours: target.value })}
          step={1}
          suffix="hours"
          type="integer"
          value={formFields.engineHours ?? ""}
        />
      </FormGroup>
      <FormGroup label="Time Spent">
        <NumericInput
          min={0}
          onChange={({ target }) => onChange({ laborHours: target.value })}
          step={1}
          suffix="hours"
          type="integer"
          value={formFields.laborHours ?? ""}
        />
      </FormGroup>
      <FormGroup label="Notes" stretch>
        <TextArea
          onChange={({ target }) => onChange({ notes: target.value })}
          style={{ minHeight: 200 }}
          value={formFields.notes}
        />
      </FormGroup>
    </Form>
  );
};
