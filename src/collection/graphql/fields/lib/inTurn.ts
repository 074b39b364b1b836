const latest = new Map<number, Promise<unknown>>();

/** Runs one piece of work after the other for the same field, whatever became of the one before. */
export const inTurn = <Value>(fieldId: number, work: () => Promise<Value>): Promise<Value> => {
  const previous = latest.get(fieldId) ?? Promise.resolve();
  const next = previous.then(work, work);
  latest.set(fieldId, next);
  return next;
};
