/*
 * Selects the values of a field that its lists and drawings need; `BasicFieldFragment` gives
 * TypeScript the same shape for createField's answer.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { BasicFieldFragment } from "@/collection/graphql/generated";

export const BASIC_FIELD: TypedDocumentNode<BasicFieldFragment> = gql`
  fragment BasicField on Field {
    acreage
    centroid
    eligibleCarbonClients
    geometry
    geometricCircumference
    group {
      id
      name
    }
    id
    isIrrigated
    name
    provider
    source
  }
`;
