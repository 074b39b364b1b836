/*
 * Lets the user pick several crops and reports their ids as one text: crops 3 and 7 become "3,7".
 * With no crop left the text is empty, and `toEntries` then leaves the parameter out of the
 * question.
 */
import type { StylesConfig } from "react-select";
import { useCommodities } from "@/collection/graphql/commodities";
import { getCropStylesFromColor } from "@/components/ro-ru/colors";
import { Chooser } from "@/components/ro-ru/picker";
import type { ParameterProps } from "./ParameterProps";
import { ParameterRow } from "./ParameterRow";

interface Option {
  color: string;
  label: string;
  value: number;
}

/** Each chosen crop has its own colour. */
const paint: StylesConfig<Option, true>["multiValue"] = (base, { data }) => ({
  ...base,
  ...getCropStylesFromColor(data.color),
});

/**
 * The chip, its label and its remove button are styled apart in react-select, so each needs the
 * colour, else parts of the chip would keep the default look.
 */
const styles: StylesConfig<Option, true> = {
  multiValue: paint,
  multiValueLabel: paint,
  multiValueRemove: paint,
};

export const CommodityFilter = ({ onChange, parameter: { title } }: ParameterProps) => {
  const { commodities, isLoading } = useCommodities();
  return (
    <ParameterRow title={title}>
      <Chooser<Option, true>
        hideIndicator
        isClearable={false}
        isLoading={isLoading}
        isMulti
        onChange={(chosen) => onChange(chosen.map(({ value }) => value).join())}
        options={commodities.map(({ color, id, name }) => ({ color, label: name, value: id }))}
        placeholder="Type to search..."
        styles={styles}
      />
    </ParameterRow>
  );
};
