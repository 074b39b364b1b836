/*
 * Selection shared by the query and the mutation of the import configuration, so that a write
 * returns the same fields a read asks for.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ConfigFragment } from "@/collection/graphql/generated";

export const MachineDataImportConfig: TypedDocumentNode<ConfigFragment> = gql`
  fragment Config on MachineDataImportConfig {
    id
    activityTypeCategories {
      category
      enabled
    }
    enableAutomaticFieldImport
    enableAutomaticImport
    fields {
      enabled
      field {
        id
        name
      }
    }
  }
`;
