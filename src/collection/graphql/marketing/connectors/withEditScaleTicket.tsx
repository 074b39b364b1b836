/*
 * Gives a component an editScaleTicket prop that takes the mutation's variables object.
 */
import type { ComponentType } from "react";
import { EDIT_SCALE_TICKET } from "../mutations/editScaleTicket";
import { useMarketingMutation } from "./useMarketingMutation";

/**
 * Creating, editing and deleting a ticket all refresh getCashContract, so a rename of that
 * operation concerns all three.
 */
const useEditScaleTicket = () => useMarketingMutation(EDIT_SCALE_TICKET, ["getCashContract"]);

export interface EditScaleTicketProps {
  editScaleTicket: ReturnType<typeof useEditScaleTicket>;
}

export const withEditScaleTicket = <Props extends object>(
  Component: ComponentType<Props & EditScaleTicketProps>,
) => {
  const WithEditScaleTicket = (props: Props) => (
    <Component {...props} editScaleTicket={useEditScaleTicket()} />
  );
  return WithEditScaleTicket;
};
