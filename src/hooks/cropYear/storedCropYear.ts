import { tabStorage } from "@/lib/tabStorage";
import { isValidYear } from "./isValidYear";

const storageKey = "currentCropYear";

export const storeCropYear = (year: number | string): void => {
  tabStorage.write(storageKey, String(year));
};

/** The crop year kept for this tab; without a valid one the calendar year, which is then kept. */
export const getCurrentCropYear = (): number => {
  const stored = tabStorage.read(storageKey);
  if (isValidYear(stored)) return Number(stored);
  const thisYear = new Date().getFullYear();
  storeCropYear(thisYear);
  return thisYear;
};
