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
  const { loading: areProductsLoading, products } = useProductsById(productIds);
  const recipes = useMemo(() => (data ? joinRecipes(data, products) : []), [data, products]);
  return {
    hasFailed: !data && Boolean(error),
    loading: areUnitsLoading || loading || areProductsLoading,
    recipes,
    refetch,
  };
};
