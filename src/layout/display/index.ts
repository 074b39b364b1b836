export { AppInstance } from "./AppInstance";
