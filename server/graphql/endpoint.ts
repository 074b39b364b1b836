import { GraphQLError, type GraphQLSchema, graphql } from "graphql";
import type { Endpoint } from "../domain.ts";
import { Refusal } from "../refusal.ts";
import type { Visit } from "../visit.ts";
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
  console.error(originalError);
  return { ...told, message: "internal server error" };
};

export const answerGraphQL = async (endpoint: Endpoint, request: GraphQLRequest, visit: Visit) => {
  const open = openEndpoint(endpoint);
  if (!open) throw new Refusal(404, "not found");
  const { data, errors } = await graphql({
    schema: open.schema,
    source: request.query,
    contextValue: visit,
    operationName: request.operationName,
    variableValues: request.variables,
  });
  // Without data the request itself was wrong: nothing was run.
  return Response.json(
    { data, errors: errors?.map(describeError) },
    { status: data === undefined ? 400 : 200 },
  );
};
