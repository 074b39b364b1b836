import {
  type DocumentNode,
  executeSync,
  GraphQLError,
  type GraphQLSchema,
  getOperationAST,
  parse,
  validate,
} from "graphql";
import { answerJson } from "../answers.ts";
import type { Endpoint } from "../domain.ts";
import { tellFailure } from "../failures.ts";
import { Refusal } from "../refusal.ts";
import type { Visit } from "../visit.ts";
import { checkDocument, parseOptions } from "./limits.ts";
import { attachResolvers } from "./resolvers.ts";
import { readSchema } from "./schema.ts";

export interface GraphQLRequest {
  query: string;
  operationName?: string | null;
  variables?: Record<string, unknown> | null;
}

interface ReadyEndpoint {
  schema: GraphQLSchema;
  /** Root fields that nothing answers yet. */
  missing: string[];
}

const ready = new Map<Endpoint, ReadyEndpoint | undefined>();

/** Built when first asked for, once for the process; nothing while it has no schema. */
export const openEndpoint = (endpoint: Endpoint) => {
  if (!ready.has(endpoint)) {
    const read = readSchema(endpoint);
    ready.set(endpoint, read && { schema: read.schema, missing: attachResolvers(endpoint, read) });
  }
  return ready.get(endpoint);
};

/** A refusal tells its status and details. What else went wrong is for the console alone. */
const describeError = (error: GraphQLError) => {
  const { originalError } = error;
  const told = error.toJSON();
  if (!originalError || originalError instanceof GraphQLError) return told;
  if (originalError instanceof Refusal) {
    return { ...told, extensions: { status: originalError.status, ...originalError.details } };
  }
  tellFailure(originalError);
  return { ...told, message: "internal server error" };
};

/**
 * A change that was not made has a failed status, and so has an answer that broke down: the client
 * tells its user of those. A question that may not be asked, or finds nothing, is answered with 200.
 */
const statusOf = (isMutation: boolean, errors: readonly GraphQLError[]) => {
  const failures = errors.map(({ originalError }) =>
    originalError instanceof Refusal ? originalError.status : 500,
  );
  if (failures.includes(500)) return 500;
  return isMutation ? failures[0] : 200;
};

/** With this type the client reads the errors of a failed status too. */
const headers = { "Content-Type": "application/graphql-response+json; charset=utf-8" };

/** The document, or what is wrong with it. */
const readDocument = (schema: GraphQLSchema, query: string) => {
  try {
    const document = parse(query, parseOptions);
    const errors = validate(schema, document);
    if (!errors.length) checkDocument(document);
    return { document, errors };
  } catch (error) {
    if (error instanceof GraphQLError) return { errors: [error] };
    throw error;
  }
};

/** Resolvers don't wait for anything, so the answer is there at once. */
const run = (
  schema: GraphQLSchema,
  document: DocumentNode,
  { operationName, variables: variableValues }: GraphQLRequest,
  contextValue: Visit,
) => executeSync({ schema, document, contextValue, operationName, variableValues });

export const answerGraphQL = (endpoint: Endpoint, request: GraphQLRequest, visit: Visit) => {
  const open = openEndpoint(endpoint);
  if (!open) throw new Refusal(404, "not found");
  const { document, errors: mistakes } = readDocument(open.schema, request.query);
  const { data, errors } =
    document && !mistakes.length
      ? run(open.schema, document, request, visit)
      : { data: undefined, errors: mistakes };
  const answer = { data, errors: errors?.map(describeError) };
  // Without data the request itself was wrong: nothing was run.
  if (!document || data === undefined) return answerJson(answer, { headers, status: 400 });
  const isMutation = getOperationAST(document, request.operationName)?.operation === "mutation";
  return answerJson(answer, { headers, status: errors && statusOf(isMutation, errors) });
};
