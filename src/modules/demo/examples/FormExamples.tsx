import { useState } from "react";
import { useForm } from "react-hook-form";
import { number, object, string } from "yup";
import { Button } from "@/components/ro-ru/button";
import {
  ClearAllFormGroup,
  ControlledFormGroup,
  Form,
  FormFooter,
  FormGroup,
  FormProvider,
  MicroLabel,
} from "@/components/ro-ru/form";
import { BasicInput, Input, NumericInput } from "@/components/ro-ru/input";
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
  const form = useForm({ defaultValues: { name: "", acres: "", note: "" } });
  const [saved, setSaved] = useState("");

  const save = () =>
    schema.validate(form.getValues(), { abortEarly: false }).then(
      ({ name }) => setSaved(`${name} saved`),
      ({ inner }: { inner: { path: "name" | "acres" | "note"; message: string }[] }) => {
        for (const { path, message } of inner) form.setError(path, { message });
      },
    );

  return (
    <FormProvider {...form} schema={schema}>
      <Form onSubmit={save}>
        <ControlledFormGroup name="name" render={({ field }) => <Input {...field} />} />
        <ControlledFormGroup name="acres" render={({ field }) => <Input {...field} />} />
        <ControlledFormGroup name="note" render={({ field }) => <Input {...field} />} />
        <output>{saved}</output>
        <FormFooter>
          <Button type="submit" color="primary">
            Save
          </Button>
        </FormFooter>
      </Form>
    </FormProvider>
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
