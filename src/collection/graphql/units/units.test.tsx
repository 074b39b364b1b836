/*
 * Tests two sources of units: the hooks, which depend on the server's answer, and the built-in
 * table behind `unitByLegacyValue` and `unitsByType`, which needs no farm. The hook tests sign in
 * first, then let the `getAllUnits` request through, hold it or fail it, and look at what the
 * hooks return. The store is cleared after each test, because the hooks read the cache first and
 * would otherwise find an earlier answer.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { act, renderHook, waitFor } from "@testing-library/react";
import { afterEach, expect, it } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { unitByLegacyValue, unitsByType, useUnitOfMeasure, useUnits, useUnitsOfMeasure } from ".";

afterEach(() => marketingClient.clearStore());

const signIn = async () => {
  const farm = await openSignedInFarm();
  return farm;
};

it("finds nothing before the answer, and after it the same until the next", async () => {
  const farm = await signIn();
  // Holding the answer back keeps the empty state in place while the expectations below look at
  // it.
  const release = farm.hold("getAllUnits");
  const { result, rerender } = renderHook(useUnits);
  expect(result.current).toMatchObject({ data: null, loading: true });
  expect(result.current.findEnumByName("ContractStatus")).toBeNull();
  expect(result.current.findEnumValue("ContractStatus", "OPEN")).toBeUndefined();
  expect(result.current.getEnumAsOptions("ContractStatus")).toEqual([]);
  expect(result.current.getEnumKeyValues("ContractStatus")).toEqual({});

  release();
  await waitFor(() => expect(result.current.loading).toBe(false));
  const { findEnumByName, findEnumValue, getEnumAsOptions, getEnumKeyValues } = result.current;
  // `value` repeats `data` because the query's `EnumPair` fragment asks for the same field again
  // under that alias.
  const perAcre = { data: "PER_ACRE", display: "Per Acre", value: "PER_ACRE" };
  expect(findEnumByName("ActivityInputAmountRate")?.[0]).toMatchObject(perAcre);
  expect(getEnumAsOptions("LandAreaUnit")).toEqual([
    { label: "ac", value: "ACRE" },
    { label: "ha", value: "HECTARE" },
  ]);
  expect(getEnumKeyValues("ContractStatus")).toMatchObject({ UNFILLED: "Filled" });
  rerender();
  // Identity counts here, not equality: the lookup is memoized on the enumerations, so hooks that
  // list this function as a dependency don't run again at each render.
  expect(result.current.findEnumValue).toBe(findEnumValue);

  // A second reader has the data at its first render, without waiting, and the farm has still seen
  // one request.
  const second = renderHook(useUnits);
  expect(second.result.current.data?.seedCountUnits).toHaveLength(12);
  expect(farm.requests.filter(({ operation }) => operation === "getAllUnits")).toHaveLength(1);
});

it("lists the server's units by type", async () => {
  await signIn();
  const { result } = renderHook(() => ({
    count: useUnitsOfMeasure("COUNT"),
    seedCount: useUnitsOfMeasure("SEED_COUNT"),
    weight: useUnitsOfMeasure("WEIGHT"),
    other: useUnitsOfMeasure("LENGTH"),
    gallon: useUnitOfMeasure("GALLON"),
  }));
  expect(result.current).toMatchObject({ count: [], gallon: undefined });
  await waitFor(() => expect(result.current.count).toHaveLength(12));
  const { count, seedCount, weight, other, gallon } = result.current;
  // `isOfType` reads "COUNT" as "SEED_COUNT", so both names select the same 12 units.
  expect(seedCount).toEqual(count);
  // This is the server's order; the built-in table begins its weights with the gram instead.
  expect(weight.map(({ abbr }) => abbr)).toEqual(["oz", "lb", "cwt", "ton", "g", "kg", "t"]);
  expect(other).toEqual([]);
  expect(gallon).toEqual({ abbr: "gal", name: "gallon", type: "VOLUME", value: "GALLON" });
});

it("is empty after a failed request", async () => {
  const farm = await signIn();
  farm.fail("getAllUnits");
  const { result } = renderHook(useUnits);
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.data).toBeNull();
  expect(result.current.getEnumAsOptions("ContractStatus")).toEqual([]);
  await act(async () => {});
});

// A text must match a whole abbreviation or older name, in the same case: "acre-inch" is an older
// name and "ft^3" an abbreviation, while "xac-in" merely contains "ac-in" and "ML" differs from
// "mL".
it.each([
  ["acre-inch", "ACRE_INCH"],
  ["ft^3", "CUBIC_FOOT"],
  ["oz", "OUNCE"],
  ["fl oz", "FLUID_OUNCE"],
  ["t", "METRIC_TON"],
  ["1M seed", "SEED_1M"],
  ["xac-in", undefined],
  ["ML", undefined],
  ["", undefined],
  [undefined, undefined],
])("older records call by %j: %s", (text, expected) => {
  expect(unitByLegacyValue(text)?.value).toBe(expected);
});

// The third value is the first row of that type in the built-in table. An unknown type gives an
// empty array, so its first unit is undefined.
it.each([
  ["COUNT", 12, "SEED"],
  ["SEED_COUNT", 12, "SEED"],
  ["VOLUME", 10, "ACRE_FOOT"],
  ["WEIGHT", 7, "GRAM"],
  ["TEST", 0, undefined],
])("of the type %s it has %i units of its own", (type, count, first) => {
  const units = unitsByType(type);
  expect([units.length, units[0]?.value]).toEqual([count, first]);
});
