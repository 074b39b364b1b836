/*
 * Checks what is sent when contracts, pricing lines and scale tickets are created, edited or
 * deleted, and what the client shows afterwards. Contracts are put straight into a simulated farm,
 * and the request functions are then called as a form would call them. Failures and refusals are
 * switched on for single operations, to show what is still sent or shown when one step is lost.
 */
import type { ApolloClient } from "@apollo/client";
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { renderHook } from "@testing-library/react";
import { beforeEach, describe, expect, it, onTestFinished, vi } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { EventChannel } from "@/lib/channel";
import {
  buildCashContractInput,
  buildFuturesContractInput,
  CASH_CONTRACT,
  cashContractRequests,
  createPricelineRequests,
  createScaleTicketRequests,
  getContractBuyerNames,
  getEditableContract,
  getPricelines,
  listCashContracts,
  useDeleteContract,
} from ".";

let farm: Farm;
beforeEach(async () => {
  farm = await openSignedInFarm();
});

/**
 * Corn has to exist in the farm's records; its id differs from farm to farm, so it is looked up at
 * each call.
 */
const commodity = () => farm.records().list("Commodity", { name: "Corn" })[0]!.id;
/**
 * Stores a cash contract and gives its id. The given values are spread last, so they override the
 * defaults.
 */
const sell = (values: object = {}) =>
  farm.visit().create("CashContract", {
    ...{ basis: -0.3, commodity: commodity(), contractPrice: 4.5, contractType: "CASH" },
    ...{ quantity: 1000, ...values },
  }).id;

/**
 * The requests expect headers, a signal and a topic with each change. Nothing keeps the
 * controller, so this signal is never aborted and all tests can share it.
 */
const change = { headers: {}, signal: new AbortController().signal, topic: "contract" };

const sent = () => farm.requests.map(({ operation }) => operation);

describe("what is sent of a contract", () => {
  // Mixes fields that may be changed with some that may not: id, marketedCrop and netPrice are
  // absent from the expected input. The underlying is sent as its symbol alone, and the subtype
  // under the name contractType.
  const contract = {
    __typename: "CashContract",
    id: 5,
    basis: null,
    commodityId: 1,
    contractPrice: "200.00",
    contractSubtype: "CASH",
    marketedCrop: { id: 12345 },
    netPrice: 4,
    quantity: 100,
    quantityString: undefined,
    underlying: { commodity: { id: 1 }, symbol: "ZCU23" },
  } as const;

  it("is what can be changed, nulls among it", () => {
    // The trip through JSON drops undefined fields, as sending does, while nulls stay. Strict
    // equality then tells a null basis from a missing one.
    expect(JSON.parse(JSON.stringify(buildCashContractInput(contract)))).toStrictEqual({
      ...{ basis: null, commodityId: 1, contractPrice: "200.00", contractType: "CASH" },
      ...{ quantity: 100, underlying: "ZCU23" },
    });
  });

  // A plan outranks a commodity: with marketedCropId 7, commodityId 3 is sent as null. A subtype
  // outranks a type: BASIS gives way to HEDGE_TO_ARRIVE. Without a subtype the type is used.
  it.each([
    [
      { commodityId: 3, marketedCropId: 7 },
      { commodityId: null, marketedCropId: 7 },
    ],
    [
      { contractType: "BASIS", contractSubtype: "HEDGE_TO_ARRIVE" },
      { contractType: "HEDGE_TO_ARRIVE" },
    ],
    [{ contractType: "BASIS", underlying: null }, { contractType: "BASIS" }],
  ] as const)("of %j is %j", (given, input) => {
    // toEqual treats an undefined field like a missing one, so the null underlying of the last
    // case may come out either way, but not as null.
    expect(buildCashContractInput(given)).toEqual(input);
  });

  it("names no type of a futures contract but its subtype", () => {
    // In a cash contract a type without a subtype is sent; here it is dropped.
    expect(buildFuturesContractInput({ contractType: "LONG_FUTURES" })).toEqual({});
  });
});

describe("an edit of a listed cash contract", () => {
  it("keeps its basis and all else that isn't given", async () => {
    const id = sell();
    // Only the notes are given, so the basis of -0.3 has to survive the edit.
    await cashContractRequests.update(id, { notes: "Call first" }, change);
    expect(farm.records().get("CashContract", id)).toMatchObject({
      ...{ basis: -0.3, contractPrice: 4.5, notes: "Call first", quantity: 1000 },
    });
  });

  it("sends nothing while the basis can't be read", async () => {
    const id = sell();
    // The update reads the contract through this operation before it sends the edit, so the
    // failure has to stop it in between.
    farm.fail("getCashContract");
    const edit = cashContractRequests.update(id, { notes: "Call first" }, change);
    await expect(edit).rejects.toThrow();
    expect(sent()).not.toContain("EditCashContract");
  });
});

