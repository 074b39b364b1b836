/*
 * Query for the import configurations as a list, from which a caller picks one by id, as the
 * integration test does with "climate".
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetMachineDataImportConfigQuery,
  GetMachineDataImportConfigQueryVariables,
} from "@/collection/graphql/generated";
import { MachineDataImportConfig } from "../fragments/MachineDataImportConfig";

export const GET_MACHINE_DATA_IMPORT_CONFIG: TypedDocumentNode<
  GetMachineDataImportConfigQuery,
  GetMachineDataImportConfigQueryVariables
> = gql`
  query GetMachineDataImportConfig {
    config: getMachineDataImportConfig {
      ...Config
    }
  }
  ${MachineDataImportConfig}
`;
