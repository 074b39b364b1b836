/** Enough for the changes that all pages together send within a lost connection. */
const longestMemory = 1000;

/**
 * Remembers the answers to changes by the keys that the pages give them. A page sends a change again
 * when its answer was lost on the way; it is then answered as before, and nothing is stored twice.
 */
export const createAnswers = () => {
  const answers = new Map<string, Promise<Response>>();
  const start = Date.now();

  /** For how long changes have been remembered, in milliseconds. */
  const getAge = () => Date.now() - start;

  const answerOnce = async (
    key: string,
    makeChange: () => Promise<Response>,
  ): Promise<Response> => {
    const answer = answers.get(key) ?? makeChange();
    answers.set(key, answer);
    const [oldest = key] = answers.keys();
    if (answers.size > longestMemory) answers.delete(oldest);
    try {
      return (await answer).clone();
    } catch (error) {
      // Nothing was stored, so the page may try again.
      answers.delete(key);
      throw error;
    }
  };
  return { answerOnce, getAge };
};
