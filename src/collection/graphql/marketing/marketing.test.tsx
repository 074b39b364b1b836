/*
 * Runs the marketing queries, hooks and connectors against a test farm that records each request
 * and keeps the stored records. The tests check both what a component or the cache ends up with
 * and which requests were sent, since much of the behavior lies in what is asked again and what is
 * not. Every test starts by opening a signed-in farm, on which the helpers below rely.
 */
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { watch } from "@test/watch";
import { act, render, renderHook, screen, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_COMMODITIES } from "@/collection/graphql/commodities";
import type { MarketedCropInput } from "@/collection/graphql/generated";
import { authentication } from "@/context/auth";
import {
  GET_DASHBOARD_MARKETED_CROPS,
  GET_MARKETED_CROP,
  GET_MARKETING_CONFIG,
  SET_MARKETING_CONFIG,
  useContractHistory,
  useFuturesContract,
  withAllMarketedCrops,
  withCreateMarketedCrop,
  withDismissPartialMarketedCrop,
  withEditMarketedCrop,
  withProductionCostEnums,
} from ".";
import type { editMarketedCrop } from "./marketedCropRequests";

const year = new Date().getFullYear();
let farm: Farm;

beforeEach(async () => {
  farm = await openSignedInFarm();
});

// Runs after a failed test too, so fake timers can't leak into the next one.
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Gives one entry for each recorded request of the operation, so its length counts the requests.
 * Object() lets the untyped body be read, even when there is none.
 */
const variablesOf = (operation: string) =>
  farm.requests
    .filter((request) => request.operation === operation)
    .map(({ body }) => Object(body).variables);

/**
 * Takes the first match, and throws if the farm has no such plan this year.
 */
const planOf = (name: string) => farm.records().list("MarketedCrop", { name, year })[0].id;

const readDashboard = async () => {
  const variables = { year };
  const { data } = await marketingClient.query({ query: GET_DASHBOARD_MARKETED_CROPS, variables });
  return data;
};

describe("the year's crops", () => {
  it("are planned or wait for a plan, and trade by what is known of their commodity", async () => {
    await marketingClient.query({ query: GET_COMMODITIES });
    const dashboard = await readDashboard();
    expect(dashboard?.marketedCrops).toMatchObject([
      { allowsSpeculativeContracts: true, name: "Corn" },
      { allowsSpeculativeContracts: true, name: "Soybeans" },
    ]);
    // A crop stands in one list or the other: Oats has no plan yet, while Corn has one.
    const waiting = dashboard?.partialMarketedCrops?.map(({ name }) => name);
    expect(waiting).toContain("Oats");
    expect(waiting).not.toContain("Corn");
  });

  it("are left out for those who may not see them", async () => {
    // The cache is emptied first, so that nothing read under the former sign-in can answer for the
    // contributor.
    await marketingClient.clearStore();
    await farm.signIn("contributor");
    await authentication();
    // Both fields of the query require the permission to read marketing, so without it no field is
    // left, not even an empty list.
    expect(await readDashboard()).toEqual({});
  });

  it("share their fields, whichever answer came last", async () => {
    const plan = { query: GET_MARKETED_CROP, variables: { id: planOf("Corn") } };
    await marketingClient.query(plan);
    await readDashboard();
    // readQuery gives null as soon as one selected field is missing. This would fail if the
    // dashboard's smaller selection replaced the plan's fields in the cache instead of merging
    // with them.
    expect(marketingClient.readQuery(plan)).not.toBeNull();
  });
});

