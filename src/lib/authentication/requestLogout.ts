import { attempt } from "lodash-es";
import { fetchInTime, forgetAnswers, forgetSender } from "@/lib/ajax";

/** Stands in the browser's storage until the server knows that the person has signed out. */
const storageKey = "isSigningOut";

/** Ends the session. Without an answer `finishLogout` does it later. */
export const requestLogout = async (): Promise<void> => {
  // A browser that keeps no data can still sign out.
  attempt(() => localStorage.setItem(storageKey, "yes"));
  const { ok, status } = await fetchInTime("/v2.0/users/logout");
  if (!ok) throw new Error(`The server answered ${status} to signing out`);
  forgetLogout();
};

/**
 * Ends a session whose end the server has not heard of. Until it has, nobody is signed in here:
 * whoever opens the page next must not get in without a password.
 */
export const finishLogout = async (): Promise<void> => {
  if (attempt(() => localStorage.getItem(storageKey)) === "yes") await requestLogout();
};

/** Whoever signs in has a session of their own. */
export const forgetLogout = (): void => {
  forgetAnswers();
  forgetSender();
  attempt(() => localStorage.removeItem(storageKey));
};
