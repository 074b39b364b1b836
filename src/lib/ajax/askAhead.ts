import { fetchInTime } from "./fetchInTime";

const answers = new Map<string, Promise<Response>>();

/** Asks what the program will want to know first, while its scripts are still on their way. */
export const askAhead = (address: string): Promise<Response> => {
  const answer = fetchInTime(address, {}, { whole: true });
  answers.set(address, answer);
  // Whoever takes it hears of the failure.
  answer.catch(() => {});
  return answer;
};

/** The answer to a question that was asked ahead. It is given once: later ones ask anew. */
export const takeAnswer = (address: string): Promise<Response> | undefined => {
  const answer = answers.get(address);
  answers.delete(address);
  return answer;
};

/** What one session was answered doesn't hold in the next. */
export const forgetAnswers = (): void => answers.clear();
