/*
 * Selects one scale ticket with its weights and amounts. Its contractId leads back to the contract
 * that lists it.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ScaleTicketFragment } from "@/collection/graphql/generated";

export const ScaleTicket: TypedDocumentNode<ScaleTicketFragment> = gql`
  fragment ScaleTicket on ScaleTicket {
    id
    contractId
    date
    dockAmount
    grossAmount
    moisturePercentage
    netAmount
    netWeight
    ticketId
  }
`;
