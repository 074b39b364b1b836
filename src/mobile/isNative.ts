import { getPlatform } from "./getPlatform";

/** Whether the program runs inside the phone app. */
export const isNative = (): boolean => getPlatform() !== "web";
