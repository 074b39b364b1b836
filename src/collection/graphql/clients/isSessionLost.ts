import { getSender } from "@/lib/ajax";
import { GET_CURRENT_USER } from "../users/queries/getCurrentUser";
import { mayPass } from "./rereadFailed";
import { restClient } from "./restClient";

const ask = (): Promise<boolean> =>
  restClient.refetchQueries({ include: [GET_CURRENT_USER] }).then(
    ([answer]) => {
      const { id = undefined } = Object(Object(answer?.data).currentUser);
      return id !== undefined && getSender() !== undefined && id !== getSender();
    },
    (error: unknown) => !mayPass(error),
  );

let asking: Promise<boolean> | undefined;

/**
 * Asks the server again who is signed in, once for all who wonder at the same time. The page hears the
 * answer too, and says by itself that the session has ended.
 */
export const isSessionLost = (): Promise<boolean> => {
  asking ??= ask().finally(() => {
    asking = undefined;
  });
  return asking;
};
