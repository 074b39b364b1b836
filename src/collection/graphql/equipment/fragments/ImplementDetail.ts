import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ImplementDetailFragment } from "@/collection/graphql/generated";

export const ImplementDetail: TypedDocumentNode<ImplementDetailFragment> = gql`
  fragment ImplementDetail on Implement {
    id
    equipmentType @client {
      name
    }
    icon
    implementType {
      id
      activityTypes
      name
    }
    isRented
    manufactureYear
    name
    notes
  }
`;
