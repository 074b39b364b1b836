/*
 * Words a failed registration for the error slot of the sign-up form: two sentences, each on its
 * own line, the second with a link to the password reset.
 */
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { styles } from "../authStyles";

export const RegistrationFailure = () => {
  const line = kitStyleSheet.css(styles.errorText);
  return (
    <>
      <span className={line}>
        Registration failed. Please verify that the email address you are using isn't already
        registered.
      </span>
      <span className={line}>
        If you forgot your password, <Link href="/#password/reset">click here</Link>.
      </span>
    </>
  );
};
