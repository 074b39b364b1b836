import { useContactInfo } from "./useContactInfo";
import { WebLink, type WebLinkProps } from "./WebLink";

/** Opens the support site. */
export const SupportLink = (props: WebLinkProps) => (
  <WebLink {...props} href={useContactInfo().supportUrl} />
);
