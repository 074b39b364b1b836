/*
 * Lists the crops of one field and year, limited to the PLANTING category. The single values are
 * wrapped into lists: field 4 in 2015 asks for fields [4] and years [2015].
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetPlantedCropsForFieldQuery,
  GetPlantedCropsForFieldQueryVariables,
} from "@/collection/graphql/generated";

export const getPlantedCropsForField: TypedDocumentNode<
  GetPlantedCropsForFieldQuery,
  GetPlantedCropsForFieldQueryVariables
> = gql`
  query getPlantedCropsForField($fieldId: Int!, $cropYear: Int!) {
    plantedCrops: getFieldCrops(
      fields: [$fieldId]
      activityTypeCategories: [PLANTING]
      years: [$cropYear]
    ) {
      id
      commodity {
        id
        gddTbase
        gddTceil
      }
      cropYear
      plantingDate
    }
  }
`;
