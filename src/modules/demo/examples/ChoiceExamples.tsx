/*
 * Shows the controls for choosing and for longer text: checkboxes, radio buttons, tags, native
 * selects and a text area. One list of crops feeds the radio buttons, the tags and the selects.
 * Radio buttons and tags are controlled by state in their own small components, while the
 * checkboxes and the text area start from default values and keep no state here.
 */
import { useState } from "react";
import {
  Checkbox,
  Radio,
  RadioGroup,
  Select,
  TagSelectGroup,
  TextArea,
} from "@/components/ro-ru/choice";
import { Cluster, Stack } from "@/components/ro-ru/page";
import { Example } from "../gallery/Example";

const crops = [
  { label: "Corn", value: "corn" },
  { label: "Soybeans", value: "soybeans" },
  { label: "Wheat", value: "wheat" },
];

/**
 * The group reports the change and each radio derives its checked flag by comparing its value with
 * the state. As the values are unique, one radio at most is checked: with "corn" in state, only
 * Corn compares equal.
 */
const RadioExample = () => {
  const [crop, setCrop] = useState("corn");
  return (
    <RadioGroup label="Crop" name="crop" onChange={({ value }) => setCrop(value)}>
      {crops.map(({ label, value }) => (
        <Radio key={value} label={label} value={value} checked={value === crop} />
      ))}
    </RadioGroup>
  );
};

const TagsExample = () => {
  // With several choices allowed the state is an array of values, not of option objects, and the
  // start value has to match a value in the crops list.
  const [chosen, setChosen] = useState(["corn"]);
  return (
    <TagSelectGroup
      id="crops"
      label="Crops"
      isMulti
      showBulkSelect
      options={crops}
      value={chosen}
      onChange={setChosen}
    />
  );
};

export const ChoiceExamples = () => (
  <>
    <Example title="Checkbox">
      <Stack>
        <Checkbox label="Irrigated" defaultChecked />
        <Checkbox label="Only to read" defaultChecked readOnly />
        <Checkbox label="Disabled" disabled />
      </Stack>
    </Example>
    <Example title="Radio buttons">
      <RadioExample />
    </Example>
    <Example title="Tags">
      <TagsExample />
    </Example>
    <Example title="The browser's list">
      <Cluster style={{ flexWrap: "wrap" }}>
        <Select aria-label="Crop" options={crops} placeholder="Choose a crop" />
        <Select aria-label="Crop" options={crops} color="primary" />
        <Select aria-label="Crop" options={crops} hasError />
        <Select aria-label="Crop" options={crops} disabled />
        <Select aria-label="Crop" options={crops} minimal />
      </Cluster>
    </Example>
    <Example title="Several lines">
      <TextArea aria-label="Note" defaultValue="Wet spot in the north corner" />
    </Example>
  </>
);
