import { type GraphQLNamedType, getNamedType, isInterfaceType, isObjectType } from "graphql";
import { fieldSpokenOf, hasId } from "./names.ts";

type Values = Record<string, unknown>;

const isRecord = (value: unknown): value is Values =>
  typeof value === "object" && value !== null && !Array.isArray(value);

const fieldType = (type: GraphQLNamedType, name: string) => {
  const field = isObjectType(type) || isInterfaceType(type) ? type.getFields()[name] : undefined;
  return field && getNamedType(field.type);
};

/** A part without an id is new; one with an id keeps what the input leaves out. */
const toPart = (part: Values, type: GraphQLNamedType, before: unknown, newId: () => number) => {
  const known = [before]
    .flat()
    .find((old) => isRecord(old) && old.id === part.id && part.id != null);
  return {
    ...(hasId(type) && { id: part.id ?? newId() }),
    ...(isRecord(known) && known),
    ...toStored(part, type, known, newId),
  };
};

/**
 * Turns an input into what is kept: each key under the name of the record's field that it speaks of,
 * and parts (the attachments of a field, the inputs of an activity) with ids of their own.
 */
export const toStored = (
  input: Values,
  type: GraphQLNamedType,
  before: unknown,
  newId: () => number,
): Values => {
  const old = isRecord(before) ? before : {};
  const entries = Object.entries(input).map(([key, value]): [string, unknown] => {
    const name = fieldSpokenOf(key, type) ?? key;
    const partType = fieldType(type, name);
    const convert = (part: unknown) =>
      isRecord(part) && (isObjectType(partType) || isInterfaceType(partType))
        ? toPart(part, partType, old[name], newId)
        : part;
    return [name, Array.isArray(value) ? value.map(convert) : convert(value)];
  });
  return Object.fromEntries(entries.filter(([name]) => name !== "id"));
};
