import type { ApolloClient } from "@apollo/client";
import { askForRepetition, isUnanswered, statusOf } from "@/lib/ajax";
import { pauseWhileOffline } from "@/lib/pauseWhileOffline";

const SHORTEST_PAUSE = 5000;
const LONGEST_PAUSE = 60_000;

const healing = new WeakSet<ApolloClient>();
const asking = new WeakSet<ApolloClient>();

/** No answer came, or the server has failed at it: the same question may be answered later. */
export const mayPass = (error: unknown): boolean =>
  isUnanswered(error) || Number(statusOf(error)) >= 500;

/** Whether the failures of these moments have been told before. */
export const isRereading = (client: ApolloClient): boolean => asking.has(client);

const listFailed = (client: ApolloClient) =>
  [...client.getObservableQueries()].filter((question) =>
    mayPass(question.getCurrentResult().error),
  );

/**
 * Asks again what the screens show and could not read, once the server can be reached: nobody has to
 * press "Try again" after each dead spot. A question that still fails is asked less and less often.
 */
export const rereadFailed = async (client: ApolloClient): Promise<void> => {
  if (healing.has(client)) return;
  healing.add(client);
  let time = SHORTEST_PAUSE;
  do {
    await pauseWhileOffline(time);
    const questions = listFailed(client);
    if (!questions.length || (await askForRepetition()) === "unreachable") continue;
    asking.add(client);
    // Each screen tells by itself what it still could not read.
    await Promise.allSettled(questions.map((question) => question.refetch()));
    asking.delete(client);
    time = Math.min(time * 2, LONGEST_PAUSE);
  } while (listFailed(client).length);
  healing.delete(client);
};
