/*
 * Shows the two fields for replacing a forgotten password, and the general support sentence
 * without a help link.
 */
import { AuthForm, type AuthFormProps } from "../AuthForm";
import { FooterMessage } from "../FooterMessage";
import type { FormProgress } from "../FormProgress";
import type { FieldErrors } from "../validation";
import { NewPasswordFields } from "./NewPasswordFields";

interface PasswordResetTokenFormProps {
  formErrors: FieldErrors;
  formValues: FormProgress;
  handleChange: AuthFormProps["onChange"];
  handleReset: AuthFormProps["onSubmit"];
}

/**
 * Each key becomes the name and id of an input and is looked up in formErrors; their order is the
 * order on the screen.
 */
const labels = { password: "New Password", password_confirm: "Confirm Password" };

/**
 * The button waits until no error stands, whereas the fields are disabled only during a request.
 */
export const PasswordResetTokenForm = ({
  formErrors,
  formValues: { error, loading },
  handleChange,
  handleReset,
}: PasswordResetTokenFormProps) => (
  <AuthForm
    action="Reset"
    disabled={loading || Boolean(error)}
    error={error}
    footer={<FooterMessage />}
    label="Reset Password"
    onChange={handleChange}
    onSubmit={handleReset}
  >
    <NewPasswordFields labels={labels} errors={formErrors} disabled={loading} />
  </AuthForm>
);
