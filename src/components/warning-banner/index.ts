export { JointRetry } from "./JointRetry";
export { WarningBanner } from "./WarningBanner";
