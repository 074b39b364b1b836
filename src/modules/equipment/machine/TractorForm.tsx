import { TextArea } from "@/components/ro-ru/choice";
import { Form, FormGroup } from "@/components/ro-ru/form";
import { Input, NumericInput } from "@/components/ro-ru/input";
import { TRACTOR } from "../pictures/constants";
import { EquipmentIconPicker } from "../pictures/EquipmentIconPicker";
import { FIRST_YEAR, LAST_YEAR } from "./machineSchemas";
import { OwnershipButtons } from "./OwnershipButtons";

/** Numbers are texts while they are typed. */
export interface TractorFields {
  id?: number;
  name: string;
  make: string;
  model: string;
  horsepower: string | number | null;
  fuelCapacity: string | number | null;
  year: string | number | null;
  isRented: boolean | null;
  icon: string | null;
  notes: string;
}

interface TractorFormProps {
  formId: string;
  formFields: TractorFields;
  onChange: (changes: Partial<TractorFields>) => void;
  onSubmit: () => void;
}

export const TractorForm = ({ formFields, formId, onChange, onSubmit }: TractorFormProps) => (
  <Form id={formId} layout="flow-horizontal" onSubmit={onSubmit}>
    <FormGroup label="Name" stretch>
      <Input
        autoFocus={!formFields.id}
        maxLength={45}
        onChange={({ target }) => onChange({ name: target.value })}
        value={formFields.name}
      />
    </FormGroup>
    <FormGroup label="Make (optional)">
      <Input onChange={({ target }) => onChange({ make: target.value })} value={formFields.make} />
    </FormGroup>
    <FormGroup label="Model (optional)">
      <Input
        onChange={({ target }) => onChange({ model: target.value })}
        value={formFields.model}
      />
    </FormGroup>
    <FormGroup label="Horsepower (optional)">
      <NumericInput
        min={0}
        onChange={({ target }) => onChange({ horsepower: target.value })}
        suffix="hp"
        type="integer"
        value={formFields.horsepower ?? ""}
      />
    </FormGroup>
    <FormGroup label="Fuel capacity (optional)">
      <NumericInput
        min={0}
        onChange={({ target }) => onChange({ fuelCapacity: target.value })}
        suffix="gal"
        type="integer"
        value={formFields.fuelCapacity ?? ""}
      />
    </FormGroup>
    <FormGroup label="Year (optional)">
      <NumericInput
        max={LAST_YEAR}
        min={FIRST_YEAR}
        onChange={({ target }) => onChange({ year: target.value })}
        step={1}
        type="integer"
        value={formFields.year ?? ""}
      />
    </FormGroup>
    <FormGroup label="Ownership (optional)">
      <OwnershipButtons
        isRented={formFields.isRented}
        onChange={(isRented) => onChange({ isRented })}
      />
    </FormGroup>
    <FormGroup label="Notes (optional)" stretch>
      <TextArea
        onChange={({ target }) => onChange({ notes: target.value })}
        style={{ minHeight: 200 }}
        value={formFields.notes}
      />
    </FormGroup>
    <FormGroup label="Icon (optional)" stretch>
      <EquipmentIconPicker
        iconGroup={TRACTOR}
        onChange={(icon) => onChange({ icon })}
        value={formFields.icon}
      />
    </FormGroup>
  </Form>
);
