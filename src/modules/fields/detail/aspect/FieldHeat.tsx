/*
 * Holds the heat range in a reducer and hands it down by context, starting from the default
 * formula and switching to the crop's own values once the weather summary brings them.
 */
import { type ReactNode, useEffect, useMemo, useReducer } from "react";
import {
  FieldHeatContext,
  getDefaultFormula,
  heatReducer,
  useWeatherSummary,
} from "@/components/field/weather";
import { useCurrentCropYear } from "@/hooks/cropYear";

interface FieldHeatProps {
  children: ReactNode;
  fieldId: number;
}

const { tbase, tceil } = getDefaultFormula();

/** Keeps the heat range of a field's page. It starts with that of the year's crop. */
export const FieldHeat = ({ children, fieldId }: FieldHeatProps) => {
  const [state, dispatch] = useReducer(heatReducer, { tbase, tceil });
  const [year] = useCurrentCropYear();
  const { gddTbase, gddTceil } = useWeatherSummary(fieldId, year, "aspect").data;
  useEffect(() => {
    if (!gddTbase) return;
    // A crop without a ceiling gets the default one only if its base is the default too; with
    // another base the ceiling stays undefined.
    const usualCeiling = gddTbase === tbase ? tceil : undefined;
    dispatch({ type: "setHeatRange", tbase: gddTbase, tceil: gddTceil || usualCeiling });
  }, [gddTbase, gddTceil]);

  const value = useMemo(() => ({ dispatch, state }), [state]);
  return <FieldHeatContext value={value}>{children}</FieldHeatContext>;
};
