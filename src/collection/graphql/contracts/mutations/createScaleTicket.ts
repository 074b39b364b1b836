/*
 * Creates a scale ticket and answers with its fragment, from which the ticket is added to its
 * contract in the cache. The input carries the contractId.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateScaleTicketMutation,
  CreateScaleTicketMutationVariables,
} from "@/collection/graphql/generated";
import { ScaleTicket } from "../fragments/ScaleTicket";

export const CREATE_SCALE_TICKET: TypedDocumentNode<
  CreateScaleTicketMutation,
  CreateScaleTicketMutationVariables
> = gql`
  mutation CreateScaleTicket($input: ScaleTicketInput!) {
    createScaleTicket(input: $input) {
      scaleTicket {
        ...ScaleTicket
      }
    }
  }
  ${ScaleTicket}
`;
