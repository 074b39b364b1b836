/*
 * Stores product mixes and their ingredients, and serves both over REST. A mix can be sent with
 * its ingredients: the POST and PUT routes are wrapped so that the mix is stored first and its
 * list is then matched against the stored ingredients, in one transaction. The record rules check
 * and complete each record's values, and removing a mix takes its ingredients along.
 */
import mapValues from "lodash-es/mapValues.js";
import type { Domain, RestResolver } from "../domain.ts";
import { isDerived, isId, isNumber, isText, readValues } from "../readValues.ts";
import { demandPresent, demandValid, invalid } from "../refusal.ts";
import { collection } from "../rest.ts";
import type { RecordRules, Visit } from "../visit.ts";
import { isMeasuredIn } from "./products/amounts.ts";
import { findProduct, measureProduct } from "./products/productRecords.ts";
import { noteProductUse } from "./products/productUses.ts";
import { unitsOfMeasure } from "./units.ts";

/**
 * Both spellings pass, and the one that was sent is stored unchanged.
 */
const rates = ["PER_ACRE", "TOTAL", "per-acre", "total"];

const ProductRecipe: RecordRules = {
  save: ({ name }, { records }) => {
    if (!String(name ?? "").trim()) throw invalid({ name: "required" });
    // The outer blanks go, so " Spring mix " is stored as "Spring mix", and a name of blanks alone
    // has been refused above.
    return { enterpriseId: records.farm, name: String(name).trim() };
  },
  removed: ({ id }, visit) => {
    // The ingredients point to their mix by id, so they would be left pointing to nothing if they
    // stayed.
    for (const one of visit.records.related("ProductRecipeIngredient", "productRecipeId", id)) {
      visit.remove("ProductRecipeIngredient", one.id);
    }
  },
};

const ProductRecipeIngredient: RecordRules = {
  save: (sent, { records }, before) => {
    // What was sent wins over what was stored, so a change that names only the amount is still
    // checked as a whole ingredient.
    const { amount, amountUnit, productId, productRecipeId, rateUnit } = { ...before, ...sent };
    const product = findProduct(records, productId);
    const unit = unitsOfMeasure.find(
      ({ abbr, data }) => abbr === amountUnit || data === amountUnit,
    );
    // An amount of 0 passes, while -1 or the text "5" does not. An unknown product leaves the unit
    // unjudged here, since its absence is reported as product_id below.
    demandValid({
      amount: typeof amount === "number" && amount >= 0,
      amount_unit: !product || isMeasuredIn(measureProduct(product, records), unit?.data),
      rate_unit: rates.includes(String(rateUnit)),
    });
    demandPresent({
      product_id: product !== undefined,
      product_recipe_id: records.get("ProductRecipe", productRecipeId) !== undefined,
    });
    // The use is noted for the current calendar year, and only after both checks.
    if (product) noteProductUse(records, [product.id], new Date().getFullYear());
    return {
      amount,
      amountUnit,
      enterpriseId: records.farm,
      productId,
      productRecipeId,
      rateUnit,
    };
  },
};

const ingredientType = "ProductRecipeIngredient";

const ingredientValues = {
  amount: isNumber,
  amountUnit: isText,
  product: isDerived,
  productId: isId,
  productRecipeId: isId,
  rateUnit: isText,
  typename: isDerived,
};

/** Makes the sent ingredients those of the mix: what is missing among them was taken out. */
const storeIngredients = (recipeId: number, sent: readonly unknown[], visit: Visit) => {
  const before = visit.records.related(ingredientType, "productRecipeId", recipeId);
  const stored = sent.map((one) => {
    // The id of the mix comes last, so it overrides any other mix that the ingredient names.
    const values = { ...readValues(one, ingredientValues), productRecipeId: recipeId };
    // The id is sought only among this mix's own ingredients, so one that belongs to another mix
    // leads to a new ingredient here.
    const known = before.find(({ id }) => id === Object(one).id);
    return known
      ? visit.change(ingredientType, known.id, values)
      : visit.create(ingredientType, values);
  });
  // With 1, 2 and 3 stored and 1, 3 and a new one sent, 2 is removed. An empty list removes them
  // all.
  for (const { id } of before) {
    if (!stored.some((one) => one.id === id)) visit.remove(ingredientType, id);
  }
  return stored;
};

/** A mix comes with its ingredients, and is stored with all of them or not at all. */
const withIngredients =
  (store: RestResolver): RestResolver =>
  (visit, call) =>
    visit.transaction(() => {
      // The mix has to be stored first, because a new one has no id until then and its ingredients
      // are checked against it.
      const recipe = Object(store(visit, call));
      const { ingredients } = Object(call.body);
      // Without a list the stored ingredients stay as they are, unlike with an empty one.
      if (!Array.isArray(ingredients)) return recipe;
      return { ...recipe, ingredients: storeIngredients(recipe.id, ingredients, visit) };
    });

/** Whoever logs work chooses from the mixes. */
const rights = { read: "activities", write: "inputs", delete: "inputs" } as const;

const routes = collection("/api/product_recipes", {
  type: "ProductRecipe",
  rights,
  values: { ingredients: Array.isArray, name: isText },
});

/** Products that are applied together. Older records name their units as they were named then. */
export const recipes: Domain = {
  records: { ProductRecipe, ProductRecipeIngredient },
  rest: {
    ...mapValues(routes, (route, name) =>
      /^(POST|PUT)/.test(name) ? withIngredients(route) : route,
    ),
    ...collection("/api/product_recipe_components", {
      type: ingredientType,
      rights,
      values: ingredientValues,
    }),
  },
};
