/*
 * Pins down the number, order and wording of enumeration texts and units as clients receive them.
 * The first test asks over GraphQL after signing in, the second fetches the older list without
 * doing so.
 */
import { expect, test } from "vitest";
import { openFarm } from "../../test/farm.ts";
import { ask } from "../../test/requests.ts";

test("tells texts and units in the server's order", async () => {
  const farm = await openFarm();
  await farm.signIn();
  // The aliases let one query ask getUnits three times with different types.
  const query = `{
    getEnums { name values { data display } }
    getEnum(enum: "ContractStatus") { display }
    volume: getUnits(type: VOLUME) { abbr }
    seeds: getUnits(type: SEED_COUNT) { data }
    weight: getUnits(type: WEIGHT) { data display }
  }`;
  const { data } = await ask(query);
  expect(data.getEnums).toHaveLength(85);
  expect(data.getEnums[0].values[0]).toEqual({ data: "PER_ACRE", display: "Per Acre" });
  expect(data.getEnum.map(({ display }: { display: string }) => display)).toEqual([
    "Open",
    "Pending",
    "Filled",
    "Unpriced",
    "Closed",
  ]);
  // Joined into one text, a missing, additional or misplaced unit shows up in a single comparison.
  const abbreviations = data.volume.map(({ abbr }: { abbr: string }) => abbr).join(" ");
  expect(abbreviations).toBe("fl oz pt qt gal mL L ft^3 yd^3 ac-in ac-ft");
  expect(data.seeds).toHaveLength(12);
  // The last weight is checked because its display, "tonne", differs from its data, "METRIC_TON".
  expect(data.weight.at(-1)).toEqual({ data: "METRIC_TON", display: "tonne" });
});

test("gives the older units to visitors too", async () => {
  await openFarm();
  const { units } = await (await fetch("/v2.0/list/units")).json();
  expect(units).toHaveLength(38);
  // Compares the whole unit, so a field added to or dropped from the older format fails here.
  expect(units[0]).toEqual({
    id: "lb",
    name: "pound",
    symbol: "lb",
    type: "weight",
    name_plural: "pounds",
    symbol_plural: "lbs",
    conversion_rate: 1,
    legacy: "pounds",
  });
});
