/** Fails at once when the user gives up, though the answer may still come. */
export const untilGivenUp = <Answer>(
  answer: Promise<Answer>,
  signal?: AbortSignal | null,
): Promise<Answer> => {
  if (!signal) return answer;
  const givingUp = new Promise<never>((_, reject) => {
    const fail = () => reject(signal.reason);
    if (signal.aborted) fail();
    else signal.addEventListener("abort", fail);
  });
  return Promise.race([answer, givingUp]);
};
