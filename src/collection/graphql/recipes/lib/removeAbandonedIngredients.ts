import { omit } from "lodash-es";
import { restClient } from "@/collection/graphql/clients";
import { GET_PRODUCT_RECIPES } from "../queries/getProductRecipes";
import type { RecipeInput } from "../RecipeInput";
import { saveRecipeIngredient } from "./saveRecipeIngredient";
import { deleteRecord } from "./storeRecord";

/** What the cache holds of the stored mix and the edited one doesn't. */
const findAbandoned = ({ id, ingredients }: RecipeInput) => {
  const stored = restClient.readQuery({ query: GET_PRODUCT_RECIPES })?.allIngredients ?? [];
  const kept = new Set(ingredients.map((ingredient) => ingredient.id));
  return stored.filter(
    (ingredient) => ingredient.productRecipeId === id && !kept.has(ingredient.id),
  );
};

const isGone = (answer: PromiseSettledResult<Response>) =>
  answer.status === "fulfilled" && (answer.value.ok || answer.value.status === 404);

/** Deletes what was taken out of a mix. Tells whether all of it went, and how to put it back. */
export const removeAbandonedIngredients = async (recipe: RecipeInput) => {
  const abandoned = recipe.id ? findAbandoned(recipe) : [];
  const answers = await Promise.allSettled(
    abandoned.map(({ id }) => deleteRecord("product_recipe_components", id)),
  );
  const removed = abandoned.filter((_, index) => isGone(answers[index]));
  return {
    areAllRemoved: removed.length === abandoned.length,
    restore: () =>
      Promise.allSettled(
        removed.map((ingredient) =>
          saveRecipeIngredient(omit(ingredient, "__typename", "created", "id", "updated")),
        ),
      ),
  };
};
