import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetFieldCropCommoditiesQuery,
  GetFieldCropCommoditiesQueryVariables,
} from "@/collection/graphql/generated";

/** What grows where, and no more: a filter asks for all fields of a large farm. */
export const getFieldCropCommodities: TypedDocumentNode<
  GetFieldCropCommoditiesQuery,
  GetFieldCropCommoditiesQueryVariables
> = gql`
  query getFieldCropCommodities($fields: [Int], $years: [Int]) {
    fieldCrops: getFieldCrops(fields: $fields, years: $years) {
      id
      cropYear
      commodity {
        id
        name
      }
      field {
        id
      }
    }
  }
`;
