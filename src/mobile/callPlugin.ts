/*
 * Sends a native call either through the bridge object on the page or through the standard
 * plugins, which load on first use.
 */
import { injectedBridge } from "./injectedBridge";
import { isModernBridge } from "./isModernBridge";

type Listener = (report: never) => void;

const callOldBridge = <Result>(
  plugin: string,
  method: string,
  options?: object,
  listener?: Listener,
): Result | Promise<Result> => {
  const bridge = injectedBridge();
  // Both functions are required, whichever the call needs. In a browser neither exists, and
  // callPlugin rejects with this error.
  if (!bridge?.nativePromise || !bridge.nativeCallback) {
    throw new Error(`${plugin}.${method} is only available inside the phone app`);
  }
  // A listener's call may return its result directly; the async caller makes it a promise.
  return listener
    ? bridge.nativeCallback<Result>(plugin, method, options, listener)
    : bridge.nativePromise<Result>(plugin, method, options);
};

/** Calls a native facility in the way that the installed phone app understands. */
export const callPlugin = async <Result>(
  plugin: string,
  method: string,
  options?: object,
  listener?: Listener,
): Promise<Result> => {
  if (!isModernBridge) return callOldBridge<Result>(plugin, method, options, listener);
  const { callStandardPlugin } = await import("./standardPlugins");
  return callStandardPlugin<Result>(plugin, method, options, listener);
};
