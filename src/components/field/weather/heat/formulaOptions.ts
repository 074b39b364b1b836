/** Degrees Fahrenheit between which a crop grows; without a ceiling, all above the base. */
export interface HeatRange {
  tbase?: number;
  tceil?: number;
}

export interface HeatFormula extends HeatRange {
  id: number;
  tbase: number;
  label: string;
}

const defaultFormula: HeatFormula = { id: 3, tbase: 50, tceil: 86, label: "GDD 50/86" };

/** The usual ways to count growing degree days. */
export const formulaOptions: readonly HeatFormula[] = [
  { id: 1, tbase: 60, label: "GDD 60" },
  { id: 2, tbase: 55, label: "GDD 55" },
  defaultFormula,
  { id: 4, tbase: 45, label: "GDD 45" },
  { id: 5, tbase: 44, label: "GDD 44" },
  { id: 6, tbase: 41, label: "GDD 41" },
  { id: 7, tbase: 40, label: "GDD 40" },
  { id: 8, tbase: 35, label: "GDD 35" },
  { id: 9, tbase: 32, label: "GDD 32" },
];

export const getDefaultFormula = (): HeatFormula => defaultFormula;
