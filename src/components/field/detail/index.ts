export { BlankDetail } from "./BlankDetail";
export { DetailsWidget } from "./DetailsWidget";
export { FailedDetail } from "./FailedDetail";
export { JointRetry } from "./JointRetry";
export { ListWrapper } from "./ListWrapper";
