export { ControlButton } from "./ControlButton";
