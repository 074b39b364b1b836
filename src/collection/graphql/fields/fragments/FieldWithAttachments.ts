/*
 * Selects a field's files and who uploaded them. Asking for the field's `id` lets the answer of
 * the attachment mutation update the same cached record.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { FieldWithAttachmentsFragment } from "@/collection/graphql/generated";

export const FIELD_WITH_ATTACHMENTS: TypedDocumentNode<FieldWithAttachmentsFragment> = gql`
  fragment FieldWithAttachments on Field {
    id
    name
    attachments {
      id
      size
      created
      filepickerId
      name
      user {
        firstName
        id
        lastName
      }
    }
  }
`;
