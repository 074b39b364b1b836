/*
 * Deletes a maintenance record over REST. `{args.id}` is filled from the field's own argument, so
 * with id 5 the path ends in 5.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeleteMaintenanceRecordMutation,
  DeleteMaintenanceRecordMutationVariables,
} from "@/collection/graphql/generated";

export const deleteMaintenanceRecord: TypedDocumentNode<
  DeleteMaintenanceRecordMutation,
  DeleteMaintenanceRecordMutationVariables
> = gql`
  mutation deleteMaintenanceRecord($id: Int!) {
    maintenanceRecord: deleteMaintenanceRecord(id: $id)
      @rest(type: "MaintenanceRecord", path: "/api/maintenance_records/{args.id}", method: "DELETE") {
      ...MaintenanceRecord
    }
  }
`;
