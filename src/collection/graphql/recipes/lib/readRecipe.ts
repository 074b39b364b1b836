import { readCurrent } from "../../readCurrent";
import { GET_PRODUCT_RECIPES } from "../queries/getProductRecipes";
import type { SavedRecipe } from "../RecipeInput";

/** The mix as the server holds it now, with all that is in it. */
export const readRecipe = async (id: number): Promise<SavedRecipe | undefined> => {
  const { allIngredients, recipes } = await readCurrent(GET_PRODUCT_RECIPES, {});
  const recipe = recipes.find((one) => one.id === id);
  const ingredients = allIngredients.filter(({ productRecipeId }) => productRecipeId === id);
  return recipe && { ...recipe, ingredients };
};
