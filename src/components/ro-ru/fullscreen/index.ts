export { FocusKeeper } from "./FocusKeeper";
export { Fullscreen } from "./Fullscreen";
export { FullscreenContainer } from "./FullscreenContainer";
export { useFullscreenHandle } from "./useFullscreenHandle";
