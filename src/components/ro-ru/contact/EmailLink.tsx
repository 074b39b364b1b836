/*
 * Links to the sales address from the contact settings, and shows that address when no text, or an
 * empty one, is given.
 */
import { ContactLink, type ContactLinkProps } from "./ContactLink";
import { useContactInfo } from "./useContactInfo";

/** Writes to sales. */
export const EmailLink = ({ children, color }: ContactLinkProps & { children?: string }) => {
  const { salesEmail } = useContactInfo();
  return (
    <ContactLink color={color} href={`mailto:${salesEmail}`}>
      {children || salesEmail}
    </ContactLink>
  );
};
