import type {
  ApolloClient,
  ErrorPolicy,
  OperationVariables,
  TypedDocumentNode,
  WatchQueryFetchPolicy,
} from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { useQuery } from "@apollo/client/react";
import { mapValues } from "lodash-es";
import { useRef } from "react";
import { statusOf } from "@/lib/ajax";
import { isRecordId } from "@/lib/isRecordId";
import { marketingClient } from "./clients";
import { followChanges } from "./clients/followChanges";

const NOT_FOUND = 404;

/** The screen tells of a record that there is not. */
const context = { mayBeGone: true };

/** Records that a screen shows, and how it stands with them. */
export interface Reading<Data> {
  /** While other records are asked for, as after a change of a filter, the former ones stay. */
  data: Data | undefined;
  /** There is nothing to show yet. */
  isLoading: boolean;
  /** There is nothing to show, as the records could not be read. */
  hasFailed: boolean;
  /** There is no such record, as the server has answered, or as its id tells. A lost answer tells nothing. */
  isUnknown: boolean;
  /** The former records are shown until the others come. */
  isChanging: boolean;
  /** What is shown is being asked for again, or could not be read anew. */
  isOutdated: boolean;
  /** Asks again for exactly these records. */
  readAgain: () => Promise<unknown>;
}

interface ReadingOptions {
  /** For records that only another server knows. */
  client?: ApolloClient;
  /** With "all", records that can't be told leave the others whole. */
  errorPolicy?: ErrorPolicy;
  /**
   * What is cached shows at once, and is asked for again each time the screen opens. For long lists
   * that their own changes keep current take "cache-first".
   */
  fetchPolicy?: WatchQueryFetchPolicy;
  /** Asks again by itself while the screen is shown, after so many milliseconds. */
  pollInterval?: number;
  /** False under a heading that changes with the records, as a year's: the former ones go at once. */
  keepsFormer?: boolean;
  skip?: boolean;
}

/** An answer that there is nothing, as GraphQL and as the other resources give it. */
const isRefusal = (error: unknown) =>
  CombinedGraphQLErrors.is(error) || statusOf(error) === NOT_FOUND;

/** An address may name "#fields/north", and the server reads no such id. */
const hasImpossibleId = (variables: OperationVariables = {}) =>
  Object.entries(variables).some(
    ([name, value]) => /^id$|Id$/.test(name) && typeof value === "number" && !isRecordId(value),
  );

/** Only a query that needs variables demands them. */
type Options<Variables> =
  Record<string, never> extends Variables
    ? [options?: ReadingOptions & { variables?: Variables }]
    : [options: ReadingOptions & { variables: Variables }];

/** Reads what a screen shows: draw it with `ReadingView`, which also shows what went wrong. */
export const useReading = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  ...options: Options<Variables>
): Reading<Data> => {
  const [given = {}]: [(ReadingOptions & { variables?: Variables })?] = options;
  const {
    client = marketingClient,
    errorPolicy,
    fetchPolicy = "cache-and-network",
    keepsFormer = true,
    pollInterval,
    skip = false,
    variables,
  } = given;
  const isImpossible = !skip && hasImpossibleId(variables);
  const result = useQuery<Data, OperationVariables>(query, {
    client,
    context,
    errorPolicy,
    fetchPolicy,
    nextFetchPolicy: followChanges,
    pollInterval,
    skip: skip || isImpossible,
    variables,
  });
  const name = JSON.stringify(variables);
  const answered = useRef<{ data: Data; name: string | undefined }>(undefined);
  const current = result.data as Data | undefined;
  if (current) answered.current = { data: current, name };

  // After a failure, records that were read before may stay; those of another question may not.
  const former = answered.current;
  const mayStay = !skip && ((keepsFormer && result.loading) || former?.name === name);
  const data = current ?? (mayStay ? former?.data : undefined);
  const hasFailed = !data && !result.loading && (isImpossible || Boolean(result.error));
  return {
    data,
    hasFailed,
    isUnknown: hasFailed && (isImpossible || isRefusal(result.error)),
    isChanging: !current && Boolean(data) && former?.name !== name,
    isLoading: !data && !skip && !isImpossible && !result.error,
    isOutdated: result.loading || Boolean(result.error),
    readAgain: () => result.refetch(),
  };
};

/** A query as the data client tells of it. */
interface PlainQuery<Data> {
  data?: Data;
  error?: unknown;
  loading: boolean;
  refetch: () => Promise<unknown>;
}

/** Makes a reading of a query that is asked otherwise, as by `useRestQuery`. */
export const toReading = <Data>({
  data,
  error,
  loading,
  refetch,
}: PlainQuery<Data>): Pick<Reading<Data>, "data" | "hasFailed" | "isLoading" | "readAgain"> => ({
  data,
  hasFailed: !data && !loading && Boolean(error),
  isLoading: !data && loading,
  readAgain: () => refetch(),
});

type DataOf<Parts> = {
  [Name in keyof Parts]: Parts[Name] extends Reading<infer Data> ? Data : never;
};

/** Makes one reading of several that a screen can't do without. Only what failed is asked for again. */
export const joinReadings = <Parts extends Record<string, Reading<unknown>>>(
  parts: Parts,
): Reading<DataOf<Parts>> => {
  const all = Object.values(parts);
  const failed = all.filter(({ hasFailed }) => hasFailed);
  const isComplete = all.every(({ data }) => data !== undefined);
  return {
    data: isComplete ? (mapValues(parts, ({ data }) => data) as DataOf<Parts>) : undefined,
    hasFailed: failed.length > 0,
    isChanging: all.some(({ isChanging }) => isChanging),
    isLoading: !isComplete && !failed.length,
    isOutdated: all.some(({ isOutdated }) => isOutdated),
    isUnknown: all.some(({ isUnknown }) => isUnknown),
    readAgain: () => Promise.all(failed.map(({ readAgain }) => readAgain())),
  };
};
