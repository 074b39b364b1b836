/**
 * How a field is answered when no domain names an exception:
 *
 * - a query for a list gives the records of its type; each argument narrows it by the field it speaks of
 * - a query with one id gives that record, or nothing
 * - "createX", "editX", "updateX" and "deleteX" do so and answer `ok` beside the record
 * - a record's field that holds ids gives the related records; one that holds nothing, but whose type
 *   points back to this one, gives those that do
 */
import {
  type GraphQLArgument,
  type GraphQLField,
  type GraphQLNamedType,
  type GraphQLObjectType,
  type GraphQLOutputType,
  type GraphQLSchema,
  getNamedType,
  getNullableType,
  isAbstractType,
  isCompositeType,
  isInputObjectType,
  isListType,
  isObjectType,
} from "graphql";
import pluralize from "pluralize";
import type { Resolver } from "../domain.ts";
import { between, narrow, type StoredRecord, type Where } from "../records.ts";
import { invalid } from "../refusal.ts";
import type { Visit } from "../visit.ts";
import { fieldSpokenOf, hasId } from "./names.ts";
import { demandReadable } from "./readable.ts";
import { toStored } from "./stored.ts";

type Field = GraphQLField<StoredRecord, Visit>;

const typeOf = (schema: GraphQLSchema, name: string) => {
  const type = schema.getType(name);
  if (!type) throw new Error(`No type ${name}`);
  return type;
};

/**
 * The outer non-null mark is taken off first, so `[Barn!]!` counts as a list just like `[Barn]`.
 */
const isList = (field: Field) => isListType(getNullableType(field.type));

/**
 * An interface or union stands for its concrete types, since records are kept under those: Animal
 * gives Cow and Sheep.
 */
const possibleTypes = (schema: GraphQLSchema, type: GraphQLNamedType) => {
  if (isAbstractType(type)) return schema.getPossibleTypes(type).map(({ name }) => name);
  return [type.name];
};

/** Turns arguments into what the records must hold, or nothing when one of them speaks of no field. */
const conditionsOf = (args: readonly GraphQLArgument[], type: GraphQLNamedType) => {
  const fields = args.map(({ name }) => ({ name, field: fieldSpokenOf(name, type) }));
  const isRange = ({ name }: { name: string }) => name === "startDate" || name === "endDate";
  const hasDate = fieldSpokenOf("date", type) !== undefined;
  // One argument that speaks of no field makes the whole rule give up, rather than answer as if
  // the filter had been applied. `startDate` and `endDate` pass without a field of their own if
  // the type has a date.
  if (!fields.every((entry) => entry.field ?? (hasDate && isRange(entry)))) return undefined;
  // For `barns: [7], keeper: "Ana"` this gives `barn: [7]` and `keeper: "Ana"` beside the date
  // range. An argument that speaks of `date` itself comes later in the object and replaces the
  // range.
  return (values: Record<string, unknown>): Where => ({
    ...(hasDate && { date: between(values.startDate, values.endDate) }),
    ...Object.fromEntries(
      fields.flatMap(({ name, field }) => (field ? [[field, values[name]]] : [])),
    ),
  });
};

export const queryRule = (schema: GraphQLSchema, field: Field): Resolver | undefined => {
  const type = getNamedType(field.type);
  if (!isCompositeType(type)) return undefined;
  const types = possibleTypes(schema, type);
  if (isList(field)) {
    const conditions = conditionsOf(field.args, type);
    // A list is answered from the records only if at least one of its possible types has an id.
    if (!conditions || !types.some((name) => hasId(schema.getType(name) ?? type))) return undefined;
    // The lists are joined type by type, so the result is ordered by type first, not by date or
    // id.
    return (_, args, { records }) => types.flatMap((name) => records.list(name, conditions(args)));
  }
  const [id, ...others] = field.args;
  // Exactly one argument is allowed, named `id` or ending in `Id`: `barnId` fits, `barnIds`
  // doesn't.
  if (!id || others.length || !/^id$|Id$/.test(id.name)) return undefined;
  return (_, args, { records }) => records.get(types, Number(args[id.name]));
};

/** The type whose field points back at `parent`, and that field's name. */
const backward = (parent: GraphQLObjectType, type: GraphQLNamedType) => {
  if (!isObjectType(type)) return undefined;
  const pointers = Object.values(type.getFields()).filter(
    (field) => getNamedType(field.type) === parent && !isListType(getNullableType(field.type)),
  );
  // With two fields pointing at the parent it would be unclear which one relates the records, so
  // only a single pointer counts.
  return pointers.length === 1 ? pointers[0]?.name : undefined;
};

