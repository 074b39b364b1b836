/*
 * Keeps the new account's values while they are typed, registers them once they are valid and
 * moves on to the survey. Changes are merged into the account, so a change to one field leaves the
 * others as they were.
 */
import { useAuth } from "@/context/auth";
import { useBoolean, useWindow } from "@/hooks";
import { History } from "@/lib/history";
import { useMergedState } from "../useMergedState";
import { useSubmission } from "../useSubmission";
import { getSignUpErrors } from "../validation";
import { RegistrationFailure } from "./RegistrationFailure";
import { SignUpForm } from "./SignUpForm";

/**
 * The keys are also the names of the inputs in SignUpForm and of the errors.
 */
const emptyAccount = {
  email: "",
  first_name: "",
  last_name: "",
  password: "",
  phone: "",
  postal_code: "",
};

/** Creates an account with a farm; then the page starts anew on the survey. */
export const SignUp = () => {
  const { register } = useAuth();
  const { location } = useWindow();
  const [account, changeAccount] = useMergedState(emptyAccount);
  const [obfuscatePassword, { toggle }] = useBoolean(true);

  const createAccount = async (values: typeof emptyAccount) => {
    // The form asks for the password once, so its repetition is filled in here.
    await register({ ...values, passwordConfirm: values.password });
    History.navigate("fields/survey", { replace: true, trigger: true });
    // Must follow the navigation, so that the page loads at the survey's address and not at the
    // sign-up form again. Replacing the history entry keeps the Back button from returning there.
    location.reload();
  };
  const { error, formErrors, loading, submit } = useSubmission({
    validate: getSignUpErrors,
    send: createAccount,
    explain: () => <RegistrationFailure />,
  });

  return (
    <SignUpForm
      formErrors={formErrors}
      formValues={{ ...account, error, loading }}
      handleChange={(_event, changes) => changeAccount(changes)}
      handlePasswordFieldToggle={toggle}
      handleSubmit={() => submit(account)}
      obfuscatePassword={obfuscatePassword}
    />
  );
};
