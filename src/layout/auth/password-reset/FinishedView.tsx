import { Button } from "@/components/ro-ru/button";
import { Logo } from "@/components/ro-ru/logo";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { AuthSheet } from "../AuthSheet";
import { styles } from "../authStyles";

const focus = (heading: HTMLHeadingElement | null) => heading?.focus();

/** Stands in place of the form, once the mail is on its way. */
export const FinishedView = ({ email }: { email: string }) => {
  const { css } = kitStyleSheet;
  return (
    <AuthSheet>
      <Logo size="sm" />
      {/* The field that had the focus is gone. */}
      <h1 ref={focus} tabIndex={-1} className={css(styles.finishedHeading)}>
        Thanks
      </h1>
      <p className={css(styles.copyText)}>
        Please check your email. We've sent password reset instructions to {email}.
      </p>
      <Button color="primary" display="block" size="lg" route="login" trigger>
        Return to login
      </Button>
    </AuthSheet>
  );
};
