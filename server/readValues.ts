import { fromWire, toWire } from "./names.ts";
import { invalid, Refusal } from "./refusal.ts";

/** Whether a value may stand under a name. Nothing (null) may always: it empties the value. */
type Test = (value: unknown) => boolean;

/** The values of a record by their names, as it is kept. */
export type KnownValues = Record<string, Test>;

export const isText: Test = (value) => typeof value === "string";
export const isFlag: Test = (value) => typeof value === "boolean";
export const isNumber: Test = Number.isFinite;
export const isId: Test = Number.isSafeInteger;

/** Older forms send a number as it was typed, and nothing as an empty text. */
export const isTyped: Test = (value) =>
  isNumber(value) || (typeof value === "string" && Number.isFinite(Number(value)));

const mostParts = 1000;

export const isListOf =
  (test: Test): Test =>
  (value) =>
    Array.isArray(value) && value.length <= mostParts && value.every(test);

/** Follows from other values. Pages send it back as they have read it, and it counts for nothing. */
export const isDerived: Test = () => true;

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Names what the record has no place for, and values that are none for their name. */
const findMistakes = (values: Record<string, unknown>, known: KnownValues) =>
  Object.entries(values).flatMap(([name, value]): [string, string][] => {
    if (!Object.hasOwn(known, name)) return [[name, "unknown"]];
    return value === null || known[name]?.(value) ? [] : [[name, "invalid"]];
  });

/** A part of a record, as one of its photos. */
export const isPart =
  (known: KnownValues): Test =>
  (value) =>
    isObject(value) && !findMistakes(value, known).length;

/** The id comes from the address, the farm from the session, and the moments from the clock. */
const standing = {
  id: isDerived,
  created: isDerived,
  enterpriseId: isDerived,
  updated: isDerived,
};

/**
 * A sent record under the names by which it is kept. What nobody would store is refused: "saved" on the
 * screen is to be true of all that was sent.
 */
export const readValues = (body: unknown, ownValues: KnownValues) => {
  const values = fromWire(body);
  if (!isObject(values)) throw new Refusal(400, "a record is expected");
  const known: KnownValues = { ...standing, ...ownValues };
  const mistakes = findMistakes(values, known);
  if (mistakes.length) throw invalid(Object(toWire(Object.fromEntries(mistakes))));
  return Object.fromEntries(Object.entries(values).filter(([name]) => known[name] !== isDerived));
};
