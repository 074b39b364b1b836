/*
 * Checks which details of a farm the input schema accepts, how it converts them, and with which
 * message it refuses the rest. It also checks the feature names that a query may depend on.
 */
import { describe, expect, it } from "vitest";
import { EnterpriseFeaturesSchema, UpdateEnterpriseInputSchema } from "./index";

describe("a farm's details", () => {
  it.each([
    [{ acreage: "1 200" }, { acreage: 1200 }],
    [{ acreage: null }, { acreage: null }],
    [{ name: "n".repeat(100) }, { name: "n".repeat(100) }],
    [{ postalCode: "1234567890" }, { postalCode: "1234567890" }],
    [{ state: null }, { state: "" }],
  ])("%j are valid", async (details, expected) => {
    // Only the given keys are compared, because the result also gets an empty `state` where none
    // was passed.
    expect(await UpdateEnterpriseInputSchema.validate(details)).toMatchObject(expected);
  });

  it.each([
    [{ acreage: "0" }, "Acreage must be a positive number"],
    [{ acreage: "12.5" }, "Acreage must be a whole number"],
    [{ acreage: "abc" }, "Acreage must be a number"],
    [{ acreage: "" }, "Acreage must be a number"],
    [{ name: "n".repeat(101) }, "Zuvu Name must be less than 100 characters"],
    [{ postalCode: "12345678901" }, "Zipcode must be less than 10 characters"],
    [{ state: "MIC" }, "state must be at most 2 characters"],
  ])("%j are refused", async (details, message) => {
    // An empty acreage is no number and is refused, whereas null is valid and clears it.
    await expect(UpdateEnterpriseInputSchema.validate(details)).rejects.toThrow(message);
  });
});

it("knows the features that a query may depend on", () => {
  expect(EnterpriseFeaturesSchema.isValidSync("activities")).toBe(true);
  expect(EnterpriseFeaturesSchema.isValidSync(undefined)).toBe(true);
  expect(EnterpriseFeaturesSchema.isValidSync("goat_herding")).toBe(false);
});
