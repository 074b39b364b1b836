/*
 * Checks the report's data functions directly and its components against the test farm's server.
 * The first two tests pass plain readings and shapes to getChartData and getSoilData. The others
 * sign in first, then set the server's answer before rendering, because the components send their
 * requests as soon as they are mounted.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { sendJson } from "@test/requests";
import { screen } from "@testing-library/react";
import type { Polygon } from "geojson";
import { expect, it, vi } from "vitest";
import { CropHistoryCard } from "./CropHistoryCard";
import { getChartData } from "./getChartData";
import { getSoilData } from "./getSoilData";
import { OnboardingDashboard } from "./OnboardingDashboard";

/**
 * The size is in degrees, and the ring ends on its first corner, as GeoJSON asks of a polygon.
 */
const createSquare = (size: number): Polygon => ({
  type: "Polygon",
  coordinates: [
    [
      [-93, 42],
      [-93 + size, 42],
      [-93 + size, 42 + size],
      [-93, 42 + size],
      [-93, 42],
    ],
  ],
});

it("counts this year's rain beside the usual, with February 29 in leap years alone", () => {
  const averages = [
    { amount: 0.104, day: 28, month: 2 },
    { amount: 0.1, day: 29, month: 2 },
    { amount: 0.1, day: 1, month: 3 },
  ];
  const daily = [{ amount: 0.25, date: "2023-02-28" }];
  // In 2023 the row of February 29 goes, but its rain stays in the running total: 0.104 + 0.1 +
  // 0.1 is 0.304, shown as 0.3. March 1 has no reading, so its sum is absent and does not repeat
  // 0.25.
  expect(getChartData(2023, daily, averages)).toMatchObject([
    { date: "February 28th", cummAverage: 0.1, sum: 0.25 },
    { date: "March 1st", cummAverage: 0.3, sum: undefined },
  ]);
  expect(getChartData(2024, [], averages).map(({ date }) => date)).toEqual([
    "February 28th",
    "February 29th",
    "March 1st",
  ]);
});

it("names the three largest soils, the later of equal ones first", () => {
  const createSoil = (id: number, size: number, slope?: string) => ({
    type: "Feature" as const,
    geometry: createSquare(size),
    properties: { id, name: `Soil ${id}`, slope },
  });
  const features = [
    createSoil(1, 0.002, "2 to 5 percent slopes, eroded"),
    createSoil(2, 0.001),
    createSoil(3, 0.003),
    createSoil(4, 0.002, ""),
  ];
  const { soils } = getSoilData({ geometry: { type: "FeatureCollection", features } });
  // Sorted by rising acreage the ids are 2, 1, 4, 3, with equal ones in their given order. The
  // last three, reversed, are 3, 4, 1. An absent slope and an empty one pass through unchanged.
  expect(soils.map(({ id, slopeRange }) => [id, slopeRange])).toEqual([
    [3, undefined],
    [4, ""],
    [1, "2-5"],
  ]);
});

it("shows the crops of six years, also one that the farm doesn't know", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const [corn] = farm.records().list("Commodity", { name: "Corn" });
  const createCrop = (year: number) => ({ commodity_id: [corn.id], name: "Maize", year });
  // Eight crops go in. The ignored one of 2024 is filtered out, and 2018 is the seventh of those
  // left, one more than the card shows.
  const crops = [
    { commodity_id: [], name: "Teff", year: 2025 },
    { ...createCrop(2024), ignore: true },
    ...[2023, 2022, 2021, 2020, 2019, 2018].map(createCrop),
  ];
  farm.fail("GET /v2.0/cdl", 200, crops);
  renderScreen(<CropHistoryCard geometry={createSquare(0.01)} />);
  // The server calls the crop "Maize", so "Corn" appears only once the crops are there and the
  // commodity has been found by its id.
  await screen.findAllByText(/Corn/);
  const shown = screen.getAllByRole("listitem").map(({ textContent }) => textContent);
  // The text of an item is its badge, name and year run together: "T", "Teff" and "2025", or "CN"
  // for corn.
  expect(shown).toEqual([
    "TTeff2025",
    ...[2023, 2022, 2021, 2020, 2019].map((year) => `CNCorn${year}`),
  ]);
});

it("says so when the crop history can't be had, and gives it up with the page", async () => {
  const farm = await openFarm();
  await farm.signIn();
  farm.fail("GET /v2.0/cdl");
  // The spy must be in place before rendering, or the card's request would not be recorded.
  const load = vi.spyOn(globalThis, "fetch");
  const { unmount } = renderScreen(<CropHistoryCard geometry={createSquare(0.01)} />);
  await screen.findByText("Crop history could not be loaded.");
  unmount();
  const request = load.mock.calls.find(([address]) => String(address).includes("/cdl?"));
  // Unmounting runs the effect's cleanup, which aborts the signal even though the request has
  // already failed.
  expect(request?.[1]?.signal?.aborted).toBe(true);
  load.mockRestore();
});

it("notes once that the report was seen, also when that can't be saved", async () => {
  const farm = await openFarm();
  await farm.signIn();
  await sendJson("/config", { did_onboarding: false });
  // Taken after the config was reset, so that requests sent while preparing are not counted below.
  const before = farm.requests.length;
  farm.fail("POST /v2.0/config");
  const [{ id }] = farm.records().list("Field");
  renderScreen(<OnboardingDashboard field={{ id, name: "Home Eighty", geometry: null }} />);
  await screen.findByText(/^Great job adding "Home Eighty"/);
  // A second save can't be waited for when none should come, so the test leaves time for one to
  // show up.
  await new Promise((resolve) => setTimeout(resolve, 300));
  const saved = farm.requests
    .slice(before)
    .filter(({ operation }) => operation === "POST /v2.0/config");
  expect(saved).toHaveLength(1);
});
