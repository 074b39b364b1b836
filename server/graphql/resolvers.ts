/*
 * Puts a resolver on the fields of a schema and wraps it in the checks that a request must pass.
 * Root fields are guarded by the rights of their domain, and mutations run in a transaction
 * besides. Fields of other types get a resolver only if a domain or the relation rule offers one;
 * the rest fall to GraphQL's default, which reads the property of the same name. The schema is
 * changed in place.
 */
import { type GraphQLField, isObjectType } from "graphql";
import type { Endpoint, Resolver } from "../domain.ts";
import { domains as allDomains, rightsOf } from "../domains/index.ts";
import type { StoredRecord } from "../records.ts";
import { Refusal } from "../refusal.ts";
import { demandRight } from "../session/rights.ts";
import type { Visit } from "../visit.ts";
import { checkArguments, countValues } from "./limits.ts";
import { mutationRule, queryRule, relationRule } from "./rules.ts";
import type { EndpointSchema } from "./schema.ts";

type Field = GraphQLField<StoredRecord, Visit>;

/**
 * A domain that names no endpoint belongs to "main". If several domains answer the same field, the
 * first in the list wins.
 */
const exceptionFor = (endpoint: Endpoint, type: string, field: string) =>
  allDomains
    .filter((domain) => (domain.endpoint ?? "main") === endpoint)
    .map((domain) => domain.resolvers?.[type]?.[field])
    .find((resolve) => resolve !== undefined);

const guardQuery = (resolve: Resolver, domain: string): Resolver => {
  const { read } = rightsOf(domain);
  return (record, args, visit, info) => {
    demandRight(visit.person, read, "read");
    checkArguments(args);
    return resolve(record, args, visit, info);
  };
};

/**
 * The name decides the right: `deleteBarns` asks for "delete", while `createBarn` and `updateBarn`
 * ask for "write".
 */
const guardMutation = (resolve: Resolver, domain: string, name: string): Resolver => {
  const action = name.startsWith("delete") ? "delete" : "write";
  const area = rightsOf(domain)[action];
  return (record, args, visit, info) => {
    demandRight(visit.person, area, action);
    checkArguments(args);
    // Tested after the rights and arguments, so those still raise their own errors; the resolver
    // isn't run.
    if (visit.isRefused) return { ok: false };
    // The rules store a record before they check it, and delete lists one by one, so a throw
    // midway relies on the transaction to undo the earlier steps.
    return visit.transaction(() => resolve(record, args, visit, info));
  };
};

const unanswered =
  (field: string): Resolver =>
  () => {
    // Thrown when the field is asked for, not while attaching, so one unanswered field doesn't
    // stop the others from working.
    throw new Refusal(501, `"${field}" follows no rule and no domain answers it`);
  };

/**
 * Gives each field of the schema its resolver: the domain's own, else the rule's. Returns the root
 * fields that have neither.
 */
export const attachResolvers = (endpoint: Endpoint, { schema, domains }: EndpointSchema) => {
  const missing: string[] = [];
  const resolverOf = (type: string, field: Field, rule: typeof queryRule) => {
    // A domain's own resolver comes first; the rule isn't even consulted then, so such a field
    // never counts as missing.
    const resolve = exceptionFor(endpoint, type, field.name) ?? rule(schema, field);
    if (!resolve) missing.push(field.name);
    return resolve ?? unanswered(field.name);
  };

  for (const type of Object.values(schema.getTypeMap())) {
    if (!isObjectType(type) || type.name.startsWith("__")) continue;
    for (const field of Object.values(type.getFields()) as Field[]) {
      const domain = domains.get(field.name) ?? "";
      if (type === schema.getQueryType()) {
        field.resolve = guardQuery(resolverOf("Query", field, queryRule), domain);
      } else if (type === schema.getMutationType()) {
        const resolve = resolverOf("Mutation", field, mutationRule);
        field.resolve = guardMutation(resolve, domain, field.name);
      } else {
        field.resolve =
          exceptionFor(endpoint, type.name, field.name) ?? relationRule(schema, type, field);
      }
      if (field.resolve) field.resolve = countValues(field.resolve);
    }
  }
  return missing;
};
