/*
 * Edits an options contract, with the id and the input both required, and answers with the same
 * fragment as creation, so forms get one shape from either.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  EditOptionsContractMutation,
  EditOptionsContractMutationVariables,
} from "@/collection/graphql/generated";
import { OPTIONS_CONTRACT_FRAGMENT } from "../fragments/OptionsContract";

export const EDIT_OPTIONS_CONTRACT: TypedDocumentNode<
  EditOptionsContractMutation,
  EditOptionsContractMutationVariables
> = gql`
  mutation EditOptionsContract($id: Int!, $input: OptionsContractInput!) {
    editOptionsContract(id: $id, input: $input) {
      contract {
        ...OptionsContract
      }
    }
  }
  ${OPTIONS_CONTRACT_FRAGMENT}
`;
