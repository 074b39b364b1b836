/*
 * Offers the units of a production cost as a small select whose value the caller holds.
 */
import { useProductionCostEnums } from "@/collection/graphql/marketing";
import { Select } from "@/components/ro-ru/choice";
import { MicroLabel } from "@/components/ro-ru/form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { costStyles } from "./costStyles";

interface RateSelectProps {
  onChange: (unit: string) => void;
  value: string;
}

/** Chooses whether a cost is for an acre or for the whole crop. */
export const RateSelect = ({ onChange, value }: RateSelectProps) => {
  // The default keeps the mapping below from failing before the units are known; the select then
  // has no options.
  const { productionCostUnits: units = [] } = useProductionCostEnums();
  // PER_ACRE gets a short label here, and other units keep their own display text. The stored
  // value is the same either way.
  const options = units.map(({ data, display }) => ({
    label: data === "PER_ACRE" ? "/ ac" : display,
    value: data,
  }));
  return (
    <MicroLabel className={kitStyleSheet.css(costStyles.choiceFrame)} label="Rate">
      <Select
        minimal
        onChange={({ target }) => onChange(target.value)}
        options={options}
        value={value}
      />
    </MicroLabel>
  );
};
