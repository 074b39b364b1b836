/*
 * Keeps the typed address, asks the server to mail a link to it and then switches the form to its
 * closing view.
 */
import { useState } from "react";
import { useAuth } from "@/context/auth";
import { useSubmission } from "../useSubmission";
import { getEmailErrors } from "../validation";
import { PasswordResetForm } from "./PasswordResetForm";

/** Has a link mailed for choosing a new password. */
export const PasswordReset = () => {
  const { getPasswordResetToken } = useAuth();
  const [email, setEmail] = useState("");
  const [done, setDone] = useState(false);
  const { error, formErrors, loading, submit } = useSubmission({
    validate: getEmailErrors,
    // The view changes only after the request has succeeded; a failure skips setDone and keeps the
    // form with its address.
    send: async () => {
      await getPasswordResetToken(email);
      setDone(true);
    },
    // The cause is ignored, so each failure reads the same.
    explain: () => "There was an issue processing the request.",
  });

  return (
    <PasswordResetForm
      formErrors={formErrors}
      formValues={{ done, email, error, loading }}
      handleChange={(_event, changes) => setEmail(changes.email)}
      handleReset={() => submit({ email })}
    />
  );
};
