/*
 * Joins the flat list of ingredients to their mixes in memory, by lookups on product id and mix
 * id.
 */
import { groupBy, keyBy, sortBy } from "lodash-es";
import type {
  DetailedProductFragment,
  GetProductRecipesQuery,
} from "@/collection/graphql/generated";

/** Gives each mix what is in it, told in words too. An ingredient's product may still be unknown. */
export const joinRecipes = (
  { allIngredients, recipes }: GetProductRecipesQuery,
  products: readonly DetailedProductFragment[],
) => {
  const productById = keyBy(products, "id");
  const byRecipe = groupBy(
    allIngredients.map((ingredient) => ({
      ...ingredient,
      product: productById[ingredient.productId] ?? null,
    })),
    "productRecipeId",
  );
  const joined = recipes.map((recipe) => {
    // A mix with nothing in it has no group, so it gets an empty list and an empty description.
    const ingredients = byRecipe[recipe.id] ?? [];
    const description = ingredients.map(({ product }) => product?.name ?? "").join(", ");
    return { ...recipe, description, ingredients };
  });
  // In lower case "burndown" sorts between "Bean post" and "Corn post"; otherwise capitals would
  // come first.
  return sortBy(joined, ({ name }) => name.toLowerCase());
};

export type JoinedRecipe = ReturnType<typeof joinRecipes>[number];
