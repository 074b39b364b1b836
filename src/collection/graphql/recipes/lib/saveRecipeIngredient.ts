/*
 * Stores one ingredient, its keys turned into snake case first.
 */
import { convertKeysToLegacy } from "./convertKeysToLegacy";
import { storeRecord } from "./storeRecord";

export const saveRecipeIngredient = (ingredient: object) =>
  storeRecord("product_recipe_components", convertKeysToLegacy(ingredient));
