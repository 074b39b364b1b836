/*
 * Query for a single field in the FieldWithAttachments selection; the fragment is interpolated
 * into the document, so the definition travels with the query.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetFieldAttachmentsQuery,
  GetFieldAttachmentsQueryVariables,
} from "@/collection/graphql/generated";
import { FIELD_WITH_ATTACHMENTS } from "../fragments/FieldWithAttachments";

export const getFieldAttachments: TypedDocumentNode<
  GetFieldAttachmentsQuery,
  GetFieldAttachmentsQueryVariables
> = gql`
  query getFieldAttachments($fieldId: Int!) {
    field: getField(fieldId: $fieldId) {
      ...FieldWithAttachments
    }
  }
  ${FIELD_WITH_ATTACHMENTS}
`;
