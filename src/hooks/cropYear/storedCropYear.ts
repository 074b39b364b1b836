import { isValidYear } from "./isValidYear";

const storageKey = "currentCropYear";

export const storeCropYear = (year: number | string): void =>
  sessionStorage.setItem(storageKey, String(year));

/** The crop year kept for this tab; without a valid one the calendar year, which is then kept. */
export const getCurrentCropYear = (): number => {
  const stored = sessionStorage.getItem(storageKey);
  if (isValidYear(stored)) return Number(stored);
  const thisYear = new Date().getFullYear();
  storeCropYear(thisYear);
  return thisYear;
};
