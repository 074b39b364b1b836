import {
  type GraphQLNamedType,
  type GraphQLOutputType,
  type GraphQLSchema,
  getNamedType,
  isInterfaceType,
  isLeafType,
  isListType,
  isNonNullType,
  isObjectType,
} from "graphql";
import { domains } from "../domains/index.ts";
import { demandValid } from "../refusal.ts";

type Values = Record<string, unknown>;

const isPart = (value: unknown): value is Values => typeof value === "object" && value !== null;

const canSend = (type: { serialize: (value: unknown) => unknown }, value: unknown) => {
  try {
    type.serialize(value);
    return true;
  } catch {
    return false;
  }
};

const isReadable = (value: unknown, type: GraphQLOutputType, schema: GraphQLSchema): boolean => {
  if (isNonNullType(type)) {
    // The records of a list may be found from their other side.
    if (value == null) return isListType(type.ofType) && !isLeafType(getNamedType(type));
    return isReadable(value, type.ofType, schema);
  }
  if (value === null || value === undefined) return true;
  if (isListType(type)) {
    return Array.isArray(value) && value.every((one) => isReadable(one, type.ofType, schema));
  }
  if (isLeafType(type)) return canSend(type, value);
  // Related records stand as their ids.
  if (!isPart(value)) return true;
  const partType = isObjectType(type) ? type : schema.getType(String(value.__typename));
  return !partType || !findUnreadable(value, partType, schema).length;
};

/** Whether a domain works the value out, whatever the record holds under its name. */
const isWorkedOut = (type: string, field: string) =>
  domains.some(({ resolvers }) => resolvers?.[type]?.[field] !== undefined);

/** The values that the schema promises and nobody could read. */
const findUnreadable = (
  record: Values,
  type: GraphQLNamedType,
  schema: GraphQLSchema,
  names?: readonly string[],
) => {
  const fields = isObjectType(type) || isInterfaceType(type) ? Object.values(type.getFields()) : [];
  return fields
    .filter((field) => names?.includes(field.name) ?? true)
    .filter(({ name }) => !isWorkedOut(type.name, name))
    .filter((field) => !isReadable(record[field.name], field.type, schema))
    .map(({ name }) => name);
};

/**
 * Refuses a record that would break every list that it stands in. Of a changed one only the changed
 * values count.
 */
export const demandReadable = (
  record: Values & { __typename: string },
  schema: GraphQLSchema,
  names?: readonly string[],
) => {
  const type = schema.getType(record.__typename);
  const wrong = type ? findUnreadable(record, type, schema, names) : [];
  demandValid(Object.fromEntries(wrong.map((name) => [name, false])));
};
