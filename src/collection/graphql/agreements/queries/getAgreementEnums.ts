import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetAgreementEnumsQuery,
  GetAgreementEnumsQueryVariables,
} from "@/collection/graphql/generated";

/** What users read for the values that agreements hold. */
export const GET_AGREEMENT_ENUMS: TypedDocumentNode<
  GetAgreementEnumsQuery,
  GetAgreementEnumsQueryVariables
> = gql`
  query getAgreementEnums {
    agreementTypes: getEnum(enum: "AgreementType") {
      data
      display
    }
    leaseTermTypes: getEnum(enum: "AgreementLeaseTermType") {
      data
      display
    }
    loanTypes: getEnum(enum: "AgreementLoanType") {
      data
      display
    }
    revenueSourceTypes: getEnum(enum: "AgreementRevenueSource") {
      data
      display
    }
  }
`;
