/*
 * Runs the added rules inside real yup schemas and compares the messages that come out. Schema
 * cases go through one helper, which turns a validation into a single text, so an empty text means
 * success. The source of the enumerations is state shared between tests, and is therefore reset
 * after each test that sets it.
 */
import dayjs from "dayjs";
import { afterEach, describe, expect, test } from "vitest";
import { type AnySchema, date, number, object, ref, string, ValidationError } from "yup";
import { isValidDate, nanTransform, provideEnumerations, utils } from "./index";

/** The messages of a value, "" for a valid one. */
const check = (schema: AnySchema, value: unknown, context = {}): string => {
  try {
    // Without abortEarly: false, yup would stop at the first failure and a second message would go
    // unnoticed.
    schema.validateSync(value, { abortEarly: false, context });
    return "";
  } catch (error) {
    // A wrongly configured rule throws a plain Error, which must get through for the precision
    // tests below to see it.
    if (!ValidationError.isError(error)) throw error;
    return error.errors.join(", ");
  }
};

// Equal days fail because the comparison is strict; a missing start or end passes.
test.each([
  ["2022-12-30", "2022-12-31", ""],
  ["2022-12-31", "2022-12-31", "startDate must be before the specified date"],
  ["2023-01-01", "2022-12-31", "startDate must be before the specified date"],
  [null, "2022-12-31", ""],
  ["2022-12-31", null, ""],
])("a start on %s before an end on %s", (startDate, endDate, message) => {
  // endDate has no schema of its own here, so the rule gets its raw text and must cast it before
  // comparing.
  const schema = object({ startDate: date().nullable().before(ref("endDate")) });
  expect(check(schema, { startDate, endDate })).toBe(message);
});

test("amounts of money have at most two decimals", () => {
  const amount = number().nullable().transform(nanTransform).currency();
  // The empty text counts as absent after nanTransform, and -0 prints as "0".
  for (const valid of ["1", 1.2, -100.12, 0, -0, null, undefined, ""]) {
    expect(check(amount, valid)).toBe("");
  }
  for (const invalid of [1.123, 0.1 + 0.2, Math.PI, Number.POSITIVE_INFINITY, 1e21]) {
    expect(check(amount, invalid)).toBe("this must be a valid dollar amount");
  }
});

test("a number that can't be read is told in plain words", () => {
  // "." is not empty but reads as NaN, so it must fail as unreadable rather than pass as absent.
  const schema = object({ rate: number().label("Interest Rate").transform(nanTransform) });
  expect(check(schema, { rate: "." })).toBe("Interest Rate must be a number");
});

test("a text must stand in the list of the context or of a sibling", () => {
  // "$names" reads the validation context, while the plain "names" further down reads a sibling
  // field.
  const name = string().nullable().inArray(ref("$names"));
  expect(check(name, "two", { names: ["one", "two"] })).toBe("");
  expect(check(name, null, { names: ["one", "two"] })).toBe("");
  expect(check(name, "four", { names: ["one", "two"] })).toBe("this is invalid");
  // No names are in the context here, so the rule reports the reference and not the text.
  expect(check(name, "one")).toBe("this is not a valid reference");

  const record = object({ name: string().inArray(ref("names"), "Pick a name") });
  expect(check(record, { name: "four", names: ["one"] })).toBe("Pick a name");
});

describe("server enumerations", () => {
  const unit = string().nullable().label("LandAreaUnit").inEnum("LandAreaUnit");
  const loaded = [{ name: "LandAreaUnit", values: [{ data: "ACRE" }, { data: "HECTARE" }] }];

  // The next test starts from this null source and expects the "not loaded" message.
  afterEach(() => provideEnumerations(() => null));

  test("only their identifiers pass", () => {
    provideEnumerations(() => loaded);
    expect(check(unit, "ACRE")).toBe("");
    expect(check(unit, null)).toBe("");
    expect(check(unit, "PILES")).toBe("LandAreaUnit is invalid");
    // Without required, an empty text is looked up like any other and not found. With required,
    // the rule steps aside, so one message comes out instead of two.
    expect(check(unit, "")).toBe("LandAreaUnit is invalid");
    for (const empty of ["", null, undefined]) {
      expect(check(unit.required(), empty)).toBe("LandAreaUnit is a required field");
    }
  });

  test("nothing passes before they have come", () => {
    expect(check(unit, "ACRE")).toBe("Source data not loaded");
    // A source that has loaded without the wanted name is told apart from one that has not loaded.
    provideEnumerations(() => []);
    expect(check(unit, "ACRE")).toBe("No source data found for LandAreaUnit");
  });
});

// Both bounds are inclusive: 1.234 has three places and passes a max of 3. 1e-7 prints without a
// decimal point, yet its places still count.
test.each([
  [{ max: 1 }, 1.23, "TEST must be less than 1 decimal place(s)"],
  [{ min: 2 }, 1.2, "TEST must be more than 2 decimal place(s)"],
  [{ min: 1, max: 3 }, 1.234, ""],
  [{ min: 1, max: 3 }, 1, "TEST must be more than 1 decimal place(s)"],
  [{ max: 2 }, 1e-7, "TEST must be less than 2 decimal place(s)"],
  [{ max: 2 }, null, ""],
])("precision %o of %s", (config, value, message) => {
  expect(check(number().nullable().label("TEST").precision(config), value)).toBe(message);
});

// Building these schemas throws nothing; the error comes once a number is validated.
test("a wrong precision is the schema's fault, not the value's", () => {
  expect(() => check(number().precision({ max: -1 }), 1)).toThrow("Invalid max value in precision");
  expect(() => check(number().precision({ min: 0 }), 1)).toThrow("Invalid min value in precision");
});

test("an emptied number field is an absent value", () => {
  const emptied = ["", Number.NaN, null, undefined];
  const required = number().transform(nanTransform).required();
  for (const value of emptied) expect(check(required, value)).toBe("this is a required field");
  // Zero is a real entry, so it must not be taken for an emptied field.
  expect(check(required, 0)).toBe("");

  const nullable = number().transform(nanTransform).nullable();
  for (const value of emptied) expect(check(nullable, value)).toBe("");
  // Without nullable, null is not turned into undefined, which this optional field would accept.
  expect(check(number().transform(nanTransform), null)).toBe("this cannot be null");
});

test("texts and dates are known for days of the calendar", () => {
  const days = [new Date(), dayjs(), "2020-04-15", "2020-4-1", "01/1/2020", "1/1/20", "2/29/2020"];
  for (const day of days) expect(isValidDate(day)).toBe(true);
  // The month comes first, so 13/01/2020 fails, and 2021 has no 29 February while 2020 has.
  const others = [dayjs("x"), "abcd", "1/1/2020-4-1", "13/01/2020", "01/32/2020", "2/29/2021", 5];
  for (const other of others) expect(isValidDate(other)).toBe(false);
});

test("the checks of texts take numbers too", () => {
  expect(utils.isInt(12, { min: 1, max: 12 })).toBe(true);
  expect(utils.isDecimal(1.255, { decimal_digits: "0,2" })).toBe(false);
  expect(utils.isEmail(undefined)).toBe(false);
});
