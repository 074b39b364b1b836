import { createChangeKey, nameChange, sendChange } from "@/lib/ajax";
import { RegistrationFailedError, UnauthorizedError } from "@/lib/errors";
import { forgetLogout } from "./requestLogout";

/** The request that is still to be answered. */
let lastTry = { request: "", key: "" };

/**
 * A session request: plain JSON on the page's own origin. Its answer may have been lost after the account was
 * made, or the mailed link used up. Then only the same try can hear of its success.
 */
const postJson = async (path: string, body: object, cache?: RequestCache): Promise<Response> => {
  const text = JSON.stringify(body);
  const request = `${path} ${text}`;
  if (lastTry.request !== request) lastTry = { request, key: createChangeKey() };
  const response = await sendChange(`/v2.0/users/${path}`, {
    method: "POST",
    headers: { "Content-Type": "application/json", ...nameChange(lastTry.key) },
    body: text,
    cache,
  });
  // One that breaks down may do so before it looks what became of the last try.
  if (response.status < 500) lastTry = { request: "", key: "" };
  return response;
};

/** Starts a session, or fails with the server's word for why not. */
export const requestLogin = async (email: string, password: string): Promise<void> => {
  const response = await postJson("login", { email, password });
  const { error } = Object(await response.json());
  if (!response.ok) throw new Error(error);
  forgetLogout();
};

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
  if (!response.ok) throw new RegistrationFailedError("User registration failed");
  forgetLogout();
};

/** Has the server mail a link for setting a new password. */
export const getPasswordResetToken = async (email: string): Promise<unknown> => {
  const response = await postJson("password/reset", { email }, "no-store");
  if (!response.ok) throw new Error("An error occurred while requesting password reset token");
  return response.json();
};

export interface NewPassword {
  password: string;
  /** From the link of a password-reset or invitation mail. */
  token: string;
}

export const requestNewPassword = async ({ password, token }: NewPassword): Promise<void> => {
  const path = `password/reset/${encodeURIComponent(token)}`;
  const response = await postJson(path, { new_password: password }, "no-store");
  const { error, message } = Object(await response.json());
  if (response.ok) return forgetLogout();
  if (error === "unauthorized") throw new UnauthorizedError(message);
  throw new Error("An error occurred while setting the password");
};
