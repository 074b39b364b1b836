export { BlankDetail } from "./BlankDetail";
export { DetailsWidget } from "./DetailsWidget";
export { FailedDetail } from "./FailedDetail";
export { ListWrapper } from "./ListWrapper";
