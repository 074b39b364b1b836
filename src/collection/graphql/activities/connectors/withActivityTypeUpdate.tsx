/*
 * Gives a component a function that changes a kind of work, sent through the shared mutation hook.
 */
import type { ComponentType } from "react";
import type { UpdateActivityTypeInput } from "@/collection/graphql/generated";
import { updateActivityType } from "../mutations/updateActivityType";
import { useActivityTypeMutation } from "./useActivityTypeMutation";

const useUpdate = () => {
  const send = useActivityTypeMutation(updateActivityType);
  // Returns the promise of the mutation, so the component can wait for the result and has to deal
  // with a rejection itself.
  return (activityType: UpdateActivityTypeInput) => send({ activityType });
};

export interface ActivityTypeUpdateProps {
  updateActivityType: ReturnType<typeof useUpdate>;
}

export const withActivityTypeUpdate = <Props extends object>(
  Component: ComponentType<Props & ActivityTypeUpdateProps>,
) => {
  const WithActivityTypeUpdate = (props: Props) => (
    <Component {...props} updateActivityType={useUpdate()} />
  );
  return WithActivityTypeUpdate;
};
