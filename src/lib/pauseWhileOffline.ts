/** Ends after the time, or as soon as the browser is online again. */
export const pauseWhileOffline = (time: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      window.removeEventListener("online", end);
      resolve();
    };
    const timer = setTimeout(end, time);
    window.addEventListener("online", end);
  });
