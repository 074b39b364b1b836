import { useAuth } from "@/context/auth";
import { logout } from "@/context/auth/lib";
import { useRestSuspenseQuery } from "@/hooks/useRestSuspenseQuery";
import { captureException } from "@/lib/errors/report";
import { deactivateAll } from "../lib/deactivateAll";
import { deactivateUser } from "../lib/deactivateUser";
import { retry } from "../lib/retry";
import { getAllPeople } from "../queries/getAllPeople";

/**
 * Deletes the user's account and signs out, whether it succeeded or not. An administrator takes
 * everybody else's account along, and goes last: while one of those remains, so does the own.
 */
export const useAccountDeactivation = () => {
  const { currentUser } = useAuth();
  const { data } = useRestSuspenseQuery(getAllPeople);

  return async ({ retries = 5 }: { retries?: number } = {}): Promise<void> => {
    if (!currentUser) return;
    const { id, role } = currentUser;
    const others = data.people.map((person) => person.id).filter((otherId) => otherId !== id);
    try {
      if (role === "admin") await deactivateAll(others, retries);
      await retry(() => deactivateUser(id), retries);
    } catch (error) {
      captureException(error, { extra: { logger: "AccountDeactivationLogger" } });
      throw error;
    } finally {
      await logout();
    }
  };
};
