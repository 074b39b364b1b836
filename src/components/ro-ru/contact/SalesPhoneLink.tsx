/*
 * Links to the sales number, which the settings hold twice: one form to dial and one to read.
 */
import { ContactLink, type ContactLinkProps } from "./ContactLink";
import { useContactInfo } from "./useContactInfo";

/** Calls sales. */
export const SalesPhoneLink = ({ color }: ContactLinkProps) => {
  const { salesPhone, salesPhoneFormatted } = useContactInfo();
  return (
    <ContactLink color={color} href={`tel:${salesPhone}`}>
      {salesPhoneFormatted}
    </ContactLink>
  );
};
