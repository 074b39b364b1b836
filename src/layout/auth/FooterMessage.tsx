import type { MouseEventHandler } from "react";
import { SupportSentence } from "@/components/ro-ru/contact";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { styles } from "./authStyles";

interface FooterMessageProps {
  link?: string;
  /** The text of the help link; there is none without it. */
  message?: string;
  onClick?: MouseEventHandler<HTMLAnchorElement>;
}

/** Where to find help, at the end of a form. */
export const FooterMessage = ({ link, message, onClick }: FooterMessageProps) => {
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.footerContainer, styles.copyText)}>
      {message && (
        <Link href={link} onClick={onClick} rel="noopener noreferrer">
          {message}
        </Link>
      )}
      <p className={css(styles.contactText)}>
        <SupportSentence />
      </p>
    </div>
  );
};
