/*
 * Mutation that writes the import configuration of one integration. Only the id is required by the
 * document. The answer carries the whole configuration in the selection of
 * GET_MACHINE_DATA_IMPORT_CONFIG, so the cache can merge it by id and readers of that query see
 * the change without another request.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  SetMachineDataImportConfigMutation,
  SetMachineDataImportConfigMutationVariables,
} from "@/collection/graphql/generated";
import { MachineDataImportConfig } from "../fragments/MachineDataImportConfig";

export const SET_MACHINE_DATA_IMPORT_CONFIG: TypedDocumentNode<
  SetMachineDataImportConfigMutation,
  SetMachineDataImportConfigMutationVariables
> = gql`
  mutation SetMachineDataImportConfig(
    $activityTypeCategories: [MachineDataImportActivityTypeCategoryConfigInput]
    $enableAutomaticFieldImport: Boolean
    $enableAutomaticImport: Boolean
    $fields: [MachineDataImportFieldConfigInput]
    $id: String!
  ) {
    setMachineDataImportConfig(
      activityTypeCategories: $activityTypeCategories
      enableAutomaticFieldImport: $enableAutomaticFieldImport
      enableAutomaticImport: $enableAutomaticImport
      fields: $fields
      id: $id
    ) {
      ok
      config {
        ...Config
      }
    }
  }
  ${MachineDataImportConfig}
`;
