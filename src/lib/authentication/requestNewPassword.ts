/*
 * Sends a new password with its mailed token, and turns a refusal into an error whose class sets
 * an unauthorized one apart.
 */
import { UnauthorizedError } from "@/lib/errors";
import { postJson } from "./postJson";
import { forgetLogout } from "./requestLogout";

export interface NewPassword {
  password: string;
  /** From the link of a password-reset or invitation mail. */
  token: string;
}

export const requestNewPassword = async ({ password, token }: NewPassword): Promise<void> => {
  const path = `password/reset/${encodeURIComponent(token)}`;
  const response = await postJson(path, { new_password: password }, "no-store");
  // Object() turns a JSON null into an empty object, so that taking it apart can't throw.
  const { error, message } = Object(await response.json());
  if (response.ok) return forgetLogout();
  if (error === "unauthorized") throw new UnauthorizedError(message);
  throw new Error("An error occurred while setting the password");
};
