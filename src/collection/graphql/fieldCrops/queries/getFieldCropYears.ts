import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetFieldCropYearsQuery,
  GetFieldCropYearsQueryVariables,
} from "@/collection/graphql/generated";

/**
 * The cache keeps the answer apart from other lists of crops: it tells so little of each that they would
 * be read in vain.
 */
export const getFieldCropYears: TypedDocumentNode<
  GetFieldCropYearsQuery,
  GetFieldCropYearsQueryVariables
> = gql`
  query getFieldCropYears($fields: [Int], $years: [Int]) {
    fieldCrops: getFieldCrops(fields: $fields, years: $years)
      @connection(key: "cropYears", filter: ["fields", "years"]) {
      cropYear
    }
  }
`;
