import { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import { restClient } from "@/collection/graphql/clients";
import { useProductsById } from "@/collection/graphql/products";
import { useUnits } from "@/collection/graphql/units";
import { joinRecipes } from "../lib/joinRecipes";
import { GET_PRODUCT_RECIPES } from "../queries/getProductRecipes";

/** The farm's mixes by name, each with its ingredients and their products. */
export const useProductRecipes = () => {
  const { loading: areUnitsLoading } = useUnits();
  const { data, error, loading, refetch } = useQuery(GET_PRODUCT_RECIPES, {
    client: restClient,
    skip: areUnitsLoading,
  });
  const productIds = data?.allIngredients.map(({ productId }) => productId) ?? [];
  const ingredients = useProductsById(productIds);
  const { products } = ingredients;
  const recipes = useMemo(() => (data ? joinRecipes(data, products) : []), [data, products]);
  return {
    // Without their products the ingredients have no names.
    hasFailed: (!data && Boolean(error)) || ingredients.hasFailed,
    loading: areUnitsLoading || loading || ingredients.loading,
    recipes,
    refetch: () => (ingredients.hasFailed ? ingredients.refetch() : refetch()),
  };
};
