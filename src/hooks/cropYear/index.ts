export { isValidYear } from "./isValidYear";
export { getCurrentCropYear, readCurrentCropYear } from "./selectedCropYear";
export { useCurrentCropYear } from "./useCurrentCropYear";
