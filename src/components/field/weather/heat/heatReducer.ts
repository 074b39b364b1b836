import type { HeatRange } from "./formulaOptions";

export interface HeatAction {
  type: "setHeatRange";
  tbase?: number | null;
  tceil?: number | null;
}

/** A bound of zero is none. */
export const heatReducer = (state: HeatRange, { type, tbase, tceil }: HeatAction): HeatRange =>
  type === "setHeatRange" ? { tbase: tbase || undefined, tceil: tceil || undefined } : state;
