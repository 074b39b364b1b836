import { useContext } from "react";
import { Select } from "@/components/ro-ru/choice";
import { FieldHeatContext } from "./FieldHeatContext";
import { formulaOptions, getDefaultFormula, type HeatRange } from "./formulaOptions";

const options = formulaOptions.map(({ id, label }) => ({ value: id, label }));

const findFormula = ({ tbase, tceil }: HeatRange) =>
  formulaOptions.find((formula) => formula.tbase === tbase && formula.tceil === tceil) ??
  getDefaultFormula();

/** Chooses how growing degree days are counted. */
export const HeatDropdown = () => {
  const { state, dispatch } = useContext(FieldHeatContext);
  const choose = (_: unknown, { temperatureRange }: Record<string, string>) => {
    const formula = formulaOptions.find(({ id }) => id === Number(temperatureRange));
    dispatch({ type: "setHeatRange", tbase: formula?.tbase, tceil: formula?.tceil });
  };
  return (
    <Select
      aria-label="Formula"
      name="temperatureRange"
      options={options}
      value={findFormula(state).id}
      onChange={choose}
    />
  );
};
