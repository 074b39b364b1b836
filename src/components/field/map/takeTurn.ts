const waiting = new Set<() => void>();
let isBusy = false;

const callNext = () => {
  const [action] = waiting;
  isBusy = action !== undefined;
  if (!action) return;
  waiting.delete(action);
  setTimeout(callNext);
  action();
};

/**
 * Does something costly at once, or after what others have asked for. Each has a task of its own, so
 * that the page answers in between. Returns the function that calls it off.
 */
export const takeTurn = (action: () => void): (() => void) => {
  waiting.add(action);
  if (!isBusy) callNext();
  return () => {
    waiting.delete(action);
  };
};
