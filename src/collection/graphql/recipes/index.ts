export { normalizeRecipeRate } from "./lib/normalizeRecipeRate";
export { normalizeRecipeUnit } from "./lib/normalizeRecipeUnit";
