/*
 * Saves a mix and returns it with camelCase keys, as the server stored it. The mix goes out in one
 * request with its ingredients inside. If the answer has ingredients too, the work is done;
 * otherwise `completeRecipe` stores them one by one and then deletes those dropped from the mix,
 * which it finds in the cached list.
 */
import { camelCase, mapKeys } from "lodash-es";
import { restClient } from "@/collection/graphql/clients";
import type { ProductRecipe, ProductRecipeIngredient } from "@/collection/graphql/generated";
import { FailedRequestError, isDeclined } from "@/lib/ajax";
import type { Change } from "@/lib/saving";
import { isDeleted } from "../../deleteRecords";
import { GET_PRODUCT_RECIPES } from "../queries/getProductRecipes";
import type { RecipeInput, SavedRecipe } from "../RecipeInput";
import { convertRecipeToLegacy } from "./convertRecipeToLegacy";
import { deleteRecipe, deleteRecord, saveRecipeIngredient, storeRecord } from "./recipeRequests";

/**
 * Renames the outermost keys only, `product_id` to `productId`, so nested ingredients need a call
 * of their own. A missing record becomes an empty object.
 */
const readKeys = <Stored>(record: unknown): Stored =>
  Object(mapKeys(Object(record), (_, key) => camelCase(key)));

const readRecord = async <Stored>(answer: Response, failure: string): Promise<Stored> => {
  if (!answer.ok) throw new FailedRequestError(answer.status, failure, await answer.text());
  const record: unknown = await answer.json();
  // An answer with a good status can still decline the change in its body. It is thrown as a 422,
  // so callers see one kind of failure.
  if (isDeclined(record)) throw new FailedRequestError(422, failure, JSON.stringify(record));
  return readKeys(record);
};

const storeIngredients = (ingredients: readonly object[], owner: object) =>
  Promise.all(
    ingredients.map(async (ingredient) => {
      // The ingredient's keys are in snake case and the owner's are not. Both `product_recipe_id`
      // and `productRecipeId` end up as one key on sending, and the owner's value wins because it
      // comes last.
      const answer = await saveRecipeIngredient({ ...ingredient, ...owner });
      const failure = "An error occurred persisting an ingredient";
      return readRecord<ProductRecipeIngredient>(answer, failure);
    }),
  );

/** Deletes what the mix has held so far and holds no longer. */
const removeOthers = async (recipeId: number, kept: readonly { id: number }[]) => {
  const known = restClient.readQuery({ query: GET_PRODUCT_RECIPES })?.allIngredients ?? [];
  const abandoned = known.filter(
    ({ id, productRecipeId }) => productRecipeId === recipeId && !kept.some((one) => one.id === id),
  );
  const deletions = abandoned.map(async ({ id }) =>
    isDeleted(await deleteRecord("product_recipe_components", id)),
  );
  if ((await Promise.all(deletions)).includes(false))
    throw new Error("Not every input could be removed from the mix");
};

/**
 * Some servers store a mix alone, and its ingredients one by one. A new mix that misses one would look
 * whole, so it is taken back.
 */
const completeRecipe = async (
  saved: ProductRecipe,
  { enterpriseId, id }: RecipeInput,
  ingredients: readonly object[],
): Promise<SavedRecipe> => {
  try {
    const owner = { enterpriseId, productRecipeId: saved.id };
    const stored = await storeIngredients(ingredients, owner);
    // Comes after the storing, which supplies the ids to keep. If that fails, nothing has been
    // deleted yet.
    await removeOthers(saved.id, stored);
    return { ...saved, ingredients: stored };
  } catch (error) {
    // `id` is what the caller passed in, so only a mix that this call has created is deleted.
    if (!id) await deleteRecipe(saved.id);
    throw error;
  }
};

/** Stores a mix with all that is in it. */
export const saveRecipe = async (recipe: RecipeInput, change?: Change): Promise<SavedRecipe> => {
  const { ingredients, ...values } = convertRecipeToLegacy(recipe);
  const answer = await storeRecord("product_recipes", { ...values, ingredients }, change);
  const saved = await readRecord<ProductRecipe & { ingredients?: unknown[] }>(
    answer,
    "Unable to save product recipe",
  );
  return saved.ingredients
    ? { ...saved, ingredients: saved.ingredients.map(readKeys<ProductRecipeIngredient>) }
    : completeRecipe(saved, recipe, ingredients);
};
