import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetLatestSatelliteImagesQuery,
  GetLatestSatelliteImagesQueryVariables,
} from "@/collection/graphql/generated";
import { FIELD_LAYER } from "../fragments/FieldLayer";

export const getLatestSatelliteImages: TypedDocumentNode<
  GetLatestSatelliteImagesQuery,
  GetLatestSatelliteImagesQueryVariables
> = gql`
  query GetLatestSatelliteImages($fields: [Int], $imageCount: Int) {
    layers: getLatestSatelliteImages(fields: $fields, imageCount: $imageCount)
      @requiresPermission(feature: "imagery", actions: ["read"]) {
      ...FieldLayer
    }
  }
  ${FIELD_LAYER}
`;
