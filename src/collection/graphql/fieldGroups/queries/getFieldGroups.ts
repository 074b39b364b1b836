/*
 * Reads all field groups without variables; useFieldGroups refetches it by its operation name, so
 * both must be renamed together.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetFieldGroupsQuery,
  GetFieldGroupsQueryVariables,
} from "@/collection/graphql/generated";
import { FieldGroup } from "../fragments/FieldGroup";

export const getFieldGroups: TypedDocumentNode<GetFieldGroupsQuery, GetFieldGroupsQueryVariables> =
  gql`
  query getFieldGroups {
    fieldGroups: getFieldGroups {
      ...FieldGroup
    }
  }
  ${FieldGroup}
`;
