import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetFieldCropYearsQuery,
  GetFieldCropYearsQueryVariables,
} from "@/collection/graphql/generated";

export const getFieldCropYears: TypedDocumentNode<
  GetFieldCropYearsQuery,
  GetFieldCropYearsQueryVariables
> = gql`
  query getFieldCropYears($fields: [Int], $years: [Int]) {
    fieldCrops: getFieldCrops(fields: $fields, years: $years) {
      cropYear
    }
  }
`;
