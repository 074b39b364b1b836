import { useReactiveVar } from "@apollo/client/react";
import { isValidYear } from "./isValidYear";
import { getCurrentCropYear, selectedCropYear, storeCropYear } from "./selectedCropYear";

const setCropYear = (year: number | string): void => {
  if (!isValidYear(year)) return;
  storeCropYear(year);
  selectedCropYear(Number(year));
};

/** The crop year of the whole page and its setter, which ignores years that can't be chosen. */
export const useCurrentCropYear = () => {
  // Set before the first reader subscribes, so that nobody draws without a year.
  if (selectedCropYear() === undefined) selectedCropYear(getCurrentCropYear());
  const cropYear = useReactiveVar(selectedCropYear) ?? getCurrentCropYear();
  return [cropYear, setCropYear] as const;
};
