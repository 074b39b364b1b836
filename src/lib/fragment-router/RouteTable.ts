import type { QueryParams } from "@/lib/query-string";
import type { RouteArguments } from "./Route";

type Optional<Segments extends string[]> = {
  [Index in keyof Segments]: Segments[Index] | undefined;
};

/** What the pattern's named segments give, in their order. */
type SegmentsOf<Pattern extends string> =
  Pattern extends `${infer Before}(${infer Inside})${infer After}`
    ? [...SegmentsOf<Before>, ...Optional<SegmentsOf<Inside>>, ...SegmentsOf<After>]
    : Pattern extends `${string}:${string}/${infer Rest}`
      ? [string, ...SegmentsOf<Rest>]
      : Pattern extends `${string}${":" | "*"}${string}`
        ? [string]
        : [];

/**
 * Screens by the pattern of their address, the first that fits is taken. ":name" is one segment,
 * "*name" the rest, parentheses hold what may be missing. A callback gets the named segments and
 * last the query, if there is one.
 */
export type RouteTable<Pattern extends string> = {
  [Each in Pattern]: (...args: [...SegmentsOf<Each>, query: QueryParams | undefined]) => unknown;
};

/** The same table for those who run it: the arguments fit, as they were read by the pattern. */
export type RunnableTable = Record<string, { call(...args: RouteArguments): unknown }["call"]>;
