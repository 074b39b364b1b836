/*
 * Archives a kind of work by its id. The answer brings `isArchived` along with the `id`, so the
 * new state can be matched to its record.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  ArchiveActivityTypeMutation,
  ArchiveActivityTypeMutationVariables,
} from "@/collection/graphql/generated";

export const archiveActivityType: TypedDocumentNode<
  ArchiveActivityTypeMutation,
  ArchiveActivityTypeMutationVariables
> = gql`
  mutation archiveActivityType($id: Int!) {
    archiveActivityType(id: $id) {
      ok
      activityType {
        id
        isArchived
        name
      }
    }
  }
`;
