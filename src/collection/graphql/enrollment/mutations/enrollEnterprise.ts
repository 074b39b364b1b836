import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CarbonEnrollmentMutation,
  CarbonEnrollmentMutationVariables,
} from "@/collection/graphql/generated";

/** Shares fields of the farm with a partner. */
export const ENROLL_ENTERPRISE_FIELDS: TypedDocumentNode<
  CarbonEnrollmentMutation,
  CarbonEnrollmentMutationVariables
> = gql`
  mutation CarbonEnrollment($fields: [Int], $details: JSONObject, $client: String!) {
    enrollEnterpriseInCarbon(fields: $fields, details: $details, client: $client) {
      ok
    }
  }
`;
