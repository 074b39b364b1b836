export { getPlatform, type Platform } from "./getPlatform";
export { isNative } from "./isNative";
