/*
 * Gives a component a function that creates a kind of work, sent through the shared mutation hook.
 */
import type { ComponentType } from "react";
import type { CreateActivityTypeInput } from "@/collection/graphql/generated";
import { createActivityType } from "../mutations/createActivityType";
import { useActivityTypeMutation } from "./useActivityTypeMutation";

const useCreate = () => {
  const send = useActivityTypeMutation(createActivityType);
  // Wraps the input in the variable that the mutation expects. The promise goes back to the
  // caller, who can wait for it and must handle a failure.
  return (activityType: CreateActivityTypeInput) => send({ activityType });
};

export interface ActivityTypeCreateProps {
  createActivityType: ReturnType<typeof useCreate>;
}

export const withActivityTypeCreate = <Props extends object>(
  Component: ComponentType<Props & ActivityTypeCreateProps>,
) => {
  const WithActivityTypeCreate = (props: Props) => (
    <Component {...props} createActivityType={useCreate()} />
  );
  return WithActivityTypeCreate;
};
