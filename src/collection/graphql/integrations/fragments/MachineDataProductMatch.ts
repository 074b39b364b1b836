/*
 * Selection shared by the match list, the single match and the mutation; its id lets the cache
 * merge all three into one record.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { MachineDataProductMatchFragment } from "@/collection/graphql/generated";

export const MachineDataProductMatch: TypedDocumentNode<MachineDataProductMatchFragment> = gql`
  fragment MachineDataProductMatch on MachineDataProductMatch {
    id
    expectedProduct {
      ...DetailedProduct
    }
    matchedProduct {
      ...DetailedProduct
    }
    search
    unitType
  }
`;
