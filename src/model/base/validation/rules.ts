/*
 * Builds the tests that a model lists under its attributes; each gives back a message to show, or
 * undefined when the value passes. Most go through `rule`, which lets an empty value pass before
 * testing and fills the limits into the message. `required` and `equalTo` bypass it, because they
 * must judge empty values as well. `withMessage` runs other rules and replaces whatever they say
 * by one text.
 */
import { fillMessage, type MessageName } from "./messages";
import { type PatternName, patterns } from "./patterns";

/** "YYYY-MM-DD", whatever separates its parts or follows them, if the calendar has that day. */
const isCalendarDate = (value: unknown): boolean => {
  const parts = /^\D*(\d{4})\D*(\d{1,2})\D*(\d{1,2})/.exec(String(value));
  if (!parts) return false;
  const [year = 0, month = 0, day = 0] = parts.slice(1).map(Number);
  // `Date.UTC` rolls impossible days over instead of refusing them: 2023-02-30 becomes March 2,
  // whose month no longer matches, so the answer is false. UTC keeps the local time zone from
  // shifting the day.
  const date = new Date(Date.UTC(year, month - 1, day));
  return date.getUTCMonth() === month - 1 && date.getUTCDate() === day;
};

/** Says what is wrong with the value, or nothing. `attributes` is the whole record. */
export type Rule = (value: unknown, attributes: Record<string, unknown>) => string | undefined;

/**
 * 0 and false are not empty, but text of nothing but spaces is.
 */
const isEmpty = (value: unknown) =>
  value === null || value === undefined || /^\s*$/.test(String(value));

const sizeOf = (value: unknown) => String(value).length;
const isNumber = (value: unknown) => Number.isFinite(Number(value));

/** An empty value passes: only `required` asks for one. */
const rule =
  (message: MessageName, test: (value: unknown) => boolean, ...limits: unknown[]): Rule =>
  (value) =>
    isEmpty(value) || test(value) ? undefined : fillMessage(message, limits);

const required: Rule = (value) => (isEmpty(value) ? fillMessage("required") : undefined);

export const rules = {
  required,
  accepted: rule("acceptance", (value) => value === true || value === "true"),
  date: rule("date", isCalendarDate),

  // Compares strictly, so "1" and 1 differ, and an empty value fails against a filled one.
  equalTo:
    (attribute: string): Rule =>
    (value, attributes) =>
      value === attributes[attribute] ? undefined : fillMessage("equalTo", [attribute]),
  oneOf: (values: readonly unknown[]) =>
    rule("oneOf", (value) => values.includes(value), values.join(", ")),
  pattern: (name: PatternName) =>
    rule(name === "password" ? "inlinePattern" : name, (value) =>
      patterns[name].test(String(value)),
    ),
  // Pass no pattern with the "g" flag: `test` would then go on from where its last match ended.
  inlinePattern: (pattern: RegExp) => rule("inlinePattern", (value) => pattern.test(String(value))),

  // `isNumber` also turns away "Infinity", which would satisfy any lower limit.
  min: (limit: number) => rule("min", (value) => isNumber(value) && Number(value) >= limit, limit),
  max: (limit: number) => rule("max", (value) => isNumber(value) && Number(value) <= limit, limit),
  range: (least: number, most: number) =>
    rule(
      "range",
      (value) => isNumber(value) && Number(value) >= least && Number(value) <= most,
      least,
      most,
    ),

  length: (size: number) => rule("length", (value) => sizeOf(value) === size, size),
  minLength: (least: number) => rule("minLength", (value) => sizeOf(value) >= least, least),
  maxLength: (most: number) => rule("maxLength", (value) => sizeOf(value) <= most, most),
  rangeLength: (least: number, most: number) =>
    rule("rangeLength", (value) => sizeOf(value) >= least && sizeOf(value) <= most, least, most),

  /** The first failure of the rules, told in these words. */
  withMessage:
    (message: string, ...tested: Rule[]): Rule =>
    (value, attributes) =>
      tested.some((each) => each(value, attributes)) ? message : undefined,
};
