export { withMarketingCheck } from "./withMarketingCheck";
export { withZipCodeProtection } from "./withZipCodeProtection";
