/*
 * Puts the way to a forgotten password under the login form, with the privacy policy and the terms
 * below it. A click on the first link also calls trackReset, which LoginPage supplies through
 * LoginForm.
 */
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { contactSettings } from "@/lib/settings";
import { styles } from "../authStyles";
import { FooterMessage } from "../FooterMessage";

/**
 * The legal pages open in a new tab, which gets neither a handle on this window nor a referrer.
 */
const outside = { target: "_blank", rel: "noopener noreferrer" };

export const LoginFooter = ({ trackReset }: { trackReset: () => void }) => (
  <>
    <FooterMessage
      link="#password/reset"
      message="Did you forget your password?"
      onClick={trackReset}
    />
    <div className={kitStyleSheet.css(styles.footerContainer)}>
      <Link {...outside} href={contactSettings.privacyUrl} style={{ marginRight: "12px" }}>
        privacy policy
      </Link>
      <Link {...outside} href={contactSettings.termsUrl} style={{ marginLeft: "12px" }}>
        terms of service
      </Link>
    </div>
  </>
);
