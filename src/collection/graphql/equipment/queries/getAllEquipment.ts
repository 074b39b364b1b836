/*
 * Loads implements and tractors in one query under two aliases. The cache still files them as
 * `getImplements` and `getTractors`, the names that creations append to.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetAllEquipmentQuery,
  GetAllEquipmentQueryVariables,
} from "@/collection/graphql/generated";

export const getAllEquipment: TypedDocumentNode<
  GetAllEquipmentQuery,
  GetAllEquipmentQueryVariables
> = gql`
  query getAllEquipment {
    allImplements: getImplements @requiresPermission(feature: "equipment", actions: ["read"]) {
      ...ImplementDetail
    }
    allTractors: getTractors @requiresPermission(feature: "equipment", actions: ["read"]) {
      ...TractorDetail
    }
  }
`;
