import { callPlugin } from "./callPlugin";
import { isModernBridge } from "./isModernBridge";

/** The installed phone app's version. The oldest apps may not know theirs. */
export const appVersion = async (): Promise<string> => {
  if (isModernBridge) return (await callPlugin<{ version: string }>("App", "getInfo")).version;
  const device = await callPlugin<{ appVersion?: string | null }>("Device", "getInfo");
  return device.appVersion ?? "4.0.0";
};
