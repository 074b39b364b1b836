/*
 * Reads agreements in the shared Agreement selection. `$fields` is nullable, so useAgreements may
 * leave it undefined to get the whole farm's.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetAgreementsQuery,
  GetAgreementsQueryVariables,
} from "@/collection/graphql/generated";
import { AGREEMENT } from "../fragments/Agreement";

export const getAgreements: TypedDocumentNode<GetAgreementsQuery, GetAgreementsQueryVariables> =
  gql`
    query getAgreements($fields: [Int]) {
      agreements: getAgreements(fields: $fields) {
        ...Agreement
      }
    }
    ${AGREEMENT}
  `;
