const turns = new Map<string, Promise<unknown>>();

/** Begins the work when all earlier work of the same name has ended, however that went. */
export const inOrder = async <Result>(
  name: string,
  work: () => Promise<Result>,
): Promise<Result> => {
  const turn = (turns.get(name) ?? Promise.resolve()).then(work, work);
  turns.set(name, turn);
  try {
    return await turn;
  } finally {
    if (turns.get(name) === turn) turns.delete(name);
  }
};
