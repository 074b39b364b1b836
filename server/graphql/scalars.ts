/*
 * Gives the custom scalars of a schema their checks and conversions by replacing methods on the
 * scalar objects. Values from variables and from literals in the query go through the same
 * `parseValue`, so both are refused or converted alike.
 */
import { GraphQLError, type GraphQLSchema, isScalarType, valueFromASTUntyped } from "graphql";
import { writeDecimals } from "@/lib/decimal";
import { isDay } from "../calendar.ts";

/**
 * The pattern comes first because `Date.parse` also accepts looser texts; a time may follow the
 * day.
 */
const isMoment = (value: unknown) =>
  typeof value === "string" && /^\d{4}-\d\d-\d\d/.test(value) && !Number.isNaN(Date.parse(value));

const isObject = (value: unknown) =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/**
 * Blank text is ruled out by hand, since `Number("")` is 0 and would pass as an amount.
 */
const isNumeric = (value: unknown) =>
  Number.isFinite(value) ||
  (typeof value === "string" && value.trim() !== "" && Number.isFinite(Number(value)));

const tests: Record<string, (value: unknown) => boolean> = {
  Date: isDay,
  DateTime: isMoment,
  // An empty text is let through here and becomes null in `readAs`.
  Decimal: (value) => value === "" || isNumeric(value),
  Dollars: isNumeric,
  JSONObject: isObject,
  UnderlyingSymbol: (value) => typeof value === "string",
  GeoJSON: (value) => isObject(value) && typeof (value as { type?: unknown }).type === "string",
};

/** Amounts are kept as numbers, however they were sent. */
const readAs: Record<string, (value: unknown) => unknown> = {
  Decimal: (value) => (value === "" ? null : Number(value)),
  Dollars: Number,
};
const sendAs: Record<string, (value: unknown) => unknown> = {
  Dollars: (value) => writeDecimals(Number(value), 2),
};

/** The schema names its scalars only; here they learn to refuse what they are not. */
export const checkScalars = (schema: GraphQLSchema) => {
  for (const [name, isRight] of Object.entries(tests)) {
    const scalar = schema.getType(name);
    if (!isScalarType(scalar)) continue;
    scalar.parseValue = (value) => {
      const read = readAs[name];
      if (isRight(value)) return read ? read(value) : value;
      throw new GraphQLError(`${name} cannot represent the value ${JSON.stringify(value)}`);
    };
    scalar.serialize = sendAs[name] ?? scalar.serialize;
    // The default `parseLiteral` holds on to the `parseValue` that the scalar was built with, so
    // without this line literals would skip the check.
    scalar.parseLiteral = (node, variables) =>
      scalar.parseValue(valueFromASTUntyped(node, variables));
  }
};
