export { isValidYear } from "./isValidYear";
export { readCurrentCropYear } from "./selectedCropYear";
export { getCurrentCropYear } from "./storedCropYear";
export { useCurrentCropYear } from "./useCurrentCropYear";
