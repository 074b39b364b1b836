import { isUnanswered } from "@/lib/ajax";

const MINUTE = 60_000;

/**
 * Refreshes now and then, from the end of that run on, every so many milliseconds until the page
 * unloads. A failed run leaves what it would have refreshed as it was. Nobody waits a day for the next:
 * it is tried again after ten minutes, and without a connection as soon as there is one.
 */
export const callAtInterval = async (
  refresh: () => Promise<void>,
  interval: number,
): Promise<void> => {
  let timer: ReturnType<typeof setTimeout>;
  const attempt = async (): Promise<void> => {
    clearTimeout(timer);
    try {
      await refresh();
    } catch (error) {
      window.addEventListener("online", attempt, { once: true });
      const pause = isUnanswered(error) ? MINUTE : 10 * MINUTE;
      if (pause < interval) timer = setTimeout(attempt, pause);
    }
  };
  await attempt();
  setInterval(attempt, interval);
};
