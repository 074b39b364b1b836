import { getSender } from "@/lib/ajax";
import { GET_CURRENT_USER } from "../../users/queries/getCurrentUser";
import { restClient } from "../restClient";

/**
 * Asks the server again who is signed in. The page hears the answer too, and says by itself that the
 * session has ended.
 */
export const isSessionLost = (): Promise<boolean> =>
  restClient.refetchQueries({ include: [GET_CURRENT_USER] }).then(
    ([answer]) => {
      const { id = undefined } = Object(Object(answer?.data).currentUser);
      return id !== undefined && getSender() !== undefined && id !== getSender();
    },
    () => true,
  );
