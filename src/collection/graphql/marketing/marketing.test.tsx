import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { act, render, renderHook, screen, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_COMMODITIES } from "@/collection/graphql/commodities";
import type { MarketedCropInput } from "@/collection/graphql/generated";
import { authentication } from "@/context/auth";
import { EventChannel } from "@/lib/channel";
import {
  CASH_CONTRACT,
  CASH_CONTRACTS_SUMMARY,
  EDIT_OPTIONS_CONTRACT,
  FUTURES_CONTRACTS,
  GET_DASHBOARD_MARKETED_CROPS,
  GET_MARKETED_CROP,
  GET_MARKETING_CONFIG,
  OPTIONS_CONTRACTS,
  SET_MARKETING_CONFIG,
  useContractHistory,
  type useContractMutations,
  useFuturesContract,
  type useMarketedCropMutations,
  type useScaleTicketMutations,
  withAllMarketedCrops,
  withCreateCashContract,
  withCreateMarketedCrop,
  withDeleteScaleTicket,
  withDismissPartialMarketedCrop,
  withEditFuturesContract,
  withEditMarketedCrop,
  withProductionCostEnums,
} from ".";

const year = new Date().getFullYear();
let farm: Farm;

beforeEach(async () => {
  farm = await openSignedInFarm();
});

afterEach(() => {
  vi.useRealTimers();
});

const variablesOf = (operation: string) =>
  farm.requests
    .filter((request) => request.operation === operation)
    .map(({ body }) => Object(body).variables);

const planOf = (name: string) => farm.records().list("MarketedCrop", { name, year })[0].id;

/** Keeps a query's answer current, as a screen does. */
const watch: typeof marketingClient.watchQuery = (options) => {
  const query = marketingClient.watchQuery(options);
  query.subscribe({ error: () => {} });
  return query;
};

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
    const waiting = dashboard?.partialMarketedCrops?.map(({ name }) => name);
    expect(waiting).toContain("Oats");
    expect(waiting).not.toContain("Corn");
  });

  it("are left out for those who may not see them", async () => {
    await marketingClient.clearStore();
    await farm.signIn("contributor");
    await authentication();
    expect(await readDashboard()).toEqual({});
  });

  it("share their fields, whichever answer came last", async () => {
    const plan = { query: GET_MARKETED_CROP, variables: { id: planOf("Corn") } };
    await marketingClient.query(plan);
    await readDashboard();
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
    await screen.findByText("Corn, Soybeans");
    await screen.findByText("Total or Per-acre");
  });

  it("stores a plan, and the overview of the form's year follows, unless it is refused", async () => {
    let create!: (input: MarketedCropInput) => Promise<unknown>;
    const Form = withCreateMarketedCrop<{ marketedCrop: { year: number } }>((props) => {
      create = props.createMarketedCrop;
      return null;
    });
    render(<Form marketedCrop={{ year: 2024 }} />);
    const [oats] = farm.records().list("Commodity", { name: "Oats" });
    const input = {
      acresPlanted: "40",
      averageYield: 80,
      commodityId: oats.id,
      name: "Oats",
      year,
    };

    const accept = farm.refuse("CreateMarketedCrop");
    await act(() => expect(create(input)).rejects.toThrow("declined"));
    await act(() => expect(create({ ...input, name: "" })).rejects.toThrow());
    expect(variablesOf("MarketedCropsSummary")).toEqual([]);
    accept();
    await act(() => create(input));
    await waitFor(() => expect(variablesOf("MarketedCropsSummary")).toEqual([{ year: 2024 }]));
    expect(variablesOf("getDashboardMarketedCrops")).toEqual([{ year: 2024 }]);
    expect(farm.records().list("MarketedCrop", { name: "Oats" })).toMatchObject([
      { acresPlanted: 40, year },
    ]);
  });

  it("changes a plan, and only an open page of the crop asks again", async () => {
    let edit!: ReturnType<typeof useMarketedCropMutations>["editMarketedCrop"];
    const Form = withEditMarketedCrop((props) => {
      edit = props.editMarketedCrop;
      return null;
    });
    render(<Form />);
    const id = planOf("Soybeans");
    await act(() => edit({ id, input: { harvestBasis: "-0.4" } }));
    expect(variablesOf("MarketedCrop")).toEqual([]);

    const page = watch({ query: GET_MARKETED_CROP, variables: { id } });
    await vi.waitFor(() => expect(variablesOf("MarketedCrop")).toHaveLength(1));
    await act(() => edit({ id, input: { harvestBasis: "" } }));
    await vi.waitFor(() => expect(variablesOf("MarketedCrop")).toHaveLength(2));
    await vi.waitFor(() =>
      expect(page.getCurrentResult().data).toMatchObject({ marketedCrop: { harvestBasis: null } }),
    );
    page.stop();
  });

  it("dismisses a crop without a plan, which leaves the overview", async () => {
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
    vi.useFakeTimers({
      now: new Date(2020, 9, 7, 20),
      toFake: ["Date", "setTimeout", "clearTimeout", "setInterval", "clearInterval"],
    });
    const { result } = renderHook(() => useContractHistory({ commodityId: 1 }));
    await vi.waitFor(() => expect(result.current.data?.contract?.symbol).toBe("ZCZ20"));
    const variables = { commodity: 1, endDate: "2020-10-07", startDate: "2019-10-07" };
    expect(variablesOf("getFuturesContract")).toEqual([variables]);
    await act(() => vi.advanceTimersByTimeAsync(300_000));
    await vi.waitFor(() => expect(variablesOf("getFuturesContract")).toHaveLength(2));
  });

  it("asks for a month by its symbol, else for the commodity's", async () => {
    const symbol = `ZSX${String(year + 1).slice(2)}`;
    const asked: { commodity: number; symbol?: string } = { commodity: 1, symbol };
    const { rerender, result } = renderHook(useFuturesContract, { initialProps: asked });
    const findName = (name: RegExp) =>
      waitFor(() => expect(result.current.data?.contract?.shortName).toMatch(name));
    await findName(/^Nov \d\d Soybeans$/);
    rerender({ commodity: 1 });
    await findName(/Corn$/);
    expect(variablesOf("getFuturesContract")).toEqual([{ symbol }, { commodity: 1 }]);
  });
});

