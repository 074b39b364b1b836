import { mapKeys, omit, snakeCase } from "lodash-es";
import type { RecipeInput } from "../RecipeInput";
import { ProductRecipeFormSchema } from "../schemas/ProductRecipeFormSchema";

/** Names a record's keys as the recipe resources do. */
export const convertKeysToLegacy = (record: object) => mapKeys(record, (_, key) => snakeCase(key));

/** A mix as the server takes it. Its ingredients keep whatever the form has put into them. */
export const convertRecipeToLegacy = (recipe: RecipeInput) => {
  const known = ProductRecipeFormSchema.cast(recipe, { assert: false, stripUnknown: true });
  return {
    ...convertKeysToLegacy(known),
    ingredients: recipe.ingredients.map((ingredient) =>
      convertKeysToLegacy(omit(ingredient, "created", "updated")),
    ),
  };
};
