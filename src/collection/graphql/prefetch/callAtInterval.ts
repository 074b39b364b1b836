/**
 * Refreshes now and then, from the end of that run on, every so many milliseconds until the page
 * unloads. A failed run leaves what it would have refreshed as it was; the next one tries again.
 */
export const callAtInterval = async (
  refresh: () => Promise<void>,
  interval: number,
): Promise<void> => {
  const attempt = () => refresh().catch(() => {});
  await attempt();
  setInterval(attempt, interval);
};
