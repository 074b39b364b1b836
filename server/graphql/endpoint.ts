import {
  type DocumentNode,
  execute,
  GraphQLError,
  type GraphQLField,
  type GraphQLSchema,
  getOperationAST,
  isObjectType,
  parse,
  validate,
} from "graphql";
import type { Endpoint, Resolver } from "../domain.ts";
import { domainNamed, domains } from "../domains/index.ts";
import type { StoredRecord } from "../records.ts";
import { Refusal } from "../refusal.ts";
import { demandRight } from "../session/rights.ts";
import type { Visit } from "../visit.ts";
import { mutationRule, queryRule, relationRule } from "./rules.ts";
import { type EndpointSchema, readSchema } from "./schema.ts";

export interface GraphQLRequest {
  query: string;
  operationName?: string | null;
  variables?: Record<string, unknown> | null;
}

const exceptionFor = (endpoint: Endpoint, type: string, field: string) =>
  domains.find(
    (domain) => (domain.endpoint ?? "main") === endpoint && domain.resolvers?.[type]?.[field],
  )?.resolvers?.[type]?.[field];

const unanswered =
  (field: string): Resolver =>
  () => {
    throw new Refusal(501, `"${field}" follows no rule and no domain answers it`);
  };

const guardQuery = (resolve: Resolver, domain: string): Resolver => {
  const area = domainNamed(domain)?.rights?.read;
  if (!area) return resolve;
  return (record, args, visit, info) => {
    demandRight(visit.person, area, "read");
    return resolve(record, args, visit, info);
  };
};

const guardMutation = (resolve: Resolver, domain: string, name: string): Resolver => {
  const { write, delete: deletion } = domainNamed(domain)?.rights ?? {};
  const deletes = name.startsWith("delete") && deletion;
  const area = deletes || write;
  return (record, args, visit, info) => {
    if (area) demandRight(visit.person, area, deletes ? "delete" : "write");
    if (visit.isRefused) return { ok: false };
    return visit.transaction(() => resolve(record, args, visit, info));
  };
};

type Field = GraphQLField<StoredRecord, Visit>;

/** Gives each field of the schema its resolver; returns the root fields that have none. */
const attachResolvers = (endpoint: Endpoint, { schema, domains }: EndpointSchema) => {
  const missing: string[] = [];
  const answerRoot = (type: string, field: Field, rule: typeof queryRule) => {
    const resolve = exceptionFor(endpoint, type, field.name) ?? rule(schema, field);
    if (!resolve) missing.push(field.name);
    return resolve ?? unanswered(field.name);
  };
  for (const type of Object.values(schema.getTypeMap())) {
    if (!isObjectType(type) || type.name.startsWith("__")) continue;
    for (const field of Object.values(type.getFields()) as Field[]) {
      const domain = domains.get(field.name) ?? "";
      if (type === schema.getQueryType()) {
        field.resolve = guardQuery(answerRoot("Query", field, queryRule), domain);
      } else if (type === schema.getMutationType()) {
        const resolve = answerRoot("Mutation", field, mutationRule);
        field.resolve = guardMutation(resolve, domain, field.name);
      } else {
        field.resolve =
          exceptionFor(endpoint, type.name, field.name) ?? relationRule(schema, type, field);
      }
    }
  }
  return missing;
};

interface ReadyEndpoint {
  schema: GraphQLSchema;
  missing: string[];
}

const ready = new Map<Endpoint, ReadyEndpoint | undefined>();

/** Built when first asked for, once for the process. */
export const openEndpoint = (endpoint: Endpoint) => {
  if (!ready.has(endpoint)) {
    const read = readSchema(endpoint);
    ready.set(endpoint, read && { schema: read.schema, missing: attachResolvers(endpoint, read) });
  }
  return ready.get(endpoint);
};

const refuse = (errors: readonly GraphQLError[]) => Response.json({ errors }, { status: 400 });

const readDocument = (query: unknown): DocumentNode | GraphQLError => {
  try {
    return parse(String(query));
  } catch (error) {
    if (error instanceof GraphQLError) return error;
    throw error;
  }
};

/** A refusal carries its status as a code; what else went wrong is told to the console alone. */
const withoutSecrets = (error: GraphQLError) => {
  const { originalError, message, path, locations } = error;
  if (!originalError || originalError instanceof GraphQLError) return error;
  const isRefusal = originalError instanceof Refusal;
  if (!isRefusal) console.error(originalError);
  return new GraphQLError(isRefusal ? message : "internal server error", {
    path,
    extensions: isRefusal ? { status: originalError.status, ...originalError.details } : {},
    nodes: error.nodes,
    source: locations ? error.source : undefined,
  });
};

export const answerGraphQL = async (endpoint: Endpoint, request: GraphQLRequest, visit: Visit) => {
  const open = openEndpoint(endpoint);
  if (!open) throw new Refusal(404, "not found");
  const document = readDocument(request.query);
  if (document instanceof GraphQLError) return refuse([document]);
  const problems = validate(open.schema, document);
  if (problems.length) return refuse(problems);
  if (!getOperationAST(document, request.operationName)) {
    return refuse([new GraphQLError("Unknown or missing operation name")]);
  }

  const { data, errors } = await execute({
    schema: open.schema,
    document,
    contextValue: visit,
    operationName: request.operationName,
    variableValues: request.variables,
  });
  if (data === undefined) return refuse(errors ?? []);
  return Response.json({ data, ...(errors && { errors: errors.map(withoutSecrets) }) });
};
