import { camelCase, mapKeys, omit } from "lodash-es";
import { restClient } from "@/collection/graphql/clients";
import type { ProductRecipe, ProductRecipeIngredient } from "@/collection/graphql/generated";
import { notify } from "@/lib/channel";
import { isDeleted } from "../../deleteRecords";
import { GET_PRODUCT_RECIPES } from "../queries/getProductRecipes";
import type { RecipeInput, SavedRecipe } from "../RecipeInput";
import { convertRecipeToLegacy } from "./convertRecipeToLegacy";
import { deleteRecord, saveRecipeIngredient, storeRecord } from "./recipeRequests";

/** The mix is stored, but not all that belongs in it. Saving it once more means changing this recipe. */
export class IncompleteRecipeError extends Error {
  override name = "IncompleteRecipeError";

  constructor(readonly recipeId: number) {
    super("An error occurred persisting an ingredient");
  }
}

/** The ingredients that the cached mix has and the edited one has no longer. */
const findAbandoned = ({ id, ingredients }: RecipeInput) => {
  const stored = restClient.readQuery({ query: GET_PRODUCT_RECIPES })?.allIngredients ?? [];
  const kept = new Set(ingredients.map((ingredient) => ingredient.id));
  return stored.filter(
    (ingredient) => ingredient.productRecipeId === id && !kept.has(ingredient.id),
  );
};

/** Deletes what was taken out of a mix. Tells whether all of it went, and how to put it back. */
const removeAbandonedIngredients = async (recipe: RecipeInput) => {
  const abandoned = recipe.id ? findAbandoned(recipe) : [];
  const answers = await Promise.allSettled(
    abandoned.map(({ id }) => deleteRecord("product_recipe_components", id)),
  );
  const removed = abandoned.filter((_, index) => {
    const answer = answers[index];
    return answer.status === "fulfilled" && isDeleted(answer.value);
  });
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
