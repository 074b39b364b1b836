import type { HeatRange } from "./formulaOptions";

export interface HeatAction {
  type: "setHeatRange";
  tbase?: number | null;
  tceil?: number | null;
}

/** Takes over the chosen range. A bound of zero counts as none. */
export const heatReducer = (state: HeatRange, { type, tbase, tceil }: HeatAction): HeatRange =>
  type === "setHeatRange" ? { tbase: tbase || undefined, tceil: tceil || undefined } : state;
