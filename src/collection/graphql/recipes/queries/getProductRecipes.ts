import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetProductRecipesQuery,
  GetProductRecipesQueryVariables,
} from "@/collection/graphql/generated";

/** The farm's mixes, and beside them what is in all of them. */
export const GET_PRODUCT_RECIPES: TypedDocumentNode<
  GetProductRecipesQuery,
  GetProductRecipesQueryVariables
> = gql`
  query getProductRecipes {
    allIngredients: getProductRecipeIngredients
      @rest(type: "ProductRecipeIngredient", path: "/api/product_recipe_components") {
      amount
      amountUnit
      created
      enterpriseId
      id
      productId
      productRecipeId
      rateUnit
      updated
    }
    recipes: getProductRecipes @rest(type: "ProductRecipe", path: "/api/product_recipes") {
      created
      enterpriseId
      id
      name
      updated
    }
  }
`;
