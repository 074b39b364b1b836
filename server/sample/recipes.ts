/*
 * Plants the farm's tank mixes as recipes with their ingredients. The products must be there
 * already, as ingredients point to them by id.
 */
import { productTypes } from "../domains/products/productRecords.ts";
import type { Sample } from "./sample.ts";
import { createLookup } from "./work/createLookup.ts";

/**
 * Amount and units are stored just as they stand here, so "qt" and "QUART" both reach the records,
 * and readers of recipes meet both spellings.
 */
type Ingredient = readonly [product: string, amount: number, amountUnit: string, rateUnit: string];

/** The oldest mix still has its units as they were written then. */
const mixes: Record<string, Ingredient[]> = {
  "Corn post": [
    ["Mesotrione 4SC", 3, "FLUID_OUNCE", "PER_ACRE"],
    ["Glyphosate 5.4", 22, "FLUID_OUNCE", "PER_ACRE"],
    ["Crop Oil Concentrate", 1, "PINT", "PER_ACRE"],
  ],
  "Bean post": [
    ["Glufosinate 280", 32, "FLUID_OUNCE", "PER_ACRE"],
    ["Clethodim 2EC", 8, "FLUID_OUNCE", "PER_ACRE"],
    ["Ammonium Sulfate Liquid", 2, "QUART", "PER_ACRE"],
  ],
  "burndown, old sprayer": [
    ["Glyphosate 5.4", 1, "qt", "per-acre"],
    ["2,4-D LV6", 10, "fl oz", "per-acre"],
    ["Spray Marker Foam", 1, "gal", "total"],
  ],
};

export const plantRecipes = ({ records }: Sample) => {
  const findProduct = createLookup(records, productTypes);
  const enterpriseId = records.farm;
  for (const [name, ingredients] of Object.entries(mixes)) {
    // The recipe comes before its ingredients because they carry its id.
    const { id } = records.create("ProductRecipe", { enterpriseId, name });
    for (const [product, amount, amountUnit, rateUnit] of ingredients) {
      records.create("ProductRecipeIngredient", {
        amount,
        amountUnit,
        enterpriseId,
        productId: findProduct(product),
        productRecipeId: id,
        rateUnit,
      });
    }
  }
};
