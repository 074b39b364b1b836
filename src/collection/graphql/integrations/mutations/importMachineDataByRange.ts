/*
 * Mutation that imports a provider's machine data within a date range. Both dates may be left out,
 * while provider and reprocess are required; the answer is only ok, so it brings no imported
 * records into the cache.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  ImportMachineDataByRangeMutation,
  ImportMachineDataByRangeMutationVariables,
} from "@/collection/graphql/generated";

export const IMPORT_MACHINE_DATA_BY_RANGE: TypedDocumentNode<
  ImportMachineDataByRangeMutation,
  ImportMachineDataByRangeMutationVariables
> = gql`
  mutation importMachineDataByRange(
    $provider: MachineDataProvider!
    $endDate: DateTime
    $startDate: DateTime
    $reprocess: Boolean!
  ) {
    importMachineDataOperationsWithinDateRange(
      provider: $provider
      endDate: $endDate
      startDate: $startDate
      reprocess: $reprocess
    ) {
      ok
    }
  }
`;
