/*
 * Shows each futures month by its short name, while the form holds its symbol. The symbols must
 * differ for a value to name one month.
 */
import { ValueChooser, type ValueFieldProps } from "@/components/chooser";

interface UnderlyingDropdownProps extends ValueFieldProps<string> {
  underlyings: readonly { shortName: string; symbol: string }[];
}

/** Chooses a futures month by its symbol. */
export const UnderlyingDropdown = ({ underlyings, ...props }: UnderlyingDropdownProps) => (
  <ValueChooser
    {...props}
    options={underlyings.map(({ shortName, symbol }) => ({ label: shortName, value: symbol }))}
  />
);
