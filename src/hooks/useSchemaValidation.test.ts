/*
 * Checks that the validation hook judges values at the moment of asking, and that only failed
 * validations turn into messages.
 */
import { renderHook } from "@testing-library/react";
import { expect, test } from "vitest";
import { number, object, ref, string } from "yup";
import { useSchemaValidation } from "./useSchemaValidation";

const schema = object({
  name: string()
    .label("Name")
    .required()
    .min(3)
    .matches(/^[A-Z]/, "Start with a capital"),
  unit: string().inArray(ref("$units")),
  area: number().precision({ max: -1 }),
});

test("values are checked as they stand when asked", () => {
  const values: Record<string, unknown> = { name: "Corn", unit: "ac" };
  const options = { context: { units: ["ac"] } };
  const { errorsAtPath, isValid } = renderHook(() => useSchemaValidation(schema, values, options))
    .result.current;
  expect(isValid()).toBe(true);
  expect(errorsAtPath("name")).toBeUndefined();

  // Changed in place, without another drawing: the functions hold this same object and read it
  // again at each call.
  values.name = "co";
  expect(isValid()).toBe(false);
  // `co` breaks two rules, and both are told because `abortEarly` is off.
  expect(errorsAtPath("name")).toEqual([
    "Name must be at least 3 characters",
    "Start with a capital",
  ]);
});

test("a schema's own fault reaches the caller", () => {
  const validation = renderHook(() => useSchemaValidation(schema, { area: 1 })).result.current;
  // A `max` of -1 raises something other than a `ValidationError`, so it is thrown on.
  expect(() => validation.errorsAtPath("area")).toThrow("Invalid max value");
  expect(() => validation.errorsAtPath("missing")).toThrow();
});
