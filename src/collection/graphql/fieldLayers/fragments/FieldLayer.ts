/*
 * Lists what is read of a field layer, with its crop and field, for queries to share.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { FieldLayerFragment } from "@/collection/graphql/generated";

/**
 * `details` and `geometry` have no selection of their own, so each arrives whole as one value.
 */
export const FIELD_LAYER: TypedDocumentNode<FieldLayerFragment> = gql`
  fragment FieldLayer on FieldLayer {
    created
    crop {
      id
      cropYear
    }
    date
    details
    field {
      centroid
      geometry
      group {
        id
        name
      }
      isIrrigated
      id
      name
    }
    geometry
    id
    type
    updated
  }
`;
