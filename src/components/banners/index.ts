export { PrimaryBanner } from "./PrimaryBanner";
export { PrimaryBannerMessage } from "./PrimaryBannerMessage";
