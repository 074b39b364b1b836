/*
 * Runs the weather hooks and components as a page would use them. The hooks read from a signed-in
 * test farm, whose records and logged requests the tests inspect, while the heat dropdown and the
 * rain badge are rendered with state set by hand. Dates are counted from the real today, so
 * expectations are computed, not fixed. The Apollo store is cleared after each crop year test, and
 * the shared rainfall before each badge test.
 */
import { ApolloProvider } from "@apollo/client/react";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { render, renderHook, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import dayjs from "dayjs";
import { type ReactNode, useReducer } from "react";
import { afterEach, beforeEach, describe, expect, it } from "vitest";
import { bulkActivityCreate } from "@/collection/graphql/activities";
import { marketingClient } from "@/collection/graphql/clients";
import { historicalRainfall, type RecentRainfall } from "@/collection/graphql/weather";
import {
  FieldHeatContext,
  HeatDropdown,
  type HeatRange,
  heatReducer,
  RainfallBadge,
  RainfallIndicator,
  useWeatherHistory,
  useWeatherQueryOptions,
  useWeatherSummary,
} from ".";

describe("a field's crop year", () => {
  const thisYear = dayjs().year();
  // Only the planting test needs this provider; the other hooks here are rendered without one.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={marketingClient}>{children}</ApolloProvider>
  );

  const open = async (name = "North Pivot") => {
    const farm = await openSignedInFarm();
    const [field] = farm.records().list("Field", { name });
    return { farm, field };
  };

  // Otherwise a later test could be answered from the cache of an earlier one.
  afterEach(() => marketingClient.clearStore());

  it("has its readings and what is usual, matched by their days", async () => {
    const { farm, field } = await open();
    // The summary feeds both histories within one component. On the first render it has no
    // centroid, so both are skipped; they ask once it arrives. Last year is used because it is
    // over and its readings run to December 31.
    const { result } = renderHook(() => {
      const summary = useWeatherSummary(field.id, thisYear - 1, "aspect");
      const rain = useWeatherHistory(summary.data, "rainfall");
      const heat = useWeatherHistory(summary.data, "gdd", false, { tbase: 50, tceil: 86 });
      return { summary, rain, heat };
    });
    expect(result.current.summary).toMatchObject({ data: {}, isLoading: true });
    await waitFor(() => expect(result.current.rain.data).toBeDefined());
    await waitFor(() => expect(result.current.heat.data).toBeDefined());

    const { summary, rain, heat } = result.current;
    expect(summary.data).toMatchObject({ fieldId: field.id, cropYear: thisYear - 1 });
    // The query doesn't declare the caller, yet it has to reach the request body.
    const asked = farm.requests.find(({ operation }) => operation === "getFieldCropsAndActivities");
    expect(asked?.body).toMatchObject({ variables: { caller: "aspect" } });
    // Readings and averages must end on the same lookup, "12-31", as totals are matched by that
    // key.
    for (const { data } of [rain, heat]) {
      expect(data?.daily?.at(-1)).toMatchObject({ date: `${thisYear - 1}-12-31`, lookup: "12-31" });
      expect(data?.averages?.at(-1)).toMatchObject({ month: 12, day: 31, lookup: "12-31" });
    }
  });

  it("asks for no history while the field's place isn't known", async () => {
    const { farm, field } = await open("Aunt Ida's");
    const { result } = renderHook(() => {
      const { data } = useWeatherSummary(field.id, thisYear, "CropStatus");
      return { data, history: useWeatherHistory(data, "rainfall") };
    });
    // The summary starts empty, so wait for the field's id first. Otherwise the missing rain
    // request would prove nothing, since none is sent before the summary is in anyway.
    await waitFor(() => expect(result.current.data.fieldId).toBe(field.id));
    expect(result.current.history.loading).toBe(false);
    expect(farm.requests.some(({ operation }) => operation.includes("/rain/"))).toBe(false);
  });

  it("is summed up from the latest planting that has happened", async () => {
    const { farm, field } = await open();
    const records = farm.records();
    const [corn] = records.list("Commodity", { name: "Corn" });
    // Of plantings nine and two days ago and one five days ahead, the one two days ago must win:
    // it is the latest that isn't in the future.
    for (const days of [-9, -2, 5]) {
      records.create("Crop", {
        commodity: corn.id,
        cropYear: thisYear + 3,
        field: field.id,
        plantingDate: dayjs().add(days, "day").format("YYYY-MM-DD"),
      });
    }
    const { result, rerender } = renderHook((year) => useWeatherQueryOptions(field.id, year), {
      initialProps: thisYear + 3,
      wrapper,
    });
    await waitFor(() => expect(result.current.isLoading).toBe(false));
    expect(result.current).toMatchObject({
      startDate: dayjs().subtract(2, "day").format("YYYY-MM-DD"),
      endDate: `${thisYear + 3}-12-31`,
      lastPlantedCrop: { commodity: { id: corn.id } },
    });
    expect(JSON.parse(result.current.geometry)).toMatchObject({ type: "Point" });

    const [type] = records.list("ActivityType", { category: "PLANTING" });
    const [crop] = records.list("Crop", { cropYear: thisYear + 3, field: field.id });
    const yesterday = dayjs().subtract(1, "day").format("YYYY-MM-DD");
    // A finished planting yesterday is later than the one two days ago. The test doesn't render
    // the hook again here, so the new start day must reach it through the saved activity alone.
    await bulkActivityCreate({ date: yesterday, inputs: [], status: "DONE", type: type.id }, [
      { crop: crop.id },
    ]);
    await waitFor(() => expect(result.current.startDate).toBe(yesterday));

    // No crop was created for this year, so the start falls back to January 1 and nothing of the
    // former year may linger.
    rerender(thisYear + 4);
    await waitFor(() => expect(result.current.isLoading).toBe(false));
    expect(result.current.startDate).toBe(`${thisYear + 4}-01-01`);
    expect(result.current.lastPlantedCrop).toBeUndefined();
  });
});

