/*
 * Runs the rain refreshes against a test farm and watches what the shared variables and the hooks
 * make of the answers. The refreshes fill the variables, and small components read them through
 * the hooks, so waiting, failure and redraws show up as text or counted calls. The variables
 * belong to the module and outlive a test, which is why they are emptied before each one.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { act, render, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import {
  historicalRainfall,
  last24Rainfall,
  refreshHistoricalRainfall,
  refreshLast24Rainfall,
  useRainfallHasLoaded,
  useRainOfNewFields,
  useRecentRainfall,
} from ".";

const rainOf = (id: number, amount: number, state: string) => ({
  fieldId: id,
  recent: { amount, state, startTime: "2024-06-01T10:00:00Z", endTime: "2024-06-01T12:00:00Z" },
});

/**
 * Gets the field's id at each draw, so its calls tell which fields were drawn and how often.
 */
const draws = vi.fn();

const Field = ({ id }: { id: number }) => {
  const rain = useRecentRainfall(id);
  draws(id);
  // Only undefined means loading; null falls through to "unknown", while an amount of 0 is still
  // shown as 0.
  return <p>{`${id}: ${rain === undefined ? "loading" : (rain?.amount ?? "unknown")}`}</p>;
};

const Status = () => <p>{useRainfallHasLoaded() ? "ready" : "waiting"}</p>;

const open = async () => {
  const farm = await openSignedInFarm();
  return farm;
};

beforeEach(() => {
  last24Rainfall(undefined);
  historicalRainfall(undefined);
});

it("knows every field's rain: recent rain first, then from least to most", async () => {
  await open();
  expect(historicalRainfall()).toBeUndefined();
  await Promise.all([refreshHistoricalRainfall(), refreshLast24Rainfall()]);

  const latest = [...(historicalRainfall()?.values() ?? [])];
  const recent = latest.filter(({ state }) => state === "recent");
  const others = latest.filter(({ state }) => state !== "recent");
  expect(recent.length).toBeGreaterThan(0);
  // A map yields its entries in the order they were inserted, so this checks the order in which
  // the loader sorted them.
  expect(latest).toEqual([...recent, ...others]);
  for (const group of [recent, others]) {
    const amounts = group.map(({ amount }) => amount);
    expect(amounts).toEqual([...amounts].sort((a, b) => a - b));
  }
  const totals = [...(last24Rainfall()?.values() ?? [])].map(({ total }) => total);
  expect(totals).toHaveLength(latest.length);
  expect(totals).toEqual([...totals].sort((a, b) => a - b));
});

it("draws only those fields again whose rain has changed", async () => {
  const farm = await open();
  const answer = async (...historicalRainfall: ReturnType<typeof rainOf>[]) => {
    const body = { data: { historicalRainfall } };
    // With status 200 the prepared body arrives as a normal answer, until `stop` ends it.
    const stop = farm.fail("getHistoricalRainfall", 200, body);
    await act(refreshHistoricalRainfall);
    stop();
  };

  render([1, 2, 3].map((id) => <Field key={id} id={id} />));
  expect(screen.getAllByText(/loading/)).toHaveLength(3);
  await answer(rainOf(1, 0.2, "past"), rainOf(2, 0.1, "past"));
  expect(screen.getByText("1: 0.2")).toBeDefined();
  // Field 3 is missing from an answer that did arrive, so it turns from undefined to null.
  expect(screen.getByText("3: unknown")).toBeDefined();

  draws.mockClear();
  // Field 1 gets equal values and keeps its old record, field 3 stays null, and so field 2 alone
  // is drawn.
  await answer(rainOf(1, 0.2, "past"), rainOf(2, 0.4, "recent"));
  expect(screen.getByText("2: 0.4")).toBeDefined();
  expect(draws.mock.calls).toEqual([[2]]);
  // Field 1 was not drawn for the previous answer but must still hear of this one: its listener
  // has to sign up again after every change.
  await answer(rainOf(1, 0.3, "recent"), rainOf(2, 0.4, "recent"));
  expect(screen.getByText("1: 0.3")).toBeDefined();
});

it("keeps nobody waiting after a failure, and keeps what it knew", async () => {
  const farm = await open();
  render(<Status />);
  const recover = farm.fail("getHistoricalRainfall");
  await act(refreshLast24Rainfall);
  expect(screen.getByText("waiting")).toBeDefined();
  // The first answer fails: the variable goes from undefined to null, which counts as an answer,
  // yet the caller still gets the error.
  await act(() => expect(refreshHistoricalRainfall()).rejects.toThrow());
  expect(screen.getByText("ready")).toBeDefined();
  expect(historicalRainfall()).toBeNull();

  recover();
  await act(refreshHistoricalRainfall);
  const known = historicalRainfall();
  expect(known?.size).toBeGreaterThan(0);
  farm.disconnect("getHistoricalRainfall");
  await expect(refreshHistoricalRainfall()).rejects.toThrow();
  // The very same map must remain, not just an equal one.
  expect(historicalRainfall()).toBe(known);
});

const List = ({ fields }: { fields: Parameters<typeof useRainOfNewFields>[0] }) => {
  useRainOfNewFields(fields);
  return null;
};

it("asks once for the rain of fields that were added elsewhere", async () => {
  const farm = await open();
  // The hook ignores new fields until some rain is known, so the first answer has to be in before
  // the list is drawn.
  await refreshHistoricalRainfall();
  const [field] = farm.records().list("Field", { name: "Home Quarter" });
  const { id } = farm.visit().create("Field", { ...field, name: "Imported" });
  const place = { type: "Point" as const, coordinates: [-93, 42] };
  const { rerender } = render(<List fields={[{ id, centroid: place }]} />);
  await vi.waitFor(() => expect(historicalRainfall()?.has(id)).toBe(true));

  const asked = vi.spyOn(globalThis, "fetch");
  // Neither list may cause a request: the first field has no centroid, and the second one's rain
  // is known by now.
  rerender(<List fields={[{ id: -1, centroid: null }]} />);
  rerender(<List fields={[{ id, centroid: place }]} />);
  expect(asked).not.toHaveBeenCalled();
});
