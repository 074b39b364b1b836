import { injectedBridge } from "./injectedBridge";

export type Platform = "android" | "ios" | "web";

/** The phone system that the app runs on, or "web" in a browser. */
export const getPlatform = (): Platform => {
  const bridge = injectedBridge();
  const platform = bridge?.getPlatform?.() ?? bridge?.platform;
  return platform === "android" || platform === "ios" ? platform : "web";
};
