/*
 * Hands a component a function that tells people of a work order, bound to the marketing client.
 * The hook prepares the mutation, and the wrapper passes its sender on as a prop.
 */
import { useMutation } from "@apollo/client/react";
import type { ComponentType } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { sendWorkOrderNotification } from "../mutations/sendWorkOrderNotification";

interface WorkOrderNotification {
  message: string;
  /** The ids of the people who are told. */
  users: number[];
}

const useNotification = () => {
  const [send] = useMutation(sendWorkOrderNotification, { client: marketingClient });
  return ({ message, users }: WorkOrderNotification) => send({ variables: { message, users } });
};

export interface WorkOrderNotificationProps {
  sendWorkOrderNotification: ReturnType<typeof useNotification>;
}

export const withWorkOrderNotification = <Props extends object>(
  Component: ComponentType<Props & WorkOrderNotificationProps>,
) => {
  // The hook runs while this component renders, so the rules of hooks hold. The injected prop
  // follows the spread and wins over one of the same name.
  const WithWorkOrderNotification = (props: Props) => (
    <Component {...props} sendWorkOrderNotification={useNotification()} />
  );
  return WithWorkOrderNotification;
};
