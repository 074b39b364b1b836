/*
 * Asks for the address to which the reset link goes, or, when that is done, shows the confirmation
 * instead. PasswordReset owns the state and passes it in with the handlers.
 */
import type { FormProps } from "@/components/ro-ru/form";
import { contactSettings } from "@/lib/settings";
import { AuthForm } from "../AuthForm";
import { FooterMessage } from "../FooterMessage";
import type { FormProgress } from "../FormProgress";
import { TextField } from "../TextField";
import type { FieldErrors } from "../validation";
import { FinishedView } from "./FinishedView";

interface PasswordResetFormProps {
  formErrors: FieldErrors;
  /**
   * The address is needed here for the confirmation, not for the input, which isn't given a value.
   */
  formValues: FormProgress & { done: boolean; email: string };
  handleChange: FormProps["onChange"];
  handleReset: () => void;
}

export const PasswordResetForm = ({
  formErrors,
  formValues: { done, email, error, loading },
  handleChange,
  handleReset,
}: PasswordResetFormProps) => {
  // Returning here removes the whole form, including fields that are still disabled, since loading
  // stays true after a success.
  if (done) return <FinishedView email={email} />;
  return (
    <AuthForm
      action="Reset Password"
      copy="Enter your email address below. We'll send you password reset instructions."
      disabled={loading}
      error={error}
      footer={<FooterMessage link={contactSettings.supportUrl} message="Need some help?" />}
      label="Forgot your password?"
      onChange={handleChange}
      onSubmit={handleReset}
    >
      <TextField
        label="Your Email"
        name="email"
        type="email"
        autoComplete="username"
        error={formErrors.email}
        disabled={loading}
      />
    </AuthForm>
  );
};
