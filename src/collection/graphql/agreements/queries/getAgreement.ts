/*
 * Reads one agreement by its id. The answer arrives under the alias `agreement`, not under the
 * server's field name.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { GetAgreementQuery, GetAgreementQueryVariables } from "@/collection/graphql/generated";
import { AGREEMENT } from "../fragments/Agreement";

export const getAgreement: TypedDocumentNode<GetAgreementQuery, GetAgreementQueryVariables> = gql`
  query getAgreement($id: Int!) {
    agreement: getAgreement(agreementId: $id) {
      ...Agreement
    }
  }
  ${AGREEMENT}
`;
