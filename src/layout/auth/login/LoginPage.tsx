/*
 * Holds the state of the login screen and links the form to the logIn function it is given. A
 * submission runs through useSubmission, which validates the address, calls send and turns a
 * failure into the fixed message.
 */
import { useBoolean } from "@/hooks/useBoolean";
import { LOGIN_FORGOT_PASSWORD_PRESS, LOGIN_LOGIN } from "@/lib/metrics";
import { useSubmission } from "../useSubmission";
import { getEmailErrors } from "../validation";
import { type Credentials, LoginForm } from "./LoginForm";

const FAILURE = "Sorry, we couldn't log you in. Please check your login credentials and try again.";

interface LoginPageProps {
  logIn: (credentials: Credentials) => Promise<void>;
}

/** Asks a visitor to sign in. The data client is none of its business: it may not have loaded yet. */
export const LoginPage = ({ logIn }: LoginPageProps) => {
  const [obfuscatePassword, { toggle }] = useBoolean(true);

  const send = async (credentials: Credentials) => {
    // Removes the message of the last attempt while the new one is out. The setter is declared
    // further down, which works because send runs only after the render has finished.
    setError("");
    try {
      await logIn(credentials);
    } catch (failure) {
      LOGIN_LOGIN.track({ email: credentials.email, outcome: "failure" });
      // Without this, useSubmission would take the attempt for a success: no message would appear
      // and the form would stay disabled.
      throw failure;
    }
  };
  const { error, formErrors, loading, setError, submit } = useSubmission({
    validate: getEmailErrors,
    send,
    explain: () => FAILURE,
  });

  return (
    <LoginForm
      formErrors={formErrors}
      formValues={{ error, loading }}
      handleLogin={submit}
      handlePasswordFieldToggle={toggle}
      obfuscatePassword={obfuscatePassword}
      trackReset={() => LOGIN_FORGOT_PASSWORD_PRESS.track()}
    />
  );
};
