import type { CSSObjectWithLabel, GroupBase, SelectComponentsConfig } from "react-select";
import { CheckedOption } from "@/components/chooser";
import { Chooser } from "@/components/ro-ru/picker";

/** What stands side by side in a product's row is equally high. */
export const controlSize = { height: 42 };

/** The frame of a select in a product's row. */
export const controlStyle = (base: CSSObjectWithLabel): CSSObjectWithLabel => ({
  ...base,
  minHeight: controlSize.height,
});

interface PlainSelectProps<Option extends { value: string }> {
  "aria-label": string;
  components?: SelectComponentsConfig<Option, false, GroupBase<Option>>;
  getOptionLabel: (option: Option) => string;
  formatOptionLabel?: (option: Option, meta: { context: string }) => React.ReactNode;
  hasError?: boolean;
  isDisabled?: boolean;
  onChange: (value: string) => void;
  onMenuOpen?: () => void;
  /** The choice is over, whether something was chosen or not. */
  onMenuClose?: () => void;
  optionStyle?: typeof import("@/components/chooser").checkedOptionStyle;
  options: readonly Option[];
  value?: string | null;
}

/** Chooses among a few options, without a search. */
export const PlainSelect = <Option extends { value: string }>({
  components,
  onChange,
  optionStyle,
  options,
  value,
  ...props
}: PlainSelectProps<Option>) => (
  <Chooser<Option>
    {...props}
    components={{ IndicatorSeparator: null, Option: CheckedOption, ...components }}
    getOptionValue={(option) => option.value}
    isSearchable={false}
    onChange={(option) => option && onChange(option.value)}
    options={options}
    placeholder=""
    styles={{ control: controlStyle, ...(optionStyle && { option: optionStyle }) }}
    value={options.find((option) => option.value === value) ?? null}
  />
);
