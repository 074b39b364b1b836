/*
 * Sends the requests that store and delete mixes and their ingredients. Callers get the `Response`
 * itself and have to judge its status and body.
 */
import { sendChange } from "@/lib/ajax";
import { type Change, getCancelSignal } from "@/lib/saving";
import { convertKeysToLegacy } from "./convertRecipeToLegacy";

type Resource = "product_recipe_components" | "product_recipes";

const headers = { "Content-Type": "application/json" };

/** Changes a stored record, or adds a new one. */
export const storeRecord = (
  resource: Resource,
  record: Record<string, unknown>,
  change?: Change,
): Promise<Response> => {
  // Id 12 makes a PUT to the path ending in `/12`. A missing id turns into NaN, which isn't above
  // 0, so the record is added by POST, as is one with a negative id.
  const isStored = Number(record.id) > 0;
  return sendChange(`/v2.0/api/${resource}${isStored ? `/${record.id}` : ""}`, {
    body: JSON.stringify(record),
    headers: { ...headers, ...change?.headers },
    method: isStored ? "PUT" : "POST",
    signal: change?.signal,
  });
};

export const deleteRecord = (resource: Resource, id: number): Promise<Response> =>
  sendChange(`/v2.0/api/${resource}/${id}`, {
    headers,
    method: "DELETE",
    signal: getCancelSignal(),
  });

export const saveRecipeIngredient = (ingredient: object) =>
  storeRecord("product_recipe_components", convertKeysToLegacy(ingredient));

export const deleteRecipe = (id: number) => deleteRecord("product_recipes", id);
