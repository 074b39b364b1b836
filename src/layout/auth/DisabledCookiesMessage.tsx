/*
 * Tells visitors why cookies are needed and opens the help in a new tab, so the page they came to
 * stays open.
 */
import { Link } from "@/components/ro-ru/link";
import { contactSettings } from "@/lib/settings";

export const DisabledCookiesMessage = () => (
  <>
    <p>Graindel Zuvu uses browser cookies to keep others from accessing your private data.</p>
    <p>
      To continue using Graindel Zuvu, please{" "}
      <Link href={contactSettings.cookieHelpUrl} target="_blank" rel="noopener noreferrer">
        enable cookies in your browser
      </Link>{" "}
      and refresh this page.
    </p>
  </>
);
