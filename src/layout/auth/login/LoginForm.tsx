/*
 * Lays out the login form and turns its submission into credentials. The inputs are uncontrolled:
 * nothing follows the typing, and the values are read from the form element at the moment it is
 * submitted. State such as errors, progress and the visibility of the password comes from
 * LoginPage through the props.
 */
import type { FormEvent } from "react";
import { Link } from "@/components/ro-ru/link";
import { AuthForm } from "../AuthForm";
import type { FormProgress } from "../FormProgress";
import { PasswordField } from "../PasswordField";
import { TextField } from "../TextField";
import type { FieldErrors } from "../validation";
import { LoginFooter } from "./LoginFooter";

export interface Credentials {
  /**
   * Already without blanks at its ends when readCredentials has made it.
   */
  email: string;
  password: string;
}

interface LoginFormProps {
  /**
   * Messages by the name of the input; this form shows the one for the email only.
   */
  formErrors: FieldErrors;
  formValues: FormProgress;
  handleLogin: (credentials: Credentials) => void;
  handlePasswordFieldToggle: () => void;
  obfuscatePassword: boolean;
  trackReset: () => void;
}

/** As the inputs hold them now: a password manager may have filled them without a word. */
const readCredentials = ({ currentTarget }: FormEvent<HTMLFormElement>): Credentials => {
  // FormData finds the inputs by name and leaves out disabled ones, so it must be read before
  // loading disables them.
  const fields = new FormData(currentTarget);
  return { email: String(fields.get("email")).trim(), password: String(fields.get("password")) };
};

/**
 * While a request is out, the toggle is withheld as well as the fields being disabled, so the
 * button to show the password disappears until the request fails.
 */
export const LoginForm = ({
  formErrors,
  formValues: { error, loading },
  handleLogin,
  handlePasswordFieldToggle,
  obfuscatePassword,
  trackReset,
}: LoginFormProps) => {
  return (
    <AuthForm
      action="Sign in"
      copy={
        <>
          Don’t have an account? <Link href="/#signup">Create an account</Link>
        </>
      }
      disabled={loading}
      error={error}
      footer={<LoginFooter trackReset={trackReset} />}
      label="Sign in to Graindel Zuvu"
      onSubmit={(event) => handleLogin(readCredentials(event))}
    >
      <TextField
        label="Email"
        name="email"
        type="email"
        error={formErrors.email}
        disabled={loading}
      />
      <PasswordField
        autoComplete="current-password"
        disabled={loading}
        obfuscatePassword={obfuscatePassword}
        onToggle={loading ? undefined : handlePasswordFieldToggle}
      />
    </AuthForm>
  );
};
