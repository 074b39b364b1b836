import type { ApolloClient } from "@apollo/client";
import { askForRepetition, isUnanswered } from "@/lib/ajax";

const SHORTEST_PAUSE = 5000;
const LONGEST_PAUSE = 60_000;

const healing = new WeakSet<ApolloClient>();

/** Nobody waits any longer once the browser says that there is a network again. */
const pauseWhileOffline = (time: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      window.removeEventListener("online", end);
      resolve();
    };
    const timer = setTimeout(end, time);
    window.addEventListener("online", end);
  });

const listUnanswered = (client: ApolloClient) =>
  [...client.getObservableQueries()].filter((question) =>
    isUnanswered(question.getCurrentResult().error),
  );

/**
 * Asks again what the screens show and got no answer to, once the server can be reached: nobody has to
 * press "Try again" after each dead spot. A question that still gets no answer is asked less and less often.
 */
export const rereadUnanswered = async (client: ApolloClient): Promise<void> => {
  if (healing.has(client)) return;
  healing.add(client);
  let time = SHORTEST_PAUSE;
  do {
    await pauseWhileOffline(time);
    const questions = listUnanswered(client);
    if (!questions.length || (await askForRepetition()) === "unreachable") continue;
    // Each screen tells by itself what it still could not read.
    await Promise.allSettled(questions.map((question) => question.refetch()));
    time = Math.min(time * 2, LONGEST_PAUSE);
  } while (listUnanswered(client).length);
  healing.delete(client);
};
