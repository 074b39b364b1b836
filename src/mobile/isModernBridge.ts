import { injectedBridge } from "./injectedBridge";

/** Whether the phone app carries the platform's own plugins: only such apps have this one. */
export const isModernBridge: boolean = injectedBridge()?.isPluginAvailable?.("StatusBar") ?? false;
