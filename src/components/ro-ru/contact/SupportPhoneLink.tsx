/*
 * Links to the support number, dialled in one form of the settings and shown in the other.
 */
import { ContactLink, type ContactLinkProps } from "./ContactLink";
import { useContactInfo } from "./useContactInfo";

/** Calls support. */
export const SupportPhoneLink = ({ color }: ContactLinkProps) => {
  const { supportPhone, supportPhoneFormatted } = useContactInfo();
  return (
    <ContactLink color={color} href={`tel:${supportPhone}`}>
      {supportPhoneFormatted}
    </ContactLink>
  );
};
