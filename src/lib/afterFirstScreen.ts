import { EventChannel } from "@/lib/channel";

/** A start that fails shows no screen, and is to be reported all the same. */
const LONGEST_START = 10_000;

const waitForScreen = () =>
  new Promise<void>((resolve) => {
    EventChannel.getChannel("app").after("ready", () => resolve());
    setTimeout(resolve, LONGEST_START);
  });

const waitForIdle = () =>
  new Promise<void>((resolve) => {
    if ("requestIdleCallback" in window) requestIdleCallback(() => resolve(), { timeout: 3000 });
    else setTimeout(resolve, 500);
  });

let idle: Promise<void> | undefined;

/** The moment for what users don't wait for: the first screen stands, and nothing else is to do. */
export const afterFirstScreen = (): Promise<void> => {
  idle ??= waitForScreen().then(waitForIdle);
  return idle;
};
