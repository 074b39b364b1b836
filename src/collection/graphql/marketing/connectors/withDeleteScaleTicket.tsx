/*
 * Gives a component a deleteScaleTicket prop that removes a ticket and then refreshes a shown cash
 * contract.
 */
import type { ComponentType } from "react";
import { DELETE_SCALE_TICKET } from "../mutations/deleteScaleTicket";
import { useMarketingMutation } from "./useMarketingMutation";

/**
 * Callers pass the mutation's variables object; only the getCashContract operation is asked again.
 */
const useDeleteScaleTicket = () => useMarketingMutation(DELETE_SCALE_TICKET, ["getCashContract"]);

export interface DeleteScaleTicketProps {
  deleteScaleTicket: ReturnType<typeof useDeleteScaleTicket>;
}

export const withDeleteScaleTicket = <Props extends object>(
  Component: ComponentType<Props & DeleteScaleTicketProps>,
) => {
  const WithDeleteScaleTicket = (props: Props) => (
    <Component {...props} deleteScaleTicket={useDeleteScaleTicket()} />
  );
  return WithDeleteScaleTicket;
};
