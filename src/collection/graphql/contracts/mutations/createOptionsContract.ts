/*
 * Creates an options contract and answers with the fields of its fragment. As with futures, the
 * variable is nullable, and it is the callers that supply the input.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateOptionsContractMutation,
  CreateOptionsContractMutationVariables,
} from "@/collection/graphql/generated";
import { OPTIONS_CONTRACT_FRAGMENT } from "../fragments/OptionsContract";

export const CREATE_OPTIONS_CONTRACT: TypedDocumentNode<
  CreateOptionsContractMutation,
  CreateOptionsContractMutationVariables
> = gql`
  mutation CreateOptionsContract($input: OptionsContractInput) {
    createOptionsContract(input: $input) {
      contract {
        ...OptionsContract
      }
    }
  }
  ${OPTIONS_CONTRACT_FRAGMENT}
`;
