/*
 * Updates a maintenance record by PUT. The path takes the id from inside the input, so the input
 * must hold it although it's also the body.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateMaintenanceRecordMutation,
  UpdateMaintenanceRecordMutationVariables,
} from "@/collection/graphql/generated";

export const updateMaintenanceRecord: TypedDocumentNode<
  UpdateMaintenanceRecordMutation,
  UpdateMaintenanceRecordMutationVariables
> = gql`
  mutation updateMaintenanceRecord($input: UpdateMaintenanceRecordInput!) {
    maintenanceRecord: updateMaintenanceRecord(input: $input)
      @rest(type: "MaintenanceRecord", path: "/api/maintenance_records/{args.input.id}", method: "PUT") {
      ...MaintenanceRecord
    }
  }
`;
