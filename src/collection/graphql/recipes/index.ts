export { useProductRecipeMutations } from "./hooks/useProductRecipeMutations";
export { useProductRecipes } from "./hooks/useProductRecipes";
export type { JoinedRecipe } from "./lib/joinRecipes";
export { normalizeRecipeRate, normalizeRecipeUnit } from "./lib/normalizeRecipe";
export { readRecipe } from "./lib/readRecipe";
export type { RecipeInput, SavedRecipe } from "./RecipeInput";
export { IngredientSchema } from "./schemas/IngredientSchema";
export { ProductRecipeFormSchema } from "./schemas/ProductRecipeFormSchema";
