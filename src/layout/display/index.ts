export { AppInstance } from "./AppInstance";
export { loadScreen } from "./loadScreen";
