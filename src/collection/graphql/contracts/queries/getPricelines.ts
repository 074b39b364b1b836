import { gql, type TypedDocumentNode } from "@apollo/client";
import type { GetPricelineQuery, GetPricelineQueryVariables } from "@/collection/graphql/generated";
import { Priceline } from "../fragments/Priceline";

/** The pricing and delivery lines of a contract. */
export const getPricelines: TypedDocumentNode<GetPricelineQuery, GetPricelineQueryVariables> = gql`
  query getPriceline($id: Int!) {
    getPricelines(contractId: $id) {
      ...Priceline
    }
  }
  ${Priceline}
`;
