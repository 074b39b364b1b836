/** Runs the action until it succeeds, at most so many times; then fails as its last attempt did. */
export const retry = async (action: () => Promise<void>, attempts: number): Promise<void> => {
  try {
    await action();
  } catch (error) {
    if (attempts <= 1) throw error;
    await retry(action, attempts - 1);
  }
};