describe("a connected component", () => {
  it("gets the plans that it asks for, and what costs can be for", async () => {
    const Plans = withAllMarketedCrops<{ year: number }>(({ data }) => (
      <p>{data.marketedCrops?.map(({ name }) => name).join(", ")}</p>
    ));
    const Costs = withProductionCostEnums(({ data }) => (
      <p>{data.productionCostUnits?.map(({ display }) => display).join(" or ")}</p>
    ));
    render(
      <>
        <Plans year={year} />
        <Costs />
      </>,
    );
    // The first render has no lists yet, so the text has to be waited for.
    await screen.findByText("Corn, Soybeans");
    await screen.findByText("Total or Per-acre");
  });

  it("stores a plan, and the overview of the form's year follows, unless it is refused", async () => {
    // Filled while the form renders, which lets the test call the connected function directly.
    let create!: (input: MarketedCropInput) => Promise<unknown>;
    const Form = withCreateMarketedCrop<{ marketedCrop: { year: number } }>((props) => {
      create = props.createMarketedCrop;
      return null;
    });
    // The form's year is 2024 while the input carries the current one, so the requests show which
    // of the two decides what is refetched.
    render(<Form marketedCrop={{ year: 2024 }} />);
    const [oats] = farm.records().list("Commodity", { name: "Oats" });
    const input = {
      acresPlanted: "40",
      averageYield: 80,
      commodityId: oats.id,
      name: "Oats",
      year,
    };

    // The farm declines this mutation until accept is called.
    const accept = farm.refuse("CreateMarketedCrop");
    await act(() => expect(create(input)).rejects.toThrow("declined"));
    await act(() => expect(create({ ...input, name: "" })).rejects.toThrow());
    // A refused plan changes nothing, so nothing may be asked for again.
    expect(variablesOf("MarketedCropsSummary")).toEqual([]);
    accept();
    await act(() => create(input));
    // The mutation resolves without waiting for its refetches, hence the wait.
    await waitFor(() => expect(variablesOf("MarketedCropsSummary")).toEqual([{ year: 2024 }]));
    expect(variablesOf("getDashboardMarketedCrops")).toEqual([{ year: 2024 }]);
    // The acres were sent as the text "40" and are stored as a number.
    expect(farm.records().list("MarketedCrop", { name: "Oats" })).toMatchObject([
      { acresPlanted: 40, year },
    ]);
  });

  it("changes a plan, and only an open page of the crop asks again", async () => {
    let edit!: typeof editMarketedCrop;
    const Form = withEditMarketedCrop((props) => {
      edit = props.editMarketedCrop;
      return null;
    });
    render(<Form />);
    const id = planOf("Soybeans");
    await act(() => edit({ id, input: { harvestBasis: "-0.4" } }));
    // No page watches the plan yet, so the edit sends no query.
    expect(variablesOf("MarketedCrop")).toEqual([]);

    // The watched query sends the first request itself. The edit that follows must bring the
    // second.
    const page = watch({ query: GET_MARKETED_CROP, variables: { id } });
    await vi.waitFor(() => expect(variablesOf("MarketedCrop")).toHaveLength(1));
    // An emptied basis comes back as null.
    await act(() => edit({ id, input: { harvestBasis: "" } }));
    await vi.waitFor(() => expect(variablesOf("MarketedCrop")).toHaveLength(2));
    await vi.waitFor(() =>
      expect(page.getCurrentResult().data).toMatchObject({ marketedCrop: { harvestBasis: null } }),
    );
    page.stop();
  });

  it("dismisses a crop without a plan, which leaves the overview", async () => {
    // Dismissing refetches the dashboard by name, which needs a watched query. Seeing Oats here
    // first gives its later absence a meaning.
    const overview = watch({ query: GET_DASHBOARD_MARKETED_CROPS, variables: { year } });
    await vi.waitFor(() =>
      expect(overview.getCurrentResult().data?.partialMarketedCrops).toContainEqual(
        expect.objectContaining({ name: "Oats" }),
      ),
    );
    const [oats] = farm.records().list("Commodity", { name: "Oats" });
    const Card = withDismissPartialMarketedCrop(({ dismissPartialMarketedCrop }) => (
      <button
        type="button"
        onClick={() => dismissPartialMarketedCrop({ commodityId: oats.id, year })}
      >
        Remove
      </button>
    ));
    render(<Card />);
    act(() => screen.getByRole("button").click());
    await waitFor(() =>
      expect(overview.getCurrentResult().data?.partialMarketedCrops).not.toContainEqual(
        expect.objectContaining({ name: "Oats" }),
      ),
    );
    overview.stop();
  });

  it("gets a year of prices up to today, every five minutes", async () => {
    // Months count from 0, so this is 7 October at 20:00 local time. Four or more hours behind UTC
    // it is already the 8th there, so the expected end date also shows that the local day counts.
    vi.useFakeTimers({
      now: new Date(2020, 9, 7, 20),
      toFake: ["Date", "setTimeout", "clearTimeout", "setInterval", "clearInterval"],
    });
    const { result } = renderHook(() => useContractHistory({ commodityId: 1 }));
    // vi.waitFor moves the fake clock along between its checks, so it doesn't hang here.
    await vi.waitFor(() => expect(result.current.data?.contract?.symbol).toBe("ZCZ20"));
    const variables = { commodity: 1, endDate: "2020-10-07", startDate: "2019-10-07" };
    // The history query carries the operation name getFuturesContract, the same as the query for a
    // quote.
    expect(variablesOf("getFuturesContract")).toEqual([variables]);
    // 300,000 ms is one full poll interval, which brings exactly one more request.
    await act(() => vi.advanceTimersByTimeAsync(300_000));
    await vi.waitFor(() => expect(variablesOf("getFuturesContract")).toHaveLength(2));
  });

  it("asks for a month by its symbol, else for the commodity's", async () => {
    // Takes next year's last two digits: for 2025 the symbol is ZSX26.
    const symbol = `ZSX${String(year + 1).slice(2)}`;
    const asked: { commodity: number; symbol?: string } = { commodity: 1, symbol };
    const { rerender, result } = renderHook(useFuturesContract, { initialProps: asked });
    const findName = (name: RegExp) =>
      waitFor(() => expect(result.current.data?.contract?.shortName).toMatch(name));
    await findName(/^Nov \d\d Soybeans$/);
    rerender({ commodity: 1 });
    await findName(/Corn$/);
    // While there is a symbol, the commodity is left out of the variables, though the hook was
    // given both.
    expect(variablesOf("getFuturesContract")).toEqual([{ symbol }, { commodity: 1 }]);
  });
});

it("everybody sees the new filters of local prices at once", async () => {
  const query = watch({ query: GET_MARKETING_CONFIG });
  const pricesOf = () => query.getCurrentResult().data?.marketingConfig?.localPrices;
  await vi.waitFor(() =>
    expect(pricesOf()).toMatchObject({ bidType: null, commodity: null, counties: null }),
  );
  const save = (counties: string[]) =>
    marketingClient.mutate({
      mutation: SET_MARKETING_CONFIG,
      variables: { config: { localPrices: { bidType: "NEW_CROP", commodityId: 2, counties } } },
    });
  // The second save has fewer counties. Only Story may remain, so the new list must replace the
  // stored one and not be merged into it.
  await save(["19015", "19169"]);
  await save(["19169"]);
  expect(pricesOf()).toMatchObject({
    bidType: "NEW_CROP",
    commodity: { name: "Soybeans" },
    counties: [{ name: "Story" }],
  });
  // Still the single first request: the watched query was updated from the mutation's own answer.
  expect(variablesOf("getMarketingConfig")).toHaveLength(1);
  query.stop();
});
