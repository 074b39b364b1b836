/*
 * Gives a component a function that archives a kind of work by its id, sent through the shared
 * mutation hook.
 */
import { noop } from "lodash-es";
import type { ComponentType } from "react";
import { archiveActivityType } from "../mutations/archiveActivityType";
import { useActivityTypeMutation } from "./useActivityTypeMutation";

export interface ActivityTypeArchiveProps {
  /** Nobody waits for it; the data client tells of a failure. */
  archiveActivityType: (id: number) => void;
}

export const withActivityTypeArchive = <Props extends object>(
  Component: ComponentType<Props & ActivityTypeArchiveProps>,
) => {
  const WithActivityTypeArchive = (props: Props) => {
    const send = useActivityTypeMutation(archiveActivityType);
    const start = (id: number) => {
      // The promise is dropped here, so a failure must be caught or it would surface as an
      // unhandled rejection.
      send({ id }).catch(noop);
    };
    return <Component {...props} archiveActivityType={start} />;
  };
  return WithActivityTypeArchive;
};
