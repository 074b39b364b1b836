import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetCommoditiesQuery,
  GetCommoditiesQueryVariables,
} from "@/collection/graphql/generated";

/** Every commodity, the farm's own and the standard ones. */
export const GET_COMMODITIES: TypedDocumentNode<GetCommoditiesQuery, GetCommoditiesQueryVariables> =
  gql`
  query getCommodities {
    commodities: getCommodities(all: true) {
      ...Commodity
    }
  }
`;
