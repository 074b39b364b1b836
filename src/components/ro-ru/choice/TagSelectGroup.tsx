/*
 * Shows a short list of options as tags and reports a new choice in one of four shapes. It keeps
 * no state: the selection is worked out from `value` on each render, and a click computes the next
 * list and hands it to `report`. A tag looks selected once the owner passes the new `value` back.
 */
import { FormGroup } from "@/components/ro-ru/form";
import { HeaderAction } from "@/components/ro-ru/form/HeaderAction";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Tag } from "./Tag";
import { getSelectedOptions, type TagOption, type TagSelection, type TagValue } from "./tagOptions";
import { tagStyles } from "./tagStyles";

/** What a change reports: one or many, the values or the options themselves. */
type Report<Value extends TagValue> =
  | { isMulti: true; preserveOptions?: false; onChange: (values: Value[]) => void }
  | { isMulti: true; preserveOptions: true; onChange: (options: TagOption<Value>[]) => void }
  | { isMulti?: false; preserveOptions?: false; onChange: (value?: Value) => void }
  | { isMulti?: false; preserveOptions: true; onChange: (option?: TagOption<Value>) => void };

type TagSelectGroupProps<Value extends TagValue> = Report<Value> & {
  /** The name of the tags' inputs. */
  id: string;
  label?: string;
  options: readonly TagOption<Value>[];
  /** Offers to select all tags at once, where many may be selected. */
  showBulkSelect?: boolean;
  value?: TagSelection;
};

/**
 * Takes the group whole, because testing its two flags is what tells TypeScript which `onChange`
 * it holds. A single choice reports the last entry, the one just added, or undefined when the list
 * is empty.
 */
const report = <Value extends TagValue>(
  selected: TagOption<Value>[],
  group: Report<Value>,
): void => {
  const values = selected.map(({ value }) => value);
  if (group.isMulti && group.preserveOptions) group.onChange(selected);
  else if (group.isMulti) group.onChange(values);
  else if (group.preserveOptions) group.onChange(selected.at(-1));
  else group.onChange(values.at(-1));
};

/** A row of tags for one or many values of a short list. */
export const TagSelectGroup = <Value extends TagValue>(props: TagSelectGroupProps<Value>) => {
  const { id, isMulti = false, label, options, showBulkSelect = false, value } = props;
  const selected = getSelectedOptions(options, value);
  const areAllSelected = selected.length === options.length;
  const select = (next: TagOption<Value>[]) => report(next, props);

  // Takes a selected option out or adds a new one at the end, comparing by identity. With A
  // selected, a click on C gives A and C; a group of many reports both, a single choice just C.
  const toggle = (option: TagOption<Value>) => {
    const others = selected.filter((one) => one !== option);
    select(others.length < selected.length ? others : [...selected, option]);
  };

  const header = (
    <>
      {label}
      {isMulti && label && showBulkSelect && (
        <HeaderAction onClick={() => select(areAllSelected ? [] : [...options])}>
          {areAllSelected ? "Deselect all" : "Select all"}
        </HeaderAction>
      )}
    </>
  );

  // The plain label names the group, as the header may also hold the text of a button.
  return (
    <FormGroup aria-label={label} label={header} role={isMulti ? "group" : "radiogroup"}>
      <div className={kitStyleSheet.css(tagStyles.tags)}>
        {options.map((option) => (
          <Tag
            key={option.value}
            isMulti={isMulti}
            isSelected={selected.includes(option)}
            name={id}
            onClick={() => toggle(option)}
            option={option}
          />
        ))}
      </div>
    </FormGroup>
  );
};
