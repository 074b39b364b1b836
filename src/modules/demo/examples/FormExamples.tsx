import { useState } from "react";
import { number, object, string } from "yup";
import { Button } from "@/components/ro-ru/button";
import {
  ClearAllFormGroup,
  ControlledFormGroup,
  Form,
  FormFooter,
  FormGroup,
  MicroLabel,
} from "@/components/ro-ru/form";
import { BasicInput, Input, NumericInput } from "@/components/ro-ru/input";
import { RecordForm, useSchemaForm } from "@/components/ro-ru/record-form";
import { Example } from "../gallery/Example";

const RowsExample = () => {
  const [changes, setChanges] = useState("");
  return (
    <Form
      layout="flow-horizontal"
      onChange={(_event, change) => setChanges(JSON.stringify(change))}
    >
      <FormGroup label="Buyer" tip="Who takes the grain">
        <Input name="buyer" />
      </FormGroup>
      <FormGroup label="Contract number" optional>
        <Input name="number" />
      </FormGroup>
      <FormGroup label="Bushels" error="Bushels is a required field">
        <Input name="bushels" />
      </FormGroup>
      <ClearAllFormGroup label="Delivery" onClear={() => setChanges("cleared")}>
        <Input name="delivery" />
      </ClearAllFormGroup>
      <output>{changes}</output>
    </Form>
  );
};

const schema = object({
  name: string().label("Name").required(),
  acres: number().label("Acres").typeError("Acres must be a number").required(),
  note: string().label("Note"),
});

const BoundExample = () => {
  const [saved, setSaved] = useState("");
  const form = useSchemaForm({
    onSubmit: async ({ name }) => setSaved(`${name} saved`),
    schema,
    values: { name: "", acres: "", note: "" },
  });
  return (
    <>
      <RecordForm form={form}>
        <ControlledFormGroup name="name" render={({ field }) => <Input {...field} />} />
        <ControlledFormGroup name="acres" render={({ field }) => <NumericInput {...field} />} />
        <ControlledFormGroup name="note" render={({ field }) => <Input {...field} />} />
      </RecordForm>
      <output>{saved}</output>
      <FormFooter>
        <Button color="primary" form={form.id} type="submit">
          Save
        </Button>
      </FormFooter>
    </>
  );
};

const CaptionExample = () => {
  const [acres, setAcres] = useState("80");
  return (
    <MicroLabel hasError={!acres} label="Acreage">
      <NumericInput
        onChange={({ target }) => setAcres(target.value)}
        render={BasicInput}
        suffix="ac"
        value={acres}
      />
    </MicroLabel>
  );
};

export const FormExamples = () => (
  <>
    <Example title="Rows" note="Two columns on a desktop, one on a phone.">
      <RowsExample />
    </Example>
    <Example title="Bound to a schema" note="It gives the rows their labels, marks and messages.">
      <BoundExample />
    </Example>
    <Example title="Caption in the frame" note="For small controls that stand close together.">
      <CaptionExample />
    </Example>
  </>
);
