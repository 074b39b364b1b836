/*
 * Asks for the layers of a field by type and span of dates.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetFieldLayersQuery,
  GetFieldLayersQueryVariables,
} from "@/collection/graphql/generated";
import { FIELD_LAYER } from "../fragments/FieldLayer";

/**
 * The fragment's definition must travel in the same document as its spread. `useFieldLayers` reads
 * the answer under the alias `layers`.
 */
export const GET_FIELD_LAYERS: TypedDocumentNode<
  GetFieldLayersQuery,
  GetFieldLayersQueryVariables
> = gql`
  query GetFieldLayers($field: Int, $type: String, $startDate: Date, $endDate: Date) {
    layers: getFieldLayers(field: $field, type: $type, startDate: $startDate, endDate: $endDate) {
      ...FieldLayer
    }
  }
  ${FIELD_LAYER}
`;