describe("a deleted cash contract", () => {
  // Looks only in the cache, where the list has to have been read before. The second argument,
  // true, includes optimistic changes, so a removal made ahead of the server's answer would show
  // too.
  const listed = () => {
    const { cache } = marketingClient;
    const list = cache.readQuery({ query: listCashContracts }, true);
    return list?.getCashContracts?.contracts.map(({ id }) => id);
  };

  it("leaves the list, unless the server refuses", async () => {
    const { result } = renderHook(useDeleteContract);
    const id = sell();
    // Fills the cache, without which there would be no list to leave.
    await marketingClient.query({ query: listCashContracts });
    const relent = farm.refuse("DeleteContract");
    await expect(result.current(id)).rejects.toThrow();
    // After a refusal the contract has to be listed, whether it was never taken out or was put
    // back.
    expect(listed()).toContain(id);

    relent();
    await result.current(id);
    expect(listed()).not.toContain(id);
    expect(farm.records().get("CashContract", id)).toBeUndefined();
  });
});

it("tells prices of an editable contract under names of their own, and a pending one is open", async () => {
  const id = sell({ contractStatus: "PENDING" });
  const { data } = await marketingClient.query({ query: getEditableContract, variables: { id } });
  // The net price follows from the defaults: 4.5 with a basis of -0.3 gives 4.2.
  expect(data?.contract).toMatchObject({
    ...{ cashContractPrice: 4.5, contractStatus: "OPEN", contractSubtype: "CASH" },
    optionalNetPrice: 4.2,
  });
});

it("stores a pricing line, and changes it", async () => {
  const contractId = sell();
  const requests = createPricelineRequests(contractId);
  const line = await requests.create({ futuresPrice: 4.6, quantityPriced: 400 }, change);
  // Changes the notes alone; the price of 4.6 and the quantity of 400 have to stay as created.
  await requests.update(line!.id, { notes: "Split" }, change);
  expect(await requests.read(line!.id)).toMatchObject({
    ...{ futuresPrice: 4.6, futuresPriceStatus: "Final", notes: "Split", quantityPriced: 400 },
  });
});

/** Asks as a screen does, which stays open. */
const show = async (question: ApolloClient.WatchQueryOptions) => {
  // The subscription keeps the query active, as a mounted screen would. The observer is empty
  // because the tests read the cache instead.
  const screen = marketingClient.watchQuery(question).subscribe({});
  // Runs when the calling test ends, also if it fails, so no open screen reaches the next test.
  onTestFinished(() => screen.unsubscribe());
  // Waits for an answer, so that the cache is filled before the caller makes reading fail.
  await marketingClient.query({ query: question.query, variables: question.variables });
};

it("shows a new pricing line also when the lines can't be read anew", async () => {
  const id = sell();
  const lines = { query: getPricelines, variables: { id } };
  await show(lines);
  // From here on the lines can't be read, so a new one can reach the cache only from the answer to
  // its creation.
  farm.fail("getPriceline");
  const warn = vi.fn();
  EventChannel.getChannel("toast").on("warn", warn);
  await createPricelineRequests(id).create({ futuresPrice: 4.6, quantityPriced: 400 }, change);
  expect(marketingClient.readQuery(lines)?.getPricelines).toMatchObject([{ futuresPrice: 4.6 }]);
  // The line was stored, so the failed reading mustn't be told as if the saving had gone wrong.
  expect(warn).not.toHaveBeenCalled();
});

it("shows a new scale ticket also when its contract can't be read anew", async () => {
  const id = sell();
  const contract = { query: CASH_CONTRACT, variables: { id } };
  await show(contract);
  // Set only after the contract has been shown. The ticket then has to be added to the cached
  // contract from its own answer.
  farm.fail("getCashContract");
  await createScaleTicketRequests(id).create({ date: "2024-10-05", netAmount: 900 }, change);
  expect(marketingClient.readQuery(contract)?.contract).toMatchObject({
    scaleTickets: [{ netAmount: 900 }],
  });
});

it("names no buyers to those who may not see contracts", async () => {
  // The client outlives the farm opened before the test, so what it has cached is cleared before
  // somebody else signs in.
  await marketingClient.clearStore();
  farm = await openSignedInFarm("contributor");
  const { data } = await marketingClient.query({ query: getContractBuyerNames });
  // The query resolves without throwing and only lacks the names, so a screen has to cope with
  // undefined here.
  expect(data?.buyerNames).toBeUndefined();
});