/**
 * Joins the dropdown to the real reducer, so a choice goes through dispatch and comes back as
 * state. The output element has the role "status", by which the test finds the range.
 */
const HeatPage = ({ initial }: { initial: HeatRange }) => {
  const [state, dispatch] = useReducer(heatReducer, initial);
  return (
    <FieldHeatContext value={{ state, dispatch }}>
      <HeatDropdown />
      <output>{JSON.stringify(state)}</output>
    </FieldHeatContext>
  );
};

it("chooses the heat range by its formula", async () => {
  const user = userEvent.setup();
  // 48 is none of the usual bases, so the dropdown names it itself and adds it to the options as
  // the crop's own.
  render(<HeatPage initial={{ tbase: 48 }} />);
  // JSON leaves out undefined bounds, so a range without a ceiling reads as its base alone.
  const range = () => JSON.parse(screen.getByRole("status").textContent ?? "");
  expect(screen.getByRole("option", { name: "GDD 48", selected: true })).toBeDefined();
  expect(range()).toEqual({ tbase: 48 });
  await user.selectOptions(screen.getByRole("combobox"), "GDD 60");
  expect(range()).toEqual({ tbase: 60 });
  await user.selectOptions(screen.getByRole("combobox"), "GDD 50/86");
  expect(range()).toEqual({ tbase: 50, tceil: 86 });
  expect(screen.getByRole("option", { name: "GDD 50/86", selected: true })).toBeDefined();
  // The own range is still on offer after two other choices, because the dropdown remembers it
  // apart from the current state.
  await user.selectOptions(screen.getByRole("combobox"), "GDD 48");
  expect(range()).toEqual({ tbase: 48 });
  // A ceiling of 0 counts as none. The reducer returns it as undefined, which toEqual treats like
  // a missing key.
  expect(heatReducer({}, { type: "setHeatRange", tbase: 40, tceil: 0 })).toEqual({ tbase: 40 });
});

describe("the rain badge", () => {
  // The rain falls from midnight to one o'clock local time, so start and end share a day and
  // daysAgo is exactly the age that the badge counts.
  const rain = (state: RecentRainfall["state"], daysAgo: number): RecentRainfall => ({
    state,
    amount: 0.5,
    startTime: dayjs().subtract(daysAgo, "day").startOf("day").toISOString(),
    endTime: dayjs().subtract(daysAgo, "day").startOf("day").add(1, "hour").toISOString(),
  });
  const amount = () => document.querySelector(".recent-rainfall-badge");

  beforeEach(() => {
    // The value is shared by the whole module, so rain set by one test would otherwise show up in
    // the next.
    historicalRainfall(undefined);
  });

  // 364 and 365 days lie on either side of the one-year limit. An undefined class means that no
  // amount is shown at all.
  it.each([
    ["recent", 0, "recent-rain"],
    ["completed", 2, "recent-rain"],
    ["past", 364, "no-rain"],
    ["past", 365, undefined],
    ["none", 40, undefined],
  ] as const)("of %s rain %i days ago has the class %s", (state, daysAgo, className) => {
    render(<RainfallBadge event={rain(state, daysAgo)} />);
    // Without a class both sides are undefined: the badge isn't found, and the && yields undefined
    // as well.
    expect(amount()?.textContent).toBe(className && '0.50"');
    expect(amount()?.classList.contains(className ?? "")).toBe(className && true);
    // The text stays even where the amount is left out.
    expect(document.querySelector(".recent-rainfall-text")?.textContent).not.toBe("");
  });

  it("tells more to the pointer, unless told not to", async () => {
    const user = userEvent.setup();
    const { rerender } = render(<RainfallBadge event={rain("past", 3)} />);
    await user.hover(screen.getByText('0.50"'));
    expect(screen.getByRole("tooltip").textContent).toMatch(/^It hasn't rained .* for 3 days/);
    rerender(<RainfallBadge event={rain("past", 3)} disableTip />);
    // Looked up again, because without the Tooltip around it the amount is mounted as a new
    // element.
    await user.hover(screen.getByText('0.50"'));
    expect(screen.queryByRole("tooltip")).toBeNull();
  });

  it("finds a field's rain, and shows nothing without any", () => {
    // The map is keyed by numbers, so the field id "7" finds its rain only once converted. Field 8
    // has no entry and renders nothing, which leaves one wrapper for two indicators.
    historicalRainfall(new Map([[7, rain("recent", 0)]]));
    const { container } = render([
      <RainfallIndicator key={7} fieldId="7" />,
      <RainfallIndicator key={8} fieldId={8} />,
    ]);
    expect(container.querySelectorAll(".rainfall-indicator-wrapper")).toHaveLength(1);
  });
});
