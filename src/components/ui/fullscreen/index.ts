export { Fullscreen } from "./Fullscreen";
