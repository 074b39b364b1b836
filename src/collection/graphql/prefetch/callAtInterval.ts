/** Refreshes now and, once that has succeeded, every so many milliseconds until the page unloads. */
export const callAtInterval = async (
  refresh: () => Promise<void>,
  interval: number,
): Promise<void> => {
  await refresh();
  // A failed run leaves what it would have refreshed as it was; the next one tries again.
  setInterval(() => refresh().catch(() => {}), interval);
};
