import { type DocumentNode, gql, type TypedDocumentNode } from "@apollo/client";
import type {
  LatestPicturesQuery,
  LatestPicturesQueryVariables,
} from "@/collection/graphql/generated";

/** The cache keeps the pictures as one value, see `wholeListsLink`. */
export const getLatestSatelliteImages: TypedDocumentNode<
  LatestPicturesQuery,
  LatestPicturesQueryVariables
> = gql`
  query GetLatestSatelliteImages($fields: [Int], $imageCount: Int) {
    layers: latestPictures(fields: $fields, imageCount: $imageCount)
      @requiresPermission(feature: "imagery", actions: ["read"])
  }
`;

/** What the server is asked for in its place. The fields themselves are known, and may change. */
export const latestSatelliteImagesRequest: DocumentNode = gql`
  query GetLatestSatelliteImages($fields: [Int], $imageCount: Int) {
    layers: getLatestSatelliteImages(fields: $fields, imageCount: $imageCount) {
      ...LatestPicture
    }
  }

  fragment LatestPicture on FieldLayer {
    created
    crop {
      id
      cropYear
    }
    date
    details
    field {
      id
    }
    geometry
    id
    type
    updated
  }
`;
