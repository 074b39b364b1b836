export { WarningBanner } from "./WarningBanner";
