import type { Domain, RecordRules } from "../domain.ts";
import { invalid } from "../refusal.ts";
import { collection } from "../rest.ts";
import { findProduct } from "./products/productRecords.ts";
import { noteProductUse } from "./products/productUses.ts";

const rates = ["PER_ACRE", "TOTAL", "per-acre", "total"];

/** Its ingredients come with it in the request, but are stored one by one. */
const ProductRecipe: RecordRules = {
  save: ({ name }, { records }) => {
    if (!String(name ?? "").trim()) throw invalid({ name: "required" });
    return { enterpriseId: records.farm, name: String(name).trim() };
  },
  removed: ({ id }, visit) => {
    for (const one of visit.records.related("ProductRecipeIngredient", "productRecipeId", id)) {
      visit.remove("ProductRecipeIngredient", one.id);
    }
  },
};

const ProductRecipeIngredient: RecordRules = {
  save: (sent, { records }, before) => {
    const { amount, amountUnit, productId, productRecipeId, rateUnit } = { ...before, ...sent };
    const product = findProduct(records, productId);
    const rules: Record<string, boolean> = {
      amount: typeof amount === "number" && amount >= 0,
      amount_unit: typeof amountUnit === "string" && amountUnit !== "",
      product_id: product !== undefined,
      product_recipe_id: records.get("ProductRecipe", productRecipeId) !== undefined,
      rate_unit: rates.includes(String(rateUnit)),
    };
    const wrong = Object.keys(rules).filter((name) => !rules[name]);
    if (wrong.length) throw invalid(Object.fromEntries(wrong.map((name) => [name, "invalid"])));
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

const rights = { read: "inputs", write: "inputs" } as const;

/** Products that are applied together. Older records name their units as they were named then. */
export const recipes: Domain = {
  records: { ProductRecipe, ProductRecipeIngredient },
  rest: {
    ...collection("/api/product_recipes", "ProductRecipe", rights),
    ...collection("/api/product_recipe_components", "ProductRecipeIngredient", rights),
  },
};
