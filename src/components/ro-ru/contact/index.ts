export { EmailLink } from "./EmailLink";
export { PrivacyLink } from "./PrivacyLink";
export { SalesPhoneLink } from "./SalesPhoneLink";
export { SupportEmailLink } from "./SupportEmailLink";
export { SupportLink } from "./SupportLink";
export { SupportPhoneLink } from "./SupportPhoneLink";
export { SupportSentence } from "./SupportSentence";
export { useContactInfo } from "./useContactInfo";
