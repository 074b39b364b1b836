import { Select, TextArea } from "@/components/ro-ru/choice";
import { Form, FormGroup } from "@/components/ro-ru/form";
import { Input, NumericInput } from "@/components/ro-ru/input";
import { EquipmentIconPicker } from "../pictures/EquipmentIconPicker";
import { FIRST_YEAR, LAST_YEAR } from "./machineSchemas";
import { OwnershipButtons } from "./OwnershipButtons";

/** Numbers are texts while they are typed. */
export interface ImplementFields {
  id?: number;
  name: string;
  implementTypeId: number;
  manufactureYear: string | number;
  isRented: boolean | null;
  icon: string | null;
  notes: string;
}

interface ImplementFormProps {
  formId: string;
  formFields: ImplementFields;
  /** In the order in which they are offered. */
  implementTypes: readonly { id: number; name: string }[];
  onChange: (changes: Partial<ImplementFields>) => void;
  onSubmit: () => void;
}

export const ImplementForm = ({
  formFields,
  formId,
  implementTypes,
  onChange,
  onSubmit,
}: ImplementFormProps) => (
  <Form id={formId} layout="flow-horizontal" onSubmit={onSubmit}>
    <FormGroup label="Name">
      <Input
        autoFocus={!formFields.id}
        maxLength={45}
        onChange={({ target }) => onChange({ name: target.value })}
        value={formFields.name}
      />
    </FormGroup>
    <FormGroup label="Type">
      <Select
        block
        onChange={({ target }) => onChange({ implementTypeId: Number(target.value) })}
        options={implementTypes.map(({ id, name }) => ({ label: name, value: id }))}
        value={formFields.implementTypeId}
      />
    </FormGroup>
    <FormGroup label="Manufacture Year (optional)">
      <NumericInput
        max={LAST_YEAR}
        min={FIRST_YEAR}
        onChange={({ target }) => onChange({ manufactureYear: target.value })}
        step={1}
        type="integer"
        value={formFields.manufactureYear}
      />
    </FormGroup>
    <FormGroup label="Ownership">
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
        iconGroup={formFields.implementTypeId}
        onChange={(icon) => onChange({ icon })}
        value={formFields.icon}
      />
    </FormGroup>
  </Form>
);
