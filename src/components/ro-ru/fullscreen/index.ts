export { FocusKeeper } from "./FocusKeeper";
export { Fullscreen } from "./Fullscreen";
export { FullscreenContainer } from "./FullscreenContainer";
export { type FullscreenHandle, useFullscreenHandle } from "./useFullscreenHandle";
