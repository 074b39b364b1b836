/** The kinds of implements, by the ids that the server gives them. */
export const PLANTER = 1;
export const HARVESTER = 2;
export const SPRAYER = 3;
export const FERTILIZER = 4;
export const WAGON = 6;
export const TILLER = 7;
export const OTHER = 8;

/** The pictures of tractors. Those of implements are grouped by their kind. */
export const TRACTOR = "tractor";

export type IconGroup = typeof TRACTOR | number;
export type MachineKind = "implement" | "tractor";
