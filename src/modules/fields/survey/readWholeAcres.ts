/** A farm is counted in whole acres, though many a farmer knows the tenths. */
export const readWholeAcres = (typed = "") => Math.round(Number(typed)) || undefined;
