import type { ComponentType } from "react";

export type TagValue = string | number;

export interface TagOption<Value extends TagValue = TagValue> {
  label: string | number;
  value: Value;
  /** Drawn at the start of the tag: a colour mark or an icon. */
  prefix?: ComponentType<{ isSelected: boolean }>;
}

type Entry = TagValue | { value: TagValue } | null | undefined;

/** What may name the selected options: a value or an option, or a list of them. */
export type TagSelection = Entry | readonly TagSelection[];

const isList = (selection: TagSelection): selection is readonly TagSelection[] =>
  Array.isArray(selection);

const getValues = (selection: TagSelection): string[] => {
  if (isList(selection)) return selection.flatMap(getValues);
  const value = typeof selection === "object" ? selection?.value : selection;
  return value ? [String(value)] : [];
};

/** The options that a selection names, in its order, each once. Values are compared as texts. */
export const getSelectedOptions = <Option extends TagOption>(
  options: readonly Option[],
  selection: TagSelection,
): Option[] => {
  const found = getValues(selection).flatMap(
    (text) => options.find(({ value }) => String(value) === text) ?? [],
  );
  return [...new Set(found)];
};
