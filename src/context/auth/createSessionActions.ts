import { askUntilAnswered } from "@/lib/ajax";
import {
  getPasswordResetToken,
  type NewPassword,
  requestNewPassword,
  requestRegistration,
  type UserRegistration,
} from "@/lib/authentication";
import { LOGIN_SIGNUP } from "@/lib/metrics";
import { login } from "./lib/login";
import { logout } from "./lib/logout";
import { sharedState } from "./sharedState";

/** What a user can do with the session. `refetch` asks the server again who is signed in. */
export const createSessionActions = <User>(refetch: () => Promise<User>, page: Window) => {
  /** Somebody is signed in now. If the server doesn't say who, a new start of the page finds out. */
  const findOut = () => askUntilAnswered(refetch).catch(() => page.location.assign("/"));

  return {
    getPasswordResetToken,
    refetch,

    async register(registration: UserRegistration): Promise<void> {
      const { email } = registration;
      try {
        await requestRegistration(registration);
      } catch (error) {
        LOGIN_SIGNUP.track({ email, outcome: "failure" });
        throw error;
      }
      LOGIN_SIGNUP.track({ email, outcome: "success" });
      await findOut();
    },

    async resetPassword(newPassword: NewPassword): Promise<void> {
      await requestNewPassword(newPassword);
      await findOut();
    },

    async login({ email, password }: { email: string; password: string }): Promise<void> {
      await login(email, password);
      await refetch();
      page.location.reload();
    },

    async logout(): Promise<void> {
      sharedState({ isLoggingOut: true });
      await logout();
      page.location.reload();
    },
  };
};
