import { Chooser } from "@/components/ro-ru/picker";
import { chooserStyles } from "./chooserStyles";

export interface FilterOption<Value> {
  label: string;
  value: Value;
}

interface FilterSelectProps<Value> {
  /** More options are on their way. */
  isLoading?: boolean;
  /** Each value once. Values are compared by what they hold. */
  options: readonly FilterOption<Value>[];
  onChange: (values: Value[]) => void;
  placeholder?: string;
  value: readonly Value[];
}

/** Chooses any number of a filter's values. */
export const FilterSelect = <Value,>({
  isLoading = false,
  onChange,
  options,
  placeholder,
  value,
}: FilterSelectProps<Value>) => {
  const chosen = new Set(value.map((each) => JSON.stringify(each)));
  return (
    <Chooser<FilterOption<Value>, true>
      getOptionValue={(option) => JSON.stringify(option.value)}
      isLoading={isLoading}
      isMulti
      onChange={(choice) => onChange(choice.map((option) => option.value))}
      options={options}
      placeholder={placeholder}
      styles={chooserStyles}
      value={options.filter((option) => chosen.has(JSON.stringify(option.value)))}
    />
  );
};
