import { useContext, useState } from "react";
import { Select } from "@/components/ro-ru/choice";
import { FieldHeatContext } from "./FieldHeatContext";
import {
  formulaOptions,
  getDefaultFormula,
  type HeatFormula,
  type HeatRange,
} from "./formulaOptions";

const isSame = (one: HeatRange, other: HeatRange) =>
  one.tbase === other.tbase && one.tceil === other.tceil;

/** Names a range that is none of the usual ones, as that of wheat. */
const describeRange = ({ tbase, tceil }: HeatRange): HeatFormula =>
  tbase
    ? { id: 0, tbase, tceil, label: `GDD ${tceil ? `${tbase}/${tceil}` : tbase}` }
    : getDefaultFormula();

/** Chooses how growing degree days are counted. */
export const HeatDropdown = () => {
  const { state, dispatch } = useContext(FieldHeatContext);
  // Stays on offer, so that whoever tries another formula finds the way back to the crop's own.
  const [ownRange, setOwnRange] = useState<HeatRange>();
  const usual = formulaOptions.find((formula) => isSame(formula, state));
  if (!usual && state.tbase && !(ownRange && isSame(ownRange, state))) setOwnRange(state);

  const formulas = ownRange ? [describeRange(ownRange), ...formulaOptions] : formulaOptions;
  const choose = (_: unknown, { temperatureRange }: Record<string, string>) => {
    const formula = formulas.find(({ id }) => id === Number(temperatureRange));
    dispatch({ type: "setHeatRange", tbase: formula?.tbase, tceil: formula?.tceil });
  };
  return (
    <Select
      aria-label="Formula"
      name="temperatureRange"
      options={formulas.map(({ id, label }) => ({ value: id, label }))}
      value={(usual ?? describeRange(state)).id}
      onChange={choose}
    />
  );
};
