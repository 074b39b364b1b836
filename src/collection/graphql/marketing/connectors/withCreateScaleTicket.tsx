/*
 * Gives a component a createScaleTicket prop, after whose use a shown getCashContract query is
 * asked again.
 */
import type { ComponentType } from "react";
import { CREATE_SCALE_TICKET } from "../mutations/createScaleTicket";
import { useMarketingMutation } from "./useMarketingMutation";

/**
 * The sender is returned as it is, so callers pass the mutation's whole variables object.
 */
const useCreateScaleTicket = () => useMarketingMutation(CREATE_SCALE_TICKET, ["getCashContract"]);

export interface CreateScaleTicketProps {
  createScaleTicket: ReturnType<typeof useCreateScaleTicket>;
}

export const withCreateScaleTicket = <Props extends object>(
  Component: ComponentType<Props & CreateScaleTicketProps>,
) => {
  const WithCreateScaleTicket = (props: Props) => (
    <Component {...props} createScaleTicket={useCreateScaleTicket()} />
  );
  return WithCreateScaleTicket;
};
