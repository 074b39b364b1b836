/*
 * Tests conversion and the change from the built-in units to the server's list. Importing the
 * module sends the request, so each test resets the modules, sets the answer and imports afresh;
 * otherwise one test's list would remain for the next.
 */
import { beforeEach, expect, it, vi } from "vitest";

const fetchStub = vi.fn<typeof fetch>();
// Must stand before the first import of the units, which calls fetch while it loads.
vi.stubGlobal("fetch", fetchStub);

/** The module as a fresh page has it, after the server's answer. */
const loadUnits = async (answer: unknown = null) => {
  fetchStub.mockResolvedValueOnce(Response.json(answer));
  const units = await import(".");
  await vi.waitFor(() => expect(fetchStub).toHaveBeenCalledOnce());
  // The request has been sent by now, but its answer passes through further promise steps; a timer
  // lets them finish before the test converts.
  await new Promise((resolve) => setTimeout(resolve));
  return units;
};

beforeEach(() => {
  vi.resetModules();
  fetchStub.mockReset();
});

// An amount of 0 returns before the lookup, so the unknown "bu" does no harm there. "total" has no
// rate, hence NaN.
it.each([
  [10, "gal", "qt", 40],
  [1, "ton", "lb", 2000],
  [1, "kg", "g", 1000],
  [2, "acre-foot", "acre-inch", 24],
  [3, "lbs", "lb", 3],
  [3, "Pounds", "lb", 3],
  [1, "1M seed", "1k seed", 1000],
  [5, "gal", "lb", 0],
  [0, "bu", "qt", 0],
  [null, "gal", "qt", 0],
  [5, "", "bu", 0],
  [5, "total", "total", Number.NaN],
])("converts %s %s to %s: %s", async (amount, from, to, expected) => {
  const { convert } = await loadUnits();
  // Rounding absorbs inexact rates: 2 acre-feet come to slightly more than 24 acre-inches. toBe
  // also accepts NaN as equal to NaN.
  expect(Number(convert(amount, from, to).toFixed(4))).toBe(expected);
});

it("fails for a unit that it doesn't know", async () => {
  const { convert } = await loadUnits();
  expect(() => convert(2, "bu", "lb")).toThrow("Unit 'bu' not found.");
});

const row = (symbol: string, symbol_plural: string, conversion_rate: number) => ({
  ...{ id: symbol, name: symbol, name_plural: symbol_plural, symbol, symbol_plural },
  ...{ conversion_rate, type: "volume" },
});

it("takes over the server's list, plurals included", async () => {
  // The last entry lacks the other text fields and is filtered out. "acre-feet" is found through
  // the plural that setUnits registers: 2 * 1000 / 1 = 2000.
  const units = [row("mL", "mL", 1), row("acre-foot", "acre-feet", 1000), { id: "broken" }];
  const { convert, getUnitTypes } = await loadUnits({ units });
  expect(convert(2, "acre-feet", "mL")).toBe(2000);
  expect(getUnitTypes()).toEqual(["volume"]);
  expect(() => convert(1, "lb", "mL")).toThrow("Unit 'lb' not found.");
});

// The first, second and fourth answers hold no array; the other two leave an empty list after
// filtering, which setUnits ignores.
it.each([null, {}, { units: [] }, { units: null }, { units: [{ id: "lb" }] }])(
  "keeps its own list when the server answers %j",
  async (answer) => {
    const { convert, getUnitTypes } = await loadUnits(answer);
    expect(convert(1, "ton", "lb")).toBe(2000);
    const types = ["weight", "volume", "count", "rate-time", "rate", "rate-area", "duration"];
    expect(getUnitTypes()).toEqual(types);
  },
);
