/*
 * Shows four ways to build a form: loose rows, rows bound to a yup schema, a form that checks its
 * own demands, and a caption set in the frame of a control. Each example keeps its own state and
 * saves nothing beyond it; a submit only changes the text in an output element.
 */
import { useState } from "react";
import { boolean, number, object, string } from "yup";
import { Button } from "@/components/ro-ru/button";
import {
  ClearAllFormGroup,
  demandValue,
  Form,
  FormDemand,
  FormFooter,
  FormGroup,
  MicroLabel,
  SaveButton,
} from "@/components/ro-ru/form";
import { BasicInput, Input, NumericInput } from "@/components/ro-ru/input";
import {
  DayRow,
  NotesRow,
  NumberRow,
  RecordForm,
  TextRow,
  TickRow,
  useSchemaForm,
} from "@/components/ro-ru/record-form";
import { nanTransform } from "@/lib/validation";
import { Example } from "../gallery/Example";

/**
 * The form passes on the change as its second argument, which is shown as JSON. Clearing the
 * delivery writes a word to the same output, so whichever came last is seen. The error on Bushels
 * is fixed text and stays whatever is typed.
 */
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

/**
 * The keys here, the start values and the name of each row have to agree, as the name is what ties
 * a row to its field. Acres and planting date may be null, which is how they start.
 */
const schema = object({
  name: string().label("Name").required(),
  acres: number().label("Acres").transform(nanTransform).nullable(),
  plantedOn: string().label("Planted").nullable(),
  isIrrigated: boolean().label("Irrigated"),
  notes: string().label("Notes"),
});

const BoundExample = () => {
  const [saved, setSaved] = useState("");
  // The name starts empty, and yup's required refuses an empty string, so this form is not valid
  // until a name has been typed.
  const form = useSchemaForm({
    onSubmit: async ({ name }) => setSaved(`${name} saved`),
    schema,
    values: { name: "", acres: null, plantedOn: null, isIrrigated: false, notes: "" },
  });
  // The save button stands outside the form element. Its form attribute carries the form's id,
  // which is what makes the browser submit that form; without it the press would do nothing.
  return (
    <>
      <RecordForm form={form}>
        <TextRow name="name" />
        <NumberRow name="acres" suffix="ac" />
        <DayRow name="plantedOn" />
        <TickRow name="isIrrigated" />
        <NotesRow name="notes" />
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

/**
 * The trimmed buyer decides both the obstacle on the row and whether the button counts as
 * incomplete, so the two cannot disagree. Three spaces trim to an empty string and count as
 * missing, just like no input at all.
 */
const DemandExample = () => {
  const [buyer, setBuyer] = useState("");
  const [saved, setSaved] = useState("");
  return (
    <FormDemand>
      <Form onSubmit={() => setSaved(`${buyer} saved`)}>
        <FormGroup label="Buyer" obstacle={demandValue("Buyer", buyer.trim())}>
          <Input name="buyer" onChange={({ target }) => setBuyer(target.value)} />
        </FormGroup>
        <output>{saved}</output>
        <SaveButton isIncomplete={!buyer.trim()} type="submit">
          Save
        </SaveButton>
      </Form>
    </FormDemand>
  );
};

const CaptionExample = () => {
  // The amount is kept as a string, as the input reports it. Only an empty string raises the
  // error: "0" is a non-empty string and so passes.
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
    <Example
      title="Without a schema"
      note="A press on the grey button marks what is missing. Windows are a FormDemand by themselves."
    >
      <DemandExample />
    </Example>
    <Example title="Caption in the frame" note="For small controls that stand close together.">
      <CaptionExample />
    </Example>
  </>
);
