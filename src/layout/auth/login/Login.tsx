import { useAuth } from "@/context/auth";
import { useBoolean } from "@/hooks";
import { LOGIN_FORGOT_PASSWORD_PRESS, LOGIN_LOGIN } from "@/lib/metrics";
import { useSubmission } from "../useSubmission";
import { getEmailErrors } from "../validation";
import { type Credentials, LoginForm } from "./LoginForm";

const FAILURE = "Sorry, we couldn't log you in. Please check your login credentials and try again.";

/** Signs a visitor in; then the page starts anew. */
export const Login = () => {
  const { login } = useAuth();
  const [obfuscatePassword, { toggle }] = useBoolean(true);

  const logIn = async (credentials: Credentials) => {
    setError("");
    try {
      await login(credentials);
    } catch (failure) {
      LOGIN_LOGIN.track({ email: credentials.email, outcome: "failure" });
      throw failure;
    }
  };
  const { error, formErrors, loading, setError, submit } = useSubmission({
    validate: getEmailErrors,
    send: logIn,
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
