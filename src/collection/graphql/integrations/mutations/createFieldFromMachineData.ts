import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateFieldFromMachineDataMutation,
  CreateFieldFromMachineDataMutationVariables,
} from "@/collection/graphql/generated";

/** Makes fields of the boundaries that a provider knows. */
export const CREATE_FIELD_FROM_MACHINE_DATA: TypedDocumentNode<
  CreateFieldFromMachineDataMutation,
  CreateFieldFromMachineDataMutationVariables
> = gql`
  mutation createFieldFromMachineData($provider: MachineDataProvider!) {
    createFieldFromMachineData(provider: $provider) {
      ok
    }
  }
`;
