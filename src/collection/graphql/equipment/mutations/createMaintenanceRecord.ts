/*
 * Posts a new maintenance record over REST. `type` gives the answer its typename, which the cache
 * needs to identify it, and the alias names it `maintenanceRecord`.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateMaintenanceRecordMutation,
  CreateMaintenanceRecordMutationVariables,
} from "@/collection/graphql/generated";

export const createMaintenanceRecord: TypedDocumentNode<
  CreateMaintenanceRecordMutation,
  CreateMaintenanceRecordMutationVariables
> = gql`
  mutation createMaintenanceRecord($input: CreateMaintenanceRecordInput!) {
    maintenanceRecord: createMaintenanceRecord(input: $input)
      @rest(type: "MaintenanceRecord", path: "/api/maintenance_records", method: "POST") {
      ...MaintenanceRecord
    }
  }
`;
