import type { GraphQLResolveInfo } from "graphql";
import type { Guards } from "./session/rights.ts";
import type { RecordRules, Services, Visit } from "./visit.ts";

export const endpoints = {
  main: "/v2.0/grain-marketing/graphql",
  "zenthra-plus": "/v2.0/zenthra-plus/graphql",
  forecast: "/v2.0/forecast/graphql",
  notifications: "/v2.0/notifications/graphql",
  rain: "/v2.0/rain/graphql",
} as const;

export type Endpoint = keyof typeof endpoints;

// biome-ignore lint/suspicious/noExplicitAny: GraphQL checks it against the schema; a resolver may name its type
type Checked = any;

/** Answers one field. `record` is the parent, or nothing at the root. */
export type Resolver = (
  record: Checked,
  args: Checked,
  visit: Visit,
  info: GraphQLResolveInfo,
) => unknown;

export interface RestCall {
  readonly request: Request;
  /** The ":name" pieces of the path. */
  readonly params: Record<string, string>;
  readonly query: URLSearchParams;
  /** The parsed JSON or form, names as sent. */
  readonly body: unknown;
}

/** A returned value travels as JSON with names_like_this; a returned Response travels as it is. */
export type RestResolver = (visit: Visit, call: RestCall) => unknown;
export type OpenRestResolver = (services: Services, call: RestCall) => unknown;

/**
 * Takes longer than an answer may. It reads and reckons first, without holding up anybody, and gives the
 * function that stores what it has found, all in one go.
 */
export type Import = (visit: Visit, details: Checked) => Promise<(visit: Visit) => void>;

/**
 * One domain of the farm. Its records, queries and mutations stand in schema/<endpoint>/<name>.graphql
 * and are answered by rule; only what differs stands here.
 */
export interface Domain {
  endpoint?: Endpoint;
  /** What guards its queries, changes and deletions. A domain with a schema needs them. */
  rights?: Guards;
  records?: Record<string, RecordRules>;
  /** By type and field, "Query" and "Mutation" among them. */
  resolvers?: Record<string, Record<string, Resolver>>;
  /** By method and path below "/v2.0", as in "GET /api/notes/:id". */
  rest?: Record<string, RestResolver>;
  /** The same for visitors who are not signed in. */
  openRest?: Record<string, OpenRestResolver>;
  /** By the kinds that `visit.startImport` names. */
  imports?: Record<string, Import>;
  /** By the same kinds: what else is noted when an import breaks off. */
  brokenImports?: Record<string, (visit: Visit, details: Checked) => void>;
}
