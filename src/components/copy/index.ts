export { FullPageOverlay } from "./FullPageOverlay";
