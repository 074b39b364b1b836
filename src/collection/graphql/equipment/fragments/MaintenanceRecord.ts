/*
 * Selects one camelCase set of fields that the list query and the create, update and delete
 * mutations of maintenance records share.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { MaintenanceRecordFragment } from "@/collection/graphql/generated";

export const MaintenanceRecord: TypedDocumentNode<MaintenanceRecordFragment> = gql`
  fragment MaintenanceRecord on MaintenanceRecord {
    id
    created
    date
    engineHours
    equipmentId
    equipmentType
    laborHours
    notes
    parts
    people
    updated
  }
`;
