/** Counts milliseconds. A page that is busy for longer feels stuck. */
const LONGEST_PIECE = 10;

/** Lets the page answer its user. Timers would wait longer each time. */
const breathe = () =>
  new Promise<void>((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(null);
  });

/** Gives a function to await after each small step of a long work. It rests when it is time. */
export const startLongWork = () => {
  let start = performance.now();
  return async (): Promise<void> => {
    if (performance.now() - start < LONGEST_PIECE) return;
    await breathe();
    start = performance.now();
  };
};
