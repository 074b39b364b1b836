import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { isDeclined, statusOf } from "@/lib/ajax";
import { getCancelSignal } from "@/lib/saving";
import { marketingClient } from "./clients";
import { listShown } from "./listShown";

interface Deletion<Variables extends OperationVariables> {
  /** The records' type, by which the cache knows them. */
  __typename: string;
  ids: readonly number[];
  mutation: TypedDocumentNode<unknown, Variables>;
  /** Names the ids as the mutation does. */
  toVariables: (ids: number[]) => Variables;
  /** Takes the place of the data client's own words. */
  failureMessage?: string;
  /** Queries that are asked again where a screen shows them. */
  refetchQueries?: string[];
}

const NOT_FOUND = 404;

/** Whether what a plain request was to delete has gone: by this request, or before it. */
export const isDeleted = async (response: Response): Promise<boolean> => {
  if (response.status === NOT_FOUND) return true;
  return response.ok && !isDeclined(await response.json().catch(() => undefined));
};

/**
 * The page of a record still shows it until the user is led away. It must not ask for the record once more,
 * only to hear that there is none.
 */
const stopAskingFor = (__typename: string, ids: readonly number[]): void => {
  const isDeleted = (record: unknown) =>
    Object(record).__typename === __typename && ids.includes(Object(record).id);
  for (const question of marketingClient.getObservableQueries()) {
    const { data } = question.getCurrentResult();
    if (Object.values(data ?? {}).some(isDeleted)) question.reobserve({ fetchPolicy: "standby" });
  }
};

/**
 * Deletes records, and takes them out of every cached list. What has gone already counts as deleted:
 * somebody was quicker, or the answer to an earlier try was lost.
 */
export const deleteRecords = async <Variables extends OperationVariables>(
  deletion: Deletion<Variables>,
): Promise<void> => {
  const { __typename, failureMessage, ids, mutation, refetchQueries = [], toVariables } = deletion;
  try {
    await marketingClient.mutate<unknown, OperationVariables>({
      context: { failureMessage, fetchOptions: { signal: getCancelSignal() }, mayBeGone: true },
      mutation,
      variables: toVariables([...ids]),
    });
  } catch (error) {
    if (statusOf(error) !== NOT_FOUND) throw error;
    // The server has kept the others: each is deleted by itself.
    if (ids.length > 1) {
      for (const id of ids) await deleteRecords({ ...deletion, ids: [id] });
      return;
    }
  }
  stopAskingFor(__typename, ids);
  const { cache } = marketingClient;
  cache.batch({
    update: () => {
      for (const id of ids) cache.evict({ id: cache.identify({ __typename, id }) });
      cache.gc();
    },
  });
  // What was deleted stays so, whether the lists can be read again or not.
  marketingClient.refetchQueries({ include: listShown(refetchQueries) }).catch(() => {});
};
