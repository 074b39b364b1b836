import { gql, type TypedDocumentNode } from "@apollo/client";
import type { GetNodeCropsQuery, GetNodeCropsQueryVariables } from "@/collection/graphql/generated";

/** What loads of grain tell of the crops that they came from. Many years of a large farm fit in. */
export const getNodeCrops: TypedDocumentNode<GetNodeCropsQuery, GetNodeCropsQueryVariables> = gql`
  query getNodeCrops($fields: [Int], $years: [Int]) {
    fieldCrops: getFieldCrops(fields: $fields, years: $years) {
      acreage
      cropYear
      id
      inventoryNodeId
      commodity {
        bushelSize
        defaultYieldUnit
        id
        name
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
  }
`;
