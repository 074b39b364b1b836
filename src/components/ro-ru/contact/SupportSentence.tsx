import { SupportEmailLink } from "./SupportEmailLink";
import { SupportLink } from "./SupportLink";
import { SupportPhoneLink } from "./SupportPhoneLink";

/** Tells where to find help, at the end of a form or menu. */
export const SupportSentence = () => (
  <>
    If you need support, please visit our <SupportLink>support site</SupportLink>, or contact us at{" "}
    <SupportEmailLink /> or <SupportPhoneLink />.
  </>
);
