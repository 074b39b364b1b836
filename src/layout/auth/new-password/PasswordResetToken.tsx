/*
 * Connects the password-reset form to useNewPassword, which judges the two passwords, sends them
 * with the token and leaves the screen.
 */
import { PasswordResetTokenForm } from "./PasswordResetTokenForm";
import { useNewPassword } from "./useNewPassword";

/**
 * These keys must match the labels in PasswordResetTokenForm.
 */
const fields = { password: "", password_confirm: "" };

/** Where the link of a password-reset mail leads. */
export const PasswordResetToken = ({ token }: { token?: string }) => {
  const { submit, ...form } = useNewPassword({
    fields,
    token,
    missingToken: "No reset token detected. Please check your email and click on the link given.",
    destination: "",
  });
  return <PasswordResetTokenForm {...form} handleReset={submit} />;
};
