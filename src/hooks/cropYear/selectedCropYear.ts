import { makeVar } from "@apollo/client";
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

/** The year that every screen shows, once one of them has asked for it. */
export const selectedCropYear = makeVar<number | undefined>(undefined);

/** The selected year for code outside components, which is not told of changes. */
export const readCurrentCropYear = (): number | undefined => selectedCropYear();
