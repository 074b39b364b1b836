import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetProductActivitiesQuery,
  GetProductActivitiesQueryVariables,
} from "@/collection/graphql/generated";

/** The work that took the products in a crop year. The year's list does without it: there is much. */
export const getProductActivities: TypedDocumentNode<
  GetProductActivitiesQuery,
  GetProductActivitiesQueryVariables
> = gql`
  query getProductActivities($products: [Int!], $year: Int!) {
    purchaseSummaries: getProductPurchaseSummary(products: $products, year: $year)
      @requiresPermission(feature: "inputs", actions: ["read"]) {
      activityInputs {
        id
        activity {
          id
        }
      }
    }
  }
`;
