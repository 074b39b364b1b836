/*
 * Deletes a stored mix by its id, through `deleteRecord`.
 */
import { deleteRecord } from "./storeRecord";

export const deleteRecipe = (id: number) => deleteRecord("product_recipes", id);
