/*
 * Lists crops with their yields. It reads the same server field with the same filters as
 * GET_FIELD_CROPS, so evicting getFieldCrops from the cache makes both lists load again.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetFieldCropsWithYieldQuery,
  GetFieldCropsWithYieldQueryVariables,
} from "@/collection/graphql/generated";

export const getFieldCropsWithYield: TypedDocumentNode<
  GetFieldCropsWithYieldQuery,
  GetFieldCropsWithYieldQueryVariables
> = gql`
  query getFieldCropsWithYield(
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
      commodity {
        ...Commodity
      }
      ...CropYield
    }
  }
`;
