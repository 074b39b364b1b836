import { useAuth } from "@/context/auth";
import { useWindow } from "@/hooks";
import { UnauthorizedError } from "@/lib/errors";
import { History } from "@/lib/history";
import { useMergedState } from "../useMergedState";
import { useSubmission } from "../useSubmission";
import { getResetErrors, type RepeatedPassword } from "../validation";

interface NewPasswordOptions<Fields> {
  /** The empty password and its repetition, by the names of the inputs. */
  fields: Fields;
  /** From the mailed link. */
  token: string | undefined;
  /** What to say without one. */
  missingToken: string;
  /** The address of the next screen. */
  destination: string;
}

const explain = (failure: unknown) =>
  failure instanceof UnauthorizedError
    ? "The password reset link has expired or is invalid. Please try requesting a new password reset email."
    : "Sorry, we couldn't reset the password. Please try again, or contact Customer Experience if the problem persists.";

/** Sets the password of the person to whom a link was mailed, and signs that person in. */
export const useNewPassword = <Fields extends RepeatedPassword>({
  fields,
  token = "",
  missingToken,
  destination,
}: NewPasswordOptions<Fields>) => {
  const { isLoggedIn, resetPassword } = useAuth();
  const { location } = useWindow();
  const [values, changeValues] = useMergedState(fields);

  const choosePassword = async ({ password }: Fields) => {
    await resetPassword({ password, token });
    History.navigate(destination, { replace: true, trigger: true });
    // The page still holds the farm of whoever was signed in before.
    if (isLoggedIn) location.reload();
  };
  const { error, formErrors, loading, setError, submit } = useSubmission<Fields>({
    validate: getResetErrors,
    send: choosePassword,
    explain,
  });

  return {
    formErrors,
    formValues: { ...values, error: token ? error : missingToken, loading },
    handleChange: (_event: unknown, changes: Partial<Fields>) => {
      changeValues(changes);
      setError("");
    },
    submit: () => submit(values),
  };
};
