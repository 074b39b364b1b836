export { isBanner } from "./Banner";
export { PrimaryBanner } from "./PrimaryBanner";
export { PrimaryBannerMessage } from "./PrimaryBannerMessage";
