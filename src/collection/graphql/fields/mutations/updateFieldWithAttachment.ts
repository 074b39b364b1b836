/*
 * Calls the same `updateField` as `UPDATE_FIELD`, but reads back only the field's name and files.
 * The fragment's definition is embedded below the operation, so this document brings along what it
 * spreads.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateFieldWithAttachmentMutation,
  UpdateFieldWithAttachmentMutationVariables,
} from "@/collection/graphql/generated";
import { FIELD_WITH_ATTACHMENTS } from "../fragments/FieldWithAttachments";

export const UPDATE_FIELD_ATTACHMENTS: TypedDocumentNode<
  UpdateFieldWithAttachmentMutation,
  UpdateFieldWithAttachmentMutationVariables
> = gql`
  mutation updateFieldWithAttachment($field: UpdateFieldInput!) {
    updateField(field: $field) {
      ok
      field {
        ...FieldWithAttachments
      }
    }
  }
  ${FIELD_WITH_ATTACHMENTS}
`;
