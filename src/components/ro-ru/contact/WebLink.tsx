import { ContactLink, type ContactLinkProps } from "./ContactLink";

export interface WebLinkProps extends ContactLinkProps {
  children: string;
}

/** Opens a page of the company beside the application, which it can neither see nor steer. */
export const WebLink = (props: WebLinkProps & { href: string }) => (
  <ContactLink {...props} target="_blank" rel="noopener noreferrer" />
);
