/*
 * Holds the common selection of a crop; its id lets the normalized cache merge every answer into
 * one record that all lists share.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { FieldCropFragment as FieldCrop } from "@/collection/graphql/generated";

export const FieldCropFragment: TypedDocumentNode<FieldCrop> = gql`
  fragment FieldCrop on Crop {
    acreage
    cropYear
    geometry
    geometricCircumference
    id
    inventoryNodeId
    status
    commodity {
      ...Commodity
    }
    field {
      id
      name
      group {
        id
        name
      }
    }
  }
`;
