/*
 * Offers the existing field groups in a searchable list and adds one more entry for typed text
 * that matches no group's name. The typed text is state of this component and decides on that
 * entry, while the parent holds the chosen group. Nothing is stored here: picking the new entry
 * just hands over a group without an id.
 */
import { useState } from "react";
import type { OptionProps } from "react-select";
import { useFieldGroups } from "@/collection/graphql/fieldGroups";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { wrapOccurrences } from "@/components/ro-ru/crop-badge";
import { Chooser, components } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { ChosenGroup } from "./fieldFormValues";

interface FieldGroupChooserProps {
  value: ChosenGroup | null;
  onChange: (group: ChosenGroup | null) => void;
}

const styles = kitStyleSheet.create({
  option: {
    alignItems: "center",
    display: "flex",
    gap: Spacing.small,
    justifyContent: "space-between",
  },
});

/**
 * The button has no handler of its own and stays out of the tab order, so it merely labels what
 * choosing the option will do.
 */
const GroupOption = (props: OptionProps<ChosenGroup, false>) => (
  <components.Option {...props}>
    <span className={kitStyleSheet.css(styles.option)}>
      {wrapOccurrences(props.data.name, props.selectProps.inputValue)}
      <Button color="primary" link tabIndex={-1}>
        {props.data.id ? "Select" : "Create"}
      </Button>
    </span>
  </components.Option>
);

const isSameName = (one: string, other: string) =>
  one.trim().toLowerCase() === other.trim().toLowerCase();

/** Chooses the field's group, or names a new one. */
export const FieldGroupChooser = ({ value, onChange }: FieldGroupChooserProps) => {
  const { fieldGroups } = useFieldGroups();
  const [text, setText] = useState("");
  // For blank text this is an empty string, which counts as false, so no nameless group is
  // offered. If "West Side" exists, "west side " adds nothing, while "West" does.
  const isNew = text.trim() && !fieldGroups.some(({ name }) => isSameName(name, text));
  const options: ChosenGroup[] = isNew ? [...fieldGroups, { name: text.trim() }] : fieldGroups;

  return (
    <Chooser
      components={{ Option: GroupOption }}
      getOptionLabel={({ name }) => name}
      getOptionValue={({ id, name }) => String(id ?? name)}
      inputValue={text}
      isClearable
      onChange={onChange}
      onInputChange={setText}
      options={options}
      placeholder="Select a field group..."
      value={value}
    />
  );
};
