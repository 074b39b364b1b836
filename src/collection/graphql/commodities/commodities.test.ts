/*
 * Checks the order in which commodities are listed and what the two hooks give before and after
 * their answers arrive. The sorting is tested on plain objects; the hooks run against a signed-in
 * farm through the main client.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { renderHook, waitFor } from "@testing-library/react";
import { afterEach, expect, it } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { useCommodities, useCommodityCustomaryUnits } from ".";
import { sortCommodities } from "./hooks/useCommodities";

// The main client is shared, so its cache is emptied for the next test.
afterEach(() => marketingClient.clearStore());

it("sorts the farm's own first, then by name without its case, and keeps equals in order", () => {
  const commodity = (name: string, isUsed: boolean) => ({ name, isUsed });
  const sorted = sortCommodities([
    commodity("Zucchini", false),
    commodity("Alfalfa", false),
    commodity("corn", true),
    commodity("Corn", true),
    commodity("Barley", true),
    commodity("Écorce", true),
  ]);
  // `corn` stays before `Corn` as in the input, since they differ by case alone. `Alfalfa` comes
  // fifth because it isn't used.
  const names = ["Barley", "corn", "Corn", "Écorce", "Alfalfa", "Zucchini"];
  expect(sorted.map(({ name }) => name)).toEqual(names);
});

it("lists commodities and their units", async () => {
  await openSignedInFarm();
  const { result } = renderHook(() => ({
    ...useCommodities(),
    units: useCommodityCustomaryUnits(),
  }));
  // Before any answer both lists are empty, not undefined.
  expect(result.current).toMatchObject({ commodities: [], isLoading: true, units: [] });
  // Units and commodities come from separate hooks, so each is waited for.
  await waitFor(() => expect(result.current.units).toHaveLength(5));
  await waitFor(() => expect(result.current.isLoading).toBe(false));

  const { commodities, getCommodityById, units } = result.current;
  const corn = commodities.find(({ name }) => name === "Corn")!;
  expect(getCommodityById(corn.id)).toBe(corn);
  // An id given as text finds the same object.
  expect(getCommodityById(String(corn.id))).toBe(corn);
  // An unknown or absent id gives undefined and doesn't throw.
  expect([getCommodityById(987654), getCommodityById(), getCommodityById(null)]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  const names = ["Bushel", "Hundredweight", "Kilogram", "Pound", "Ton"];
  expect(units.map(({ name }) => name)).toEqual(names);
  expect(units[0]).toEqual({
    abbr: "bu",
    name: "Bushel",
    type: "CommodityCustomaryUnit",
    value: "BUSHEL",
  });
});
