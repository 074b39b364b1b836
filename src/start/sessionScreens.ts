/*
 * Draws the screens for signing in, signing up, invitations and new passwords, and loads their
 * shared code only when one is needed. Sign-in and sign-up first look for a known user and send
 * that one on; the others open for everybody.
 */
import { AppInstance as App } from "@/layout/display";
import { History } from "@/lib/history";
import type { QueryParams } from "@/lib/query-string";
import { getCurrentUser, goToLandingPage } from "./landingPage";

/** The screens of visitors who are not signed in; others do without them. */
const loadScreens = () => import("@/layout/auth");

export const showLogin = async (): Promise<void> => {
  if (await getCurrentUser()) return goToLandingPage();
  const { Login } = await loadScreens();
  App.display(Login, { screenName: "Login" });
};

export const showSignup = async (): Promise<void> => {
  if (await getCurrentUser()) {
    // Without a trigger this changes only the address. The reload then starts the program afresh
    // there, and replacing keeps the sign-up address out of the way back.
    History.navigate("fields/survey", { replace: true });
    window.location.reload();
    return;
  }
  const { SignUp } = await loadScreens();
  App.display(SignUp, { screenName: "Sign up" });
};

export const showInvite = async (query: QueryParams = {}): Promise<void> => {
  const { InviteLayout } = await loadScreens();
  // A token that is missing or not a single string is passed on as undefined.
  const token = typeof query.token === "string" ? query.token : undefined;
  App.display(InviteLayout, { screenName: "Invite", token });
};

export const showPasswordReset = async (): Promise<void> => {
  const { PasswordReset } = await loadScreens();
  App.display(PasswordReset, { screenName: "Reset" });
};

export const showPasswordResetToken = async (token: string): Promise<void> => {
  const { PasswordResetToken } = await loadScreens();
  App.display(PasswordResetToken, { screenName: "Reset", token });
};
