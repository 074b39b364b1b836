import type { ProductRecipe, ProductRecipeIngredient } from "@/collection/graphql/generated";

/** What a mix holds while it is edited: a new one lacks ids, and so do its new ingredients. */
type IngredientInput = Partial<ProductRecipeIngredient>;

export interface RecipeInput extends Partial<ProductRecipe> {
  ingredients: IngredientInput[];
}

/** A mix as the server has stored it. */
export interface SavedRecipe extends ProductRecipe {
  ingredients: ProductRecipeIngredient[];
}
