import { useContactInfo } from "./useContactInfo";
import { WebLink, type WebLinkProps } from "./WebLink";

/** Opens the company's policies. */
export const PrivacyLink = (props: WebLinkProps) => (
  <WebLink {...props} href={useContactInfo().privacyUrl} />
);
