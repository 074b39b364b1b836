import { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import { marketingClient, restClient } from "@/collection/graphql/clients";
import { useProductsById } from "@/collection/graphql/products";
import { getAllUnits } from "@/collection/graphql/units";
import { joinRecipes } from "../lib/joinRecipes";
import { GET_PRODUCT_RECIPES } from "../queries/getProductRecipes";

/** The farm's mixes by name, each with its ingredients and their products. */
export const useProductRecipes = () => {
  const units = useQuery(getAllUnits, { client: marketingClient });
  const { data, loading, refetch } = useQuery(GET_PRODUCT_RECIPES, {
    client: restClient,
    skip: units.loading,
  });
  const productIds = data?.allIngredients.map(({ productId }) => productId) ?? [];
  const { loading: areProductsLoading, products } = useProductsById(productIds);
  const recipes = useMemo(() => (data ? joinRecipes(data, products) : []), [data, products]);
  return { loading: units.loading || loading || areProductsLoading, recipes, refetch };
};
