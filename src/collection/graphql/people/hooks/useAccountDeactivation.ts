import { useAuth } from "@/context/auth";
import { logout } from "@/context/auth/lib";
import { sendChange } from "@/lib/ajax";
import { captureException } from "@/lib/errors/report";
import { restClient } from "../../clients/restClient";
import { isDeleted } from "../../deleteRecords";
import { getAllPeople } from "../queries/getAllPeople";

/** Runs the action until it succeeds, at most so many times; then fails as its last attempt did. */
const retry = async (action: () => Promise<void>, attempts: number): Promise<void> => {
  try {
    await action();
  } catch (error) {
    if (attempts <= 1) throw error;
    await retry(action, attempts - 1);
  }
};

/** Deletes a user's account for good. */
const deactivateUser = async (userId: number): Promise<void> => {
  const response = await sendChange(`/v2.0/users/${userId}/delete`, {
    method: "DELETE",
    headers: { "Content-Type": "application/json" },
    cache: "no-store",
  });
  if (!(await isDeleted(response))) throw new Error(`Unable to delete user ${userId}`);
};

/** Deletes these accounts side by side, and fails unless all of them have gone. */
const deactivateAll = async (userIds: number[], retries: number): Promise<void> => {
  const outcomes = await Promise.allSettled(
    userIds.map((userId) => retry(() => deactivateUser(userId), retries)),
  );
  const errors = outcomes.flatMap((outcome) =>
    outcome.status === "rejected" ? [outcome.reason] : [],
  );
  if (errors.length) throw new AggregateError(errors, "Unable to delete all users");
};

/** Everybody else on the farm at this moment: somebody may have joined since the page opened. */
const readOthers = async (ownId: number): Promise<number[]> => {
  const { data } = await restClient.query({ fetchPolicy: "network-only", query: getAllPeople });
  if (!data) throw new Error("The server names nobody on the farm");
  return data.people.flatMap(({ id }) => (id === ownId ? [] : [id]));
};

/**
 * Deletes the user's account and signs out, whether it succeeded or not. An administrator takes
 * everybody else's account along, and goes last: while one of those remains, so does the own.
 */
export const useAccountDeactivation = () => {
  const { currentUser } = useAuth();

  return async ({ retries = 5 }: { retries?: number } = {}): Promise<void> => {
    if (!currentUser) return;
    const { id, role } = currentUser;
    try {
      if (role === "admin") await deactivateAll(await readOthers(id), retries);
      await retry(() => deactivateUser(id), retries);
    } catch (error) {
      captureException(error, { extra: { logger: "AccountDeactivationLogger" } });
      throw error;
    } finally {
      await logout();
    }
  };
};
