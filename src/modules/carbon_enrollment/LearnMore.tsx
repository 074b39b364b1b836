import { enrollmentStyles } from "@/components/enrollment";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/** Opens the partner's own page beside this one. */
export const LearnMore = ({ children, href }: { children: string; href: string }) => (
  <a
    className={kitStyleSheet.css(enrollmentStyles.blueText)}
    href={href}
    rel="noopener noreferrer"
    target="_blank"
  >
    {children}
  </a>
);
