/*
 * Creates many crops in one request, one input per crop. Its operation name differs from that of
 * the single creation only by the capital.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateFieldCropMutation,
  CreateFieldCropMutationVariables,
} from "@/collection/graphql/generated";

export const BULK_CREATE_FIELD_CROPS: TypedDocumentNode<
  CreateFieldCropMutation,
  CreateFieldCropMutationVariables
> = gql`
  mutation CreateFieldCrop($crops: [CreateFieldCropInput]!) {
    bulkCreateFieldCrops(crops: $crops) {
      ok
      crops {
        ...FieldCrop
      }
    }
  }
`;
