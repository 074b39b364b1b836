/*
 * Deletes a scale ticket by id. The answer tells nothing of its contract, which has to be asked
 * for again.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeleteScaleTicketMutation,
  DeleteScaleTicketMutationVariables,
} from "@/collection/graphql/generated";

export const DELETE_SCALE_TICKET: TypedDocumentNode<
  DeleteScaleTicketMutation,
  DeleteScaleTicketMutationVariables
> = gql`
  mutation DeleteScaleTicket($id: Int!) {
    deleteScaleTicket(id: $id) {
      ok
    }
  }
`;
