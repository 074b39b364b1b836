import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetContractUnderlyingsQuery,
  GetContractUnderlyingsQueryVariables,
} from "@/collection/graphql/generated";

/** The futures months that the lines of a contract may name. */
export const getContractUnderlyings: TypedDocumentNode<
  GetContractUnderlyingsQuery,
  GetContractUnderlyingsQueryVariables
> = gql`
  query getContractUnderlyings($id: Int!) {
    underlyings: getContractUnderlyings(id: $id) {
      symbols
    }
  }
`;
