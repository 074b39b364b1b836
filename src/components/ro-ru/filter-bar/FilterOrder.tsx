import { Select, type SelectOption } from "@/components/ro-ru/choice";
import { FormGroup } from "@/components/ro-ru/form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { filterBarStyles } from "./filterBarStyles";

interface FilterOrderProps {
  onChange: (sortCriteria: string) => void;
  options: SelectOption[];
  value: string;
}

/** The list's order, in the window of a narrow screen: the bar has no room for it there. */
export const FilterOrder = ({ onChange, options, value }: FilterOrderProps) => (
  <FormGroup className={kitStyleSheet.css(filterBarStyles.narrowOnly)} label="Sort by">
    <Select
      block
      onChange={({ target }) => onChange(target.value)}
      options={options}
      value={value}
    />
  </FormGroup>
);
