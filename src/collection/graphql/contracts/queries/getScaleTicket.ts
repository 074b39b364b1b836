/*
 * Asks for one scale ticket by its id, and names the answer `scaleTicket` whatever the server's
 * field is called.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetScaleTicketQuery,
  GetScaleTicketQueryVariables,
} from "@/collection/graphql/generated";
import { ScaleTicket } from "../fragments/ScaleTicket";

export const getScaleTicket: TypedDocumentNode<GetScaleTicketQuery, GetScaleTicketQueryVariables> =
  gql`
  query getScaleTicket($id: Int!) {
    scaleTicket: getScaleTicket(id: $id) {
      ...ScaleTicket
    }
  }
  ${ScaleTicket}
`;
