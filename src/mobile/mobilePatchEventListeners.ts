import { isNative } from "./isNative";

type ListenerFunction = (
  name: string,
  handler: EventListenerOrEventListenerObject | null,
  options?: AddEventListenerOptions | boolean,
) => void;

const ignoreNameless = (
  target: EventTarget,
  method: "addEventListener" | "removeEventListener",
) => {
  const kept: ListenerFunction = target[method];
  target[method] = (name: string, handler, options) => {
    if (name) kept.call(target, name, handler, options);
  };
};

/** The phone app's own listener functions fail without an event name: such calls do nothing here. */
export const mobilePatchEventListeners = (): void => {
  if (!isNative()) return;
  for (const target of [document, window]) {
    ignoreNameless(target, "addEventListener");
    ignoreNameless(target, "removeEventListener");
  }
};
