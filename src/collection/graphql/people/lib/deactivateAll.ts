import { deactivateUser } from "./deactivateUser";
import { retry } from "./retry";

/** Deletes these accounts side by side, and fails unless all of them have gone. */
export const deactivateAll = async (userIds: number[], retries: number): Promise<void> => {
  const outcomes = await Promise.allSettled(
    userIds.map((userId) => retry(() => deactivateUser(userId), retries)),
  );
  const errors = outcomes.flatMap((outcome) =>
    outcome.status === "rejected" ? [outcome.reason] : [],
  );
  if (errors.length) throw new AggregateError(errors, "Unable to delete all users");
};
