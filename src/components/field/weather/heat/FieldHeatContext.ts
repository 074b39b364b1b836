import { createContext, type Dispatch } from "react";
import { getDefaultFormula, type HeatRange } from "./formulaOptions";
import type { HeatAction } from "./heatReducer";

interface FieldHeat {
  state: HeatRange;
  dispatch: Dispatch<HeatAction>;
}

const { tbase, tceil } = getDefaultFormula();

/** The heat range that the user chose for a field's page. */
export const FieldHeatContext = createContext<FieldHeat>({
  state: { tbase, tceil },
  dispatch: () => {},
});
