import { EventChannel } from "@/lib/channel";
import { whenIdle } from "./whenIdle";

/** A start that fails shows no screen, and is to be reported all the same. */
const LONGEST_START = 10_000;

const waitForScreen = () =>
  new Promise<void>((resolve) => {
    EventChannel.getChannel("app").after("ready", () => resolve());
    setTimeout(resolve, LONGEST_START);
  });

/** Further down a page loads when it is scrolled to. */
const isLoading = () =>
  [...document.querySelectorAll("#main [role=status]")].some(
    (element) => element.getBoundingClientRect().top < window.innerHeight,
  );

/** On a weak line the screen has more use for it than what comes after. */
const waitForRecords = async () => {
  const end = Date.now() + LONGEST_START;
  while (isLoading() && Date.now() < end) {
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
};

let idle: Promise<void> | undefined;

/** The moment for what users don't wait for: the first screen stands, and nothing else is to do. */
export const afterFirstScreen = (): Promise<void> => {
  idle ??= waitForScreen().then(waitForRecords).then(whenIdle);
  return idle;
};
