/*
 * Query for all product matches and, in the same request, the integrations. It leaves out their
 * status, so its answer refreshes the other values of a cached integration and keeps the status
 * that GET_INTEGRATIONS read.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetMachineDataProductMatchesQuery,
  GetMachineDataProductMatchesQueryVariables,
} from "@/collection/graphql/generated";
import { MachineDataProductMatch } from "../fragments/MachineDataProductMatch";

export const GET_MACHINE_DATA_PRODUCT_MATCHES: TypedDocumentNode<
  GetMachineDataProductMatchesQuery,
  GetMachineDataProductMatchesQueryVariables
> = gql`
  query getMachineDataProductMatches {
    allMatches: getMachineDataProductMatches {
      ...MachineDataProductMatch
    }
    providers: getIntegrations {
      id
      enabled
      name
      provider
      type
    }
  }
  ${MachineDataProductMatch}
`;
