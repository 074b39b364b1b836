/*
 * Lists crops by any mix of four optional filters. The hooks leave out what they do not limit: one
 * field without years, or one year without fields.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetFieldCropsQuery,
  GetFieldCropsQueryVariables,
} from "@/collection/graphql/generated";

export const GET_FIELD_CROPS: TypedDocumentNode<GetFieldCropsQuery, GetFieldCropsQueryVariables> =
  gql`
  query GetFieldCrops(
    $activityTypeCategories: [ActivityTypeCategory]
    $commodities: [Int]
    $fields: [Int]
    $years: [Int]
  ) {
    fieldCrops: getFieldCrops(
      activityTypeCategories: $activityTypeCategories
      commodities: $commodities
      fields: $fields
      years: $years
    ) {
      ...FieldCrop
    }
  }
`;
