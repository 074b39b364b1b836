export { JointRetry } from "./JointRetry";
export { RetryBanner } from "./RetryBanner";
export { WarningBanner } from "./WarningBanner";
