/**
 * Runs a few pieces of work at a time, and lets the others wait. Those who ask take turns, so that
 * nobody waits behind all that another has asked for. Of one's own pieces the latest comes first: who
 * has waited long has given up.
 */
export const createTurns = (mostAtOnce: number) => {
  const waiting = new Map<string, (() => void)[]>();
  let running = 0;

  const startNext = () => {
    const [next] = waiting;
    if (!next || running === mostAtOnce) return;
    const [owner, starts] = next;
    const start = starts.pop();
    waiting.delete(owner);
    if (starts.length) waiting.set(owner, starts);
    running++;
    start?.();
  };

  return async <Result>(owner: string, work: () => Promise<Result>) => {
    await new Promise<void>((start) => {
      waiting.set(owner, [...(waiting.get(owner) ?? []), start]);
      startNext();
    });
    try {
      return await work();
    } finally {
      running--;
      startNext();
    }
  };
};
