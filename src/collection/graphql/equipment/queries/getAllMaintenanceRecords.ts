/*
 * Reads the whole list of maintenance records over REST. It takes no variables, so callers pick
 * out a record or a machine's records themselves.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetAllMaintenanceRecordsQuery,
  GetAllMaintenanceRecordsQueryVariables,
} from "@/collection/graphql/generated";

export const getAllMaintenanceRecords: TypedDocumentNode<
  GetAllMaintenanceRecordsQuery,
  GetAllMaintenanceRecordsQueryVariables
> = gql`
  query getAllMaintenanceRecords {
    maintenanceRecords: getAllMaintenanceRecords
      @rest(type: "MaintenanceRecord", path: "/api/maintenance_records") {
      ...MaintenanceRecord
    }
  }
`;
