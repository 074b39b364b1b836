/*
 * Shows the pickers from the older ui folder, with their choice kept in the state of a small
 * component around each. The pickers report a choice through a callback, the state changes, and
 * the new value goes back in as a prop. The shape of what is reported differs: a choice with a
 * value, an option or null, or a mouse event.
 */
import { type MouseEvent, useState } from "react";
import { AutoComplete } from "@/components/ui/autocomplete";
import { Chooser, type ChooserChoice } from "@/components/ui/chooser";
import { FlatDropdown, TypeOption } from "@/components/ui/dropdown";
import { Example } from "../gallery/Example";

const groups = {
  "Home Place": ["Home Quarter", "East Quarter", "Pond Field"],
  "Creek Bottom": ["Both Banks", "Willow Bend"],
};

const ChooserExample = ({ multiple = false }: { multiple?: boolean }) => {
  // The empty value depends on the mode: a list for several, null for one. It is read on the first
  // render only, so changing multiple later would keep a value of the wrong shape.
  const [value, setValue] = useState<ChooserChoice["value"]>(multiple ? [] : null);
  return (
    <Chooser
      className="btn btn-white"
      label="fields"
      multiple={multiple}
      onChange={(choice) => setValue(choice.value)}
      placeholder="Choose a field"
      value={value}
    >
      {Object.entries(groups).map(([label, names]) => (
        <Chooser.Group key={label} label={label}>
          {names.map((name) => (
            <Chooser.Option key={name} value={name}>
              {name}
            </Chooser.Option>
          ))}
        </Chooser.Group>
      ))}
    </Chooser>
  );
};

const AutoCompleteExample = () => {
  // This state hides the module's groups of the same name. The names serve as ids too, so they
  // have to be unique.
  const [groups, setGroups] = useState(["Home bins", "River site"]);
  const [value, setValue] = useState("");
  const create = (name: string) => {
    // Both updates land in one render, so the new name is among the options when it becomes the
    // value.
    setGroups([...groups, name]);
    setValue(name);
  };
  return (
    <AutoComplete
      onCreate={create}
      onSelect={(option) => setValue(option ? option.name : "")}
      options={groups.map((name) => ({ id: name, name }))}
      placeholder="Group"
      value={value}
    />
  );
};

const TypeExample = () => {
  const [type, setType] = useState("imagery");
  // currentTarget is the element that holds the handler, even if the click landed on an icon
  // inside it. The value is read from its data-value attribute, and without one the type becomes
  // "".
  const choose = ({ currentTarget }: MouseEvent<HTMLElement>) =>
    setType(currentTarget.dataset.value ?? "");
  // Shared by the options, so that they compare their value with one selected type.
  const shared = { selected: type, onClick: choose };
  return (
    <FlatDropdown icon="layers" text={type}>
      <TypeOption {...shared} icon="imagery" text="Imagery" value="imagery" />
      <TypeOption {...shared} icon="soil" text="Soil" value="soil" description="No soil data yet" />
      <TypeOption {...shared} icon="harvesting" text="Yield" value="yield" disabled />
    </FlatDropdown>
  );
};

export const OlderPickerExamples = () => (
  <>
    <Example title="Chooser">
      <ChooserExample />
    </Example>
    <Example title="Chooser for several">
      <ChooserExample multiple />
    </Example>
    <Example title="Autocomplete" note="It creates what isn't there.">
      <AutoCompleteExample />
    </Example>
    <Example title="Menu of types">
      <TypeExample />
    </Example>
  </>
);
