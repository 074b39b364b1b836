import { camelCase, mapKeys } from "lodash-es";
import type { ProductRecipe, ProductRecipeIngredient } from "@/collection/graphql/generated";
import { notify } from "@/lib/channel";
import type { RecipeInput, SavedRecipe } from "../RecipeInput";
import { convertRecipeToLegacy } from "./convertRecipeToLegacy";
import { IncompleteRecipeError } from "./IncompleteRecipeError";
import { removeAbandonedIngredients } from "./removeAbandonedIngredients";
import { saveRecipeIngredient } from "./saveRecipeIngredient";
import { storeRecord } from "./storeRecord";

const readRecord = async <Stored>(answer: Response): Promise<Stored> =>
  Object(mapKeys(await answer.json(), (_, key) => camelCase(key)));

const storeRecipe = async (recipe: object): Promise<ProductRecipe> => {
  const answer = await storeRecord("product_recipes", recipe);
  if (!answer.ok) throw new Error("Unable to save product recipe");
  return readRecord(answer);
};

const storeIngredients = async (ingredients: object[], recipeId: number) => {
  const answers = await Promise.allSettled(ingredients.map(saveRecipeIngredient));
  return Promise.all(
    answers.map((answer) => {
      if (answer.status === "rejected" || !answer.value.ok) {
        throw new IncompleteRecipeError(recipeId);
      }
      return readRecord<ProductRecipeIngredient>(answer.value);
    }),
  );
};

/**
 * Stores a mix: first what was taken out of it, then the mix, then its ingredients, which need its id.
 * When the mix itself is refused, what was taken out is put back.
 */
export const saveRecipe = async (recipe: RecipeInput): Promise<SavedRecipe> => {
  const { ingredients, ...values } = convertRecipeToLegacy(recipe);
  const removal = await removeAbandonedIngredients(recipe);
  const saved = await storeRecipe({ ...values, ingredients }).catch(async (error) => {
    await removal.restore();
    throw error;
  });
  const owner = { enterpriseId: recipe.enterpriseId, productRecipeId: saved.id };
  const savedIngredients = await storeIngredients(
    ingredients.map((ingredient) => ({ ...ingredient, ...owner })),
    saved.id,
  );
  if (!removal.areAllRemoved) {
    notify("Not every input could be removed from the mix. Please try again.");
  }
  return { ...saved, ingredients: savedIngredients };
};
