import { ApolloLink, type Reference } from "@apollo/client";
import { type DocumentNode, type FieldNode, Kind, OperationTypeNode } from "graphql";
import { map, Observable, switchMap, tap } from "rxjs";
import { startLongWork } from "@/lib/longWork";
import { defaultCache } from "../../cache";
import type { KeptList } from "../../policies/longList";

type CacheRecord = { __typename: string; id: number };

/** Lists with a record for each field, by the operation that reads them. None has computed fields. */
const lists: Record<string, string> = {
  GetFieldCrops: "fieldCrops",
  getNodeCrops: "fieldCrops",
  getBasicFieldsData: "fields",
};

/** Shorter ones are taken in before anybody notices. */
const LONG = 100;

/** What the document selects of each record in a list, as a document of its own. */
const selectRecord = (document: DocumentNode, list: string): DocumentNode => ({
  ...document,
  definitions: document.definitions.map((definition) => {
    if (definition.kind !== Kind.OPERATION_DEFINITION) return definition;
    const field = definition.selectionSet.selections.find(
      (selection): selection is FieldNode =>
        selection.kind === Kind.FIELD && (selection.alias ?? selection.name).value === list,
    );
    return { ...definition, selectionSet: field?.selectionSet ?? definition.selectionSet };
  }),
});

/** Puts a record into the cache and reads it, which the cache remembers for the whole list. */
const createKeeper = ({ query, variables }: ApolloLink.Operation, list: string) => {
  const document = selectRecord(query, list);
  return (record: CacheRecord): Reference => {
    const id = defaultCache.identify(record) ?? "";
    const place = { id, query: document, variables };
    defaultCache.writeQuery({ ...place, broadcast: false, data: record });
    // It would stay in memory for good.
    defaultCache.release(id);
    defaultCache.readQuery(place, true);
    return { __ref: id };
  };
};

/** Ends at once what is under way. */
const endings = new Set<() => void>();
const endAll = () => {
  for (const end of endings) end();
};

const takeIn = (operation: ApolloLink.Operation, list: string, records: readonly CacheRecord[]) =>
  new Observable<KeptList>((subscriber) => {
    const keep = createKeeper(operation, list);
    const keptList: Reference[] = [];
    const keepNext = () => keptList.push(keep(records[keptList.length]));

    const end = () => {
      while (keptList.length < records.length) keepNext();
      subscriber.next({ keptList });
      subscriber.complete();
    };
    const work = async () => {
      const restInTime = startLongWork();
      while (keptList.length < records.length) {
        keepNext();
        await restInTime();
        if (subscriber.closed) return;
      }
      end();
    };
    endings.add(end);
    work().catch((error) => subscriber.error(error));
    return () => endings.delete(end);
  });

/**
 * Puts the records of a long list into the cache one by one, with rests between them: all at once they
 * block the page. The answer then goes on with an empty list, and `longList` fills it.
 */
export const longListsLink = new ApolloLink((operation, forward) => {
  if (operation.operationType === OperationTypeNode.MUTATION) {
    // A list that came before the change must not put older values over it.
    return forward(operation).pipe(tap({ error: endAll, next: endAll }));
  }
  const list = lists[operation.operationName ?? ""];
  if (!list) return forward(operation);
  return forward(operation).pipe(
    switchMap((result) => {
      const records = result.data?.[list];
      if (!(records?.length > LONG)) return [result];
      return takeIn(operation, list, records).pipe(
        map((extensions) => ({ ...result, data: { ...result.data, [list]: [] }, extensions })),
      );
    }),
  );
});
