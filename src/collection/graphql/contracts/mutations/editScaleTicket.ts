/*
 * Edits a scale ticket and answers with its fragment. There is no id variable: the input has to
 * carry the id of the ticket.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  EditScaleTicketMutation,
  EditScaleTicketMutationVariables,
} from "@/collection/graphql/generated";
import { ScaleTicket } from "../fragments/ScaleTicket";

export const EDIT_SCALE_TICKET: TypedDocumentNode<
  EditScaleTicketMutation,
  EditScaleTicketMutationVariables
> = gql`
  mutation EditScaleTicket($input: ScaleTicketInput!) {
    editScaleTicket(input: $input) {
      scaleTicket {
        ...ScaleTicket
      }
    }
  }
  ${ScaleTicket}
`;
