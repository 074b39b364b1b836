export { ControlGroup } from "./ControlGroup";
