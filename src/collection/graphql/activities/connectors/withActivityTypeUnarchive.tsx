/*
 * Gives a component a function that takes a kind of work out of the archive by its id, sent
 * through the shared mutation hook.
 */
import { noop } from "lodash-es";
import type { ComponentType } from "react";
import { unarchiveActivityType } from "../mutations/unarchiveActivityType";
import { useActivityTypeMutation } from "./useActivityTypeMutation";

export interface ActivityTypeUnarchiveProps {
  /** Nobody waits for it; the data client tells of a failure. */
  unarchiveActivityType: (id: number) => void;
}

export const withActivityTypeUnarchive = <Props extends object>(
  Component: ComponentType<Props & ActivityTypeUnarchiveProps>,
) => {
  const WithActivityTypeUnarchive = (props: Props) => {
    const send = useActivityTypeMutation(unarchiveActivityType);
    const start = (id: number) => {
      // Callers get no promise to catch, so a rejection has to end here.
      send({ id }).catch(noop);
    };
    return <Component {...props} unarchiveActivityType={start} />;
  };
  return WithActivityTypeUnarchive;
};
