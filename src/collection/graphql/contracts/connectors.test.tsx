/*
 * Exercises the contract queries, hooks and component wrappers against a simulated farm, which
 * answers requests and records them. To test a wrapper, a component that draws nothing is
 * rendered, and the function it gets as a prop is kept in a variable and then called. The tests
 * check what the client then holds, and several also count the requests, which tells a list that
 * was read anew from one that changed in the cache.
 */
import type { ApolloClient } from "@apollo/client";
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { watch } from "@test/watch";
import { act, render, renderHook } from "@testing-library/react";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import type {
  CashContractInput,
  CreateCashContractMutation,
  EditFuturesContractMutationVariables,
} from "@/collection/graphql/generated";
import { EventChannel } from "@/lib/channel";
import {
  CASH_CONTRACT,
  CASH_CONTRACTS_SUMMARY,
  FUTURES_CONTRACTS,
  OPTIONS_CONTRACTS,
  useEditFuturesContract,
  useEditOptionsContract,
  withCreateCashContract,
  withDeleteScaleTicket,
  withEditFuturesContract,
} from ".";

/**
 * Plans are looked up for the current year, so the farm has to hold plans of that year whenever
 * the tests run.
 */
const year = new Date().getFullYear();
/**
 * Replaced before each test, so the helpers below read it when they are called and must not keep a
 * farm of their own.
 */
let farm: Farm;

beforeEach(async () => {
  farm = await openSignedInFarm();
});

/**
 * Gives one entry for each request sent under this operation name, so its length tells how often
 * the server was asked. Object() lets a request without a body give undefined instead of throwing.
 */
const variablesOf = (operation: string) =>
  farm.requests
    .filter((request) => request.operation === operation)
    .map(({ body }) => Object(body).variables);

/**
 * Takes the first match, so a plan of this name has to exist in the farm's records.
 */
const planOf = (name: string) => farm.records().list("MarketedCrop", { name, year })[0].id;

describe("contracts", () => {
  // The policy network-only asks the server even when the cache has an answer. The second reading
  // of soybeans depends on that. A missing list counts as empty.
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
    // Removed through the farm and not by a mutation of the client, so the client learns of it
    // only by reading again.
    farm.visit().remove("CashContract", ofSoybeans[0].id);
    // Their prices may have moved.
    const idsOf = (sales: typeof ofCorn) => sales.map(({ id }) => id);
    // slice(1) leaves out the removed first sale, and the comparison also holds the others to
    // their former order.
    expect(idsOf(await readSales("Soybeans"))).toEqual(idsOf(ofSoybeans.slice(1)));
  });

  it("are added to their crop, and refused ones are told of", async () => {
    // Assigned while the form renders, so render has to come before the first call. The
    // exclamation mark tells the compiler that this is so.
    let create!: (
      input: CashContractInput,
    ) => Promise<ApolloClient.MutateResult<CreateCashContractMutation>>;
    const Form = withCreateCashContract((props) => {
      create = props.createCashContract;
      return null;
    });
    render(<Form />);
    const marketedCropId = planOf("Corn");
    const list = watch({ query: CASH_CONTRACTS_SUMMARY, variables: { marketedCropId } });
    // The first reading has to be sent before anything is created. Only then does a count of one
    // after the refusal show that no second reading followed.
    await vi.waitFor(() => expect(variablesOf("CashContracts")).toHaveLength(1));
    // Prices and quantity go out as text and come back as numbers: 5.00 with a basis of -0.25
    // gives a netPrice of 4.75, and 1000 units of it give a revenue of 4750. The buyer's name
    // comes back trimmed and in lower case, and PENDING comes back as OPEN.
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
    // The operation is refused until the returned function is called, so the same input can be
    // sent twice with different outcomes.
    const accept = farm.refuse("CreateCashContract");
    await act(() => expect(create(input)).rejects.toThrow("declined"));
    expect(warn).toHaveBeenCalledOnce();
    // A refused creation stores nothing, so the list isn't asked for again.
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
    // The watched list may get the new sale only after create has resolved, so this is tried
    // repeatedly.
    await vi.waitFor(() =>
      expect(list.getCurrentResult().data?.contractsList?.contracts).toContainEqual(
        expect.objectContaining({ buyerName: "acme grain" }),
      ),
    );
    // Ends the watch, which would otherwise live on into the next test.
    list.stop();
  });

  it("of futures are switched on and off in their list", async () => {
    const variables = {
      contractSource: "FUTURE",
      contractStatus: "OPEN",
      marketedCropId: planOf("Corn"),
    } as const;
    // Only the first call reaches the server, as the count of requests at the end proves. The
    // later ones show what the edits left in the cache. The check of the type narrows the union to
    // futures.
    const readList = async () => {
      const { data } = await marketingClient.query({ query: FUTURES_CONTRACTS, variables });
      const [first] = data?.contractData?.contracts ?? [];
      if (first?.__typename !== "FuturesContract") throw new Error("No futures");
      return first;
    };
    let edit!: (variables: EditFuturesContractMutationVariables) => Promise<unknown>;
    const Table = withEditFuturesContract((props) => {
      edit = props.editFuturesContract;
      return null;
    });
    render(<Table />);
    // The symbol is kept from before the edit, to show that switching the contract off leaves its
    // underlying in place.
    const { id, underlying } = await readList();
    await act(() => edit({ id, input: { enabled: false } }));
    expect(await readList()).toMatchObject({
      contractSubtype: "SHORT_FUTURES",
      enabled: false,
      underlying: { symbol: underlying?.symbol },
    });
    // The hook's function takes enabled beside id, whereas the injected one above takes id and a
    // separate input.
    const { result } = renderHook(useEditFuturesContract);
    await result.current({ enabled: true, id });
    expect(await readList()).toMatchObject({ contractSubtype: "SHORT_FUTURES", enabled: true });
    // One request for the whole test: both edits showed in the list without its being read anew.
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
    const { result } = renderHook(useEditOptionsContract);
    // The premium of 99 is sent only to be overruled: for a strike price of 100 the answer has to
    // lie strictly between 90 and 99, so an echo of the sent value would fail.
    const change = { id: put.id, currentMarketPremium: "99", strikePrice: "100" };
    const answer = await result.current(change);
    const premium = answer.data?.editOptionsContract?.contract?.currentMarketPremium;
    expect(premium).toBeGreaterThan(90);
    expect(premium).toBeLessThan(99);
  });

  it("lose a scale ticket that is deleted", async () => {
    const [ticket] = farm.records().list<{ contractId: number }>("ScaleTicket");
    const variables = { id: ticket.contractId };
    const page = watch({ query: CASH_CONTRACT, variables });
    // Undefined means that the contract hasn't been read yet or is of another type. An empty list
    // is an answer, and the waiting below depends on this difference.
    const ticketsOf = () => {
      const contract = page.getCurrentResult().data?.contract;
      return contract?.__typename === "CashContract" ? contract.scaleTickets : undefined;
    };
    await vi.waitFor(() => expect(ticketsOf()).toBeDefined());
    // Taken before the deletion, so that afterwards this one ticket has to be missing and the
    // others unchanged.
    const before = ticketsOf() ?? [];
    let remove!: (ticket: { id: number }) => Promise<void>;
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
