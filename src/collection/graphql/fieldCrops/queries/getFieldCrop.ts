/*
 * Reads one crop by id for its form, with more of its field than the FieldCrop fragment selects by
 * itself.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { GetFieldCropQuery, GetFieldCropQueryVariables } from "@/collection/graphql/generated";

export const getFieldCrop: TypedDocumentNode<GetFieldCropQuery, GetFieldCropQueryVariables> = gql`
  query getFieldCrop($cropId: Int!) {
    fieldCrop: getFieldCrop(cropId: $cropId) {
      ...FieldCrop
      field {
        ...BasicField
      }
    }
  }
`;
