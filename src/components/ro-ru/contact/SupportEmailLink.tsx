import { ContactLink, type ContactLinkProps } from "./ContactLink";
import { useContactInfo } from "./useContactInfo";

interface SupportEmailLinkProps extends ContactLinkProps {
  children?: string;
  /** Fields of the new message, as `subject` and `body`. */
  mailtoFields?: Record<string, string>;
}

// Not URLSearchParams: mail programs show its "+" for a blank.
const queryOf = (fields: Record<string, string>): string => {
  const pairs = Object.entries(fields).map(([name, text]) => `${name}=${encodeURIComponent(text)}`);
  return pairs.length ? `?${pairs.join("&")}` : "";
};

/** Writes to support. */
export const SupportEmailLink = ({ children, mailtoFields = {}, color }: SupportEmailLinkProps) => {
  const { supportEmail } = useContactInfo();
  return (
    <ContactLink color={color} href={`mailto:${supportEmail}${queryOf(mailtoFields)}`}>
      {children || supportEmail}
    </ContactLink>
  );
};
