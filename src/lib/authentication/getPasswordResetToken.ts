import { postJson } from "./postJson";

/** Has the server mail a link for setting a new password. */
export const getPasswordResetToken = async (email: string): Promise<unknown> => {
  const response = await postJson("password/reset", { email }, "no-store");
  if (!response.ok) throw new Error("An error occurred while requesting password reset token");
  return response.json();
};
