import type { GroupBase, Props } from "react-select";
import { Chooser } from "@/components/ro-ru/picker";
import type { FilterOption } from "./FilterSelect";

type SelectProps<Value> = Props<FilterOption<Value>, false, GroupBase<FilterOption<Value>>>;

/** What a form's row gives a chooser of one value. */
export interface ValueFieldProps<Value> {
  disabled?: boolean;
  /** Of the input, for a label that is bound by hand. */
  id?: string;
  isOptionDisabled?: (option: FilterOption<Value>) => boolean;
  onBlur?: () => void;
  /** Gets the value alone, and null when it is cleared. */
  onChange: (value: Value | null) => void;
  placeholder?: string;
  value?: Value | null;
}

/** Lets a select show a value of its options, and report the value alone. */
export const getValueProps = <Value,>(
  { disabled, id, onChange, value, ...props }: ValueFieldProps<Value>,
  options: readonly FilterOption<Value>[],
) => ({
  ...props,
  inputId: id,
  isDisabled: disabled,
  onChange: (option: FilterOption<Value> | null) => onChange(option ? option.value : null),
  options,
  value: options.find((option) => option.value === value) ?? null,
});

type ValueChooserProps<Value> = ValueFieldProps<Value> &
  Pick<SelectProps<Value>, "isClearable" | "isLoading" | "noOptionsMessage" | "onMenuOpen"> & {
    options: readonly FilterOption<Value>[];
  };

/** Chooses one value of a list. */
export const ValueChooser = <Value,>({ options, ...props }: ValueChooserProps<Value>) => (
  <Chooser {...getValueProps(props, options)} />
);
