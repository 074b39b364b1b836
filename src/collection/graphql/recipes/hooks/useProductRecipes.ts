/*
 * Loads the farm's mixes in steps that feed each other: the units, then the recipe query, which is
 * skipped until the units are there, then the products that the ingredients name. `joinRecipes`
 * puts the results together.
 */
import { useMemo } from "react";
import { restClient } from "@/collection/graphql/clients";
import { useProductsById } from "@/collection/graphql/products";
import { useUnits } from "@/collection/graphql/units";
import { useReading } from "../../useReading";
import { joinRecipes } from "../lib/joinRecipes";
import { GET_PRODUCT_RECIPES } from "../queries/getProductRecipes";

/** The farm's mixes by name, each with its ingredients and their products. */
export const useProductRecipes = () => {
  const { loading: areUnitsLoading } = useUnits();
  const { data, ...listed } = useReading(GET_PRODUCT_RECIPES, {
    client: restClient,
    fetchPolicy: "cache-first",
    skip: areUnitsLoading,
  });
  const productIds = data?.allIngredients.map(({ productId }) => productId) ?? [];
  const { products, ...ingredients } = useProductsById(productIds);
  const recipes = useMemo(() => (data ? joinRecipes(data, products) : []), [data, products]);
  // Without their products the ingredients have no names.
  const hasFailed = listed.hasFailed || ingredients.hasFailed;
  const loading = areUnitsLoading || listed.isLoading || ingredients.isLoading;
  // A retry goes to the reading that failed; when both did, the products are read first.
  const { readAgain } = ingredients.hasFailed ? ingredients : listed;
  // `data` stays undefined until all is loaded without failure, whereas `recipes` is an array at
  // any time.
  return {
    data: loading || hasFailed ? undefined : recipes,
    hasFailed,
    loading,
    readAgain,
    recipes,
    refetch: readAgain,
  };
};