export const relationRule = (
  schema: GraphQLSchema,
  parent: GraphQLObjectType,
  field: Field,
): Resolver | undefined => {
  const type = getNamedType(field.type);
  if (!isCompositeType(type)) return undefined;
  const types = possibleTypes(schema, type);
  // A number is taken as the id of a related record; anything else, such as a part stored inside
  // the record, is passed on as it is.
  const follow = (value: unknown, visit: Visit) =>
    typeof value === "number" ? visit.records.get(types, value) : value;
  if (!isList(field)) return (record, _, visit) => follow(record[field.name], visit);

  // Pointer and conditions depend on the schema alone, so they are worked out once here and not
  // for each record.
  const pointer = backward(parent, type);
  const conditions = conditionsOf(field.args, type);
  return (record, args, visit) => {
    const held = record[field.name];
    // An id whose record can't be found drops out of the list instead of leaving a null, which
    // `[Cow!]` would not allow.
    if (Array.isArray(held)) return held.flatMap((value) => follow(value, visit) ?? []);
    // Null means that the list was explicitly emptied, so the other side isn't searched. Only an
    // undefined value leads to the records that point back.
    if (!pointer || held === null) return held ?? [];
    const related = visit.records.related(type.name, pointer, record.id);
    return field.args.length && conditions ? narrow(related, conditions(args)) : related;
  };
};

/**
 * The capital after the verb is required. `bulkCreateCows` splits into `bulkCreate` and `Cows`.
 */
const verbs = /^(bulkCreate|create|edit|update|delete)([A-Z].*)$/;

/** The field of a mutation's answer that carries the record. */
const answerOf = (mutation: { type: GraphQLOutputType }) => {
  const payload = getNamedType(mutation.type);
  if (!isObjectType(payload)) return undefined;
  // Takes the first field whose type has an id, which passes over `ok`.
  return Object.values(payload.getFields()).find((field) => hasId(getNamedType(field.type)));
};

const deletionRule = (schema: GraphQLSchema, field: Field, subject: string) => {
  const named = schema.getType(subject);
  // If the subject is no type with an id, the answer of the matching `createX` tells which type is
  // meant.
  const creation = schema.getMutationType()?.getFields()[`create${subject}`];
  const answer = creation && answerOf(creation);
  const type = named && hasId(named) ? named : answer && getNamedType(answer.type);
  const [id, ...others] = field.args;
  if (!type || !id || others.length) return undefined;
  const types = possibleTypes(schema, type);
  const resolve: Resolver = (_, args, visit) => {
    // Wrapping and flattening lets one id and a list of ids take the same path: 5 becomes [5], and
    // [5, 6] stays [5, 6].
    for (const one of [args[id.name]].flat()) {
      const record = visit.records.demand(types, Number(one));
      visit.remove(record.__typename, record.id);
    }
    return { ok: true };
  };
  return resolve;
};

export const mutationRule = (schema: GraphQLSchema, field: Field): Resolver | undefined => {
  const [, verb, subject = ""] = verbs.exec(field.name) ?? [];
  // Handled before the checks below, because a deletion has no input object and its payload may
  // hold nothing but `ok`.
  if (verb === "delete") return deletionRule(schema, field, pluralize.singular(subject));

  const answer = answerOf(field);
  const input = field.args.find(({ type }) => isInputObjectType(getNamedType(type)));
  if (!verb || !answer || !input) return undefined;
  const possible = possibleTypes(schema, getNamedType(answer.type));
  // `createSheep` narrows Cow and Sheep to Sheep. `Cows` from `bulkCreateCows` is no type name, so
  // the payload's possible types stand.
  const types = possible.includes(subject) ? [subject] : possible;

  if (verb === "edit" || verb === "update") {
    return (_, args, visit) => {
      const values = args[input.name];
      // The id may be an argument of its own, as in `editSheep(id:, input:)`, or part of the
      // input, as in `updateBarn`.
      const before = visit.records.demand(types, Number(args.id ?? values.id));
      const changes = toStored(values, typeOf(schema, before.__typename), before, visit.newId);
      const changed = visit.change(before.__typename, before.id, changes);
      // Only the keys of `changes` are checked, so an unreadable value already stored elsewhere in
      // the record doesn't block this edit.
      demandReadable(changed, schema, Object.keys(changes));
      return { ok: true, [answer.name]: changed };
    };
  }
  // A creation must come down to one type; with several left there is no telling which to make,
  // and the field goes unanswered.
  const [type, ...others] = types;
  if (!type || others.length) return undefined;
  const create = (values: Record<string, unknown>, visit: Visit) => {
    const stored = toStored(values, typeOf(schema, type), undefined, visit.newId);
    const created = visit.create(type, stored);
    demandReadable(created, schema);
    return created;
  };
  return (_, args, visit) => {
    const values = args[input.name];
    // The schema may allow the input to be left out or null, so this is checked here. An empty
    // list passes and creates nothing.
    if (!values) throw invalid({ [input.name]: "required" });
    const created = Array.isArray(values)
      ? values.map((one) => create(one, visit))
      : create(values, visit);
    return { ok: true, [answer.name]: created };
  };
};