describe("contracts", () => {
  const readSales = async (name: string) => {
    const variables = { marketedCropId: planOf(name) };
    const { data } = await marketingClient.query({
      fetchPolicy: "network-only",
      query: CASH_CONTRACTS_SUMMARY,
      variables,
    });
    return data?.contractsList?.contracts ?? [];
  };

  it("of one crop are its own, also after some have gone", async () => {
    const [ofCorn, ofSoybeans] = [await readSales("Corn"), await readSales("Soybeans")];
    expect(ofCorn.map(({ buyerName }) => buyerName)).toContain("brantwick");
    expect(ofSoybeans.map(({ buyerName }) => buyerName)).not.toContain("brantwick");
    farm.visit().remove("CashContract", ofSoybeans[0].id);
    // Their prices may have moved.
    const idsOf = (sales: typeof ofCorn) => sales.map(({ id }) => id);
    expect(idsOf(await readSales("Soybeans"))).toEqual(idsOf(ofSoybeans.slice(1)));
  });

  it("are added to their crop, and refused ones are told of", async () => {
    let create!: ReturnType<typeof useContractMutations>["createCashContract"];
    const Form = withCreateCashContract((props) => {
      create = props.createCashContract;
      return null;
    });
    render(<Form />);
    const marketedCropId = planOf("Corn");
    const list = watch({ query: CASH_CONTRACTS_SUMMARY, variables: { marketedCropId } });
    await vi.waitFor(() => expect(variablesOf("CashContracts")).toHaveLength(1));
    const input = {
      basis: "-0.25",
      buyer: " ACME Grain ",
      contractPrice: "5.00",
      contractStatus: "PENDING",
      contractType: "CASH",
      marketedCropId,
      quantity: "1000",
    } as const;

    const warn = vi.fn();
    EventChannel.getChannel("toast").on("warn", warn);
    const accept = farm.refuse("CreateCashContract");
    await act(() => expect(create(input)).rejects.toThrow("declined"));
    expect(warn).toHaveBeenCalledOnce();
    expect(variablesOf("CashContracts")).toHaveLength(1);
    accept();
    const { data } = await act(() => create(input));
    expect(data?.createCashContract?.contract).toMatchObject({
      buyerName: "acme grain",
      contractFinalStatus: "Final",
      contractStatus: "OPEN",
      contractSubtype: "CASH",
      netPrice: 4.75,
      revenue: 4750,
    });
    await vi.waitFor(() =>
      expect(list.getCurrentResult().data?.contractsList?.contracts).toContainEqual(
        expect.objectContaining({ buyerName: "acme grain" }),
      ),
    );
    list.stop();
  });

  it("of futures are switched on and off in their list", async () => {
    const variables = {
      contractSource: "FUTURE",
      contractStatus: "OPEN",
      marketedCropId: planOf("Corn"),
    } as const;
    const readList = async () => {
      const { data } = await marketingClient.query({ query: FUTURES_CONTRACTS, variables });
      const [first] = data?.contractData?.contracts ?? [];
      if (first?.__typename !== "FuturesContract") throw new Error("No futures");
      return first;
    };
    let edit!: ReturnType<typeof useContractMutations>["editFuturesContract"];
    const Table = withEditFuturesContract((props) => {
      edit = props.editFuturesContract;
      return null;
    });
    render(<Table />);
    const { id, underlying } = await readList();
    await act(() => edit({ id, input: { enabled: false } }));
    expect(await readList()).toMatchObject({
      contractSubtype: "SHORT_FUTURES",
      enabled: false,
      underlying: { symbol: underlying?.symbol },
    });
    expect(variablesOf("FuturesContracts")).toHaveLength(1);
  });

  it("of options follow the market, whatever premium is sent", async () => {
    const { data } = await marketingClient.query({
      query: OPTIONS_CONTRACTS,
      variables: {
        contractSource: "OPTIONS",
        contractStatus: "OPEN",
        marketedCropId: planOf("Corn"),
      },
    });
    const [put] = data?.contractData?.contracts ?? [];
    if (put?.__typename !== "OptionsContract") throw new Error("No options");
    const change = await marketingClient.mutate({
      mutation: EDIT_OPTIONS_CONTRACT,
      variables: { id: put.id, input: { currentMarketPremium: 99, strikePrice: "100" } },
    });
    const premium = change.data?.editOptionsContract?.contract?.currentMarketPremium;
    expect(premium).toBeGreaterThan(90);
    expect(premium).toBeLessThan(99);
  });

  it("lose a scale ticket that is deleted", async () => {
    const [ticket] = farm.records().list<{ contractId: number }>("ScaleTicket");
    const variables = { id: ticket.contractId };
    const page = watch({ query: CASH_CONTRACT, variables });
    const ticketsOf = () => {
      const contract = page.getCurrentResult().data?.contract;
      return contract?.__typename === "CashContract" ? contract.scaleTickets : undefined;
    };
    await vi.waitFor(() => expect(ticketsOf()).toBeDefined());
    const before = ticketsOf() ?? [];
    let remove!: ReturnType<typeof useScaleTicketMutations>["deleteScaleTicket"];
    const Page = withDeleteScaleTicket((props) => {
      remove = props.deleteScaleTicket;
      return null;
    });
    render(<Page />);
    await act(() => remove({ id: ticket.id }));
    await vi.waitFor(() =>
      expect(ticketsOf()).toEqual(before.filter(({ id }) => id !== ticket.id)),
    );
    page.stop();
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
  await save(["19015", "19169"]);
  await save(["19169"]);
  expect(pricesOf()).toMatchObject({
    bidType: "NEW_CROP",
    commodity: { name: "Soybeans" },
    counties: [{ name: "Story" }],
  });
  expect(variablesOf("getMarketingConfig")).toHaveLength(1);
  query.stop();
});
