const farthestAhead = 10;

/** Whether somebody could mean the year: what follows from it is worked out year by year. */
export const isCropYear = (year: unknown) =>
  Number.isInteger(year) &&
  Number(year) >= 1970 &&
  Number(year) <= new Date().getFullYear() + farthestAhead;
