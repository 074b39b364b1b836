/*
 * Registers an account with the fields just as given, and calls forgetLogout only once the server
 * has accepted them.
 */
import { RegistrationFailedError } from "@/lib/errors";
import { postJson } from "./postJson";
import { forgetLogout } from "./requestLogout";

/** A new account, in the server's own names. */
export interface UserRegistration {
  email: string;
  first_name: string;
  last_name: string;
  password: string;
  passwordConfirm: string;
  phone: string;
  postal_code: string;
}

export const requestRegistration = async (registration: UserRegistration): Promise<void> => {
  const response = await postJson("register", registration, "no-store");
  // The body is left unread, so callers get this fixed text whatever the server's reason.
  if (!response.ok) throw new RegistrationFailedError("User registration failed");
  forgetLogout();
};
