export { useProductRecipeMutations } from "./hooks/useProductRecipeMutations";
export { useProductRecipes } from "./hooks/useProductRecipes";
export type { JoinedIngredient, JoinedRecipe } from "./lib/joinRecipes";
export { normalizeRecipeRate, normalizeRecipeUnit } from "./lib/normalizeRecipe";
export { readRecipe } from "./lib/readRecipe";
export { GET_PRODUCT_RECIPES } from "./queries/getProductRecipes";
export type { IngredientInput, RecipeInput, SavedRecipe } from "./RecipeInput";
export { IngredientSchema } from "./schemas/IngredientSchema";
export { ProductRecipeFormSchema } from "./schemas/ProductRecipeFormSchema";
