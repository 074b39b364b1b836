/*
 * Tests contracts through the GraphQL requests a client would send, and looks into the farm's
 * records where the answer alone wouldn't show what was stored. Each test gets a newly opened farm
 * with a signed-in user, so bookings in one don't reach the next. Tickets, plans and some lines
 * are created directly through a visit, which keeps the steps short. Expected prices are either
 * worked out from fixed amounts or taken from the same market functions that the server uses.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { type Farm, openFarm } from "../../../test/farm.ts";
import { ask } from "../../../test/requests.ts";
import { findMonth } from "../../simulation/market/months.ts";
import { getFuturesPrice } from "../../simulation/market/prices.ts";
import { priceContract } from "./cashPrices.ts";
import type { CashValues, PricelineValues } from "./contractRecords.ts";

const year = new Date().getFullYear();
/**
 * Replaced before each test, together with the crop; helpers read both when they are called, so
 * they see the current ones.
 */
let farm: Farm;
/** This year's plan for corn. */
let crop: number;

// The order counts: the crop's id can only be read once the farm is open. The tests rely on the
// farm coming with a plan named Corn for this year; without one the lookup throws here.
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  crop = farm.records().list("MarketedCrop", { name: "Corn", year })[0].id;
});

/**
 * Shared by creating, editing and reading, so that the answers of all three can be compared field
 * by field.
 */
const figures = `id basis buyer commodity { name } cropYear contractFinalStatus netPrice quantityPriced
  revenue averagePricedValue deliveryEndDate deliveryStartDate marketedCrop { id }`;

/**
 * Gives back the whole answer, errors included, for the tests of refusals. The input is spread
 * last, so a test can also replace a base value by null.
 */
const createCash = async (input: object) => {
  const query = `mutation ($input: CashContractInput!) { createCashContract(input: $input) {
    contract { ${figures} } } }`;
  const base = { contractType: "CASH", marketedCropId: crop, quantity: 1000 };
  return ask(query, { input: { ...base, ...input } });
};

/**
 * Sends just the given fields and expects success. A test of a refused edit calls ask itself, to
 * get at the errors.
 */
const editCash = async (id: number, input: object) => {
  const { data } = await ask(
    `mutation ($id: Int!, $input: CashContractInput!) { editCashContract(id: $id, input: $input) {
      contract { ${figures} } } }`,
    { id, input },
  );
  return data.editCashContract.contract;
};

describe("a cash contract", () => {
  it("is for its crop's grain, and priced by what is settled", async () => {
    // Amounts may come as text, even ".05". The premium is subtracted: 5.00 - 0.20 - 0.05 = 4.75,
    // times 1,000 units is 4,750. With no lines, the contract's own price and basis are enough to
    // make it final.
    const { data } = await createCash({ basis: "-0.2", contractPrice: "5.00", premium: ".05" });
    expect(data.createCashContract.contract).toMatchObject({
      commodity: { name: "Corn" },
      contractFinalStatus: "Final",
      cropYear: year,
      netPrice: 4.75,
      quantityPriced: 1000,
      revenue: 4750,
    });
  });

  it("is refused with amounts that are too large to reckon with", async () => {
    // The error carries the name under which the amount is stored, not the one that was sent.
    const { errors, status } = await createCash({ quantityDelivered: 1e308 });
    expect([status, errors[0].extensions.fields]).toEqual([400, { deliveredBesideTickets: "max" }]);
  });

  it("without a price is estimated by the market, and none of it counts as priced", async () => {
    const { data } = await createCash({ contractType: "BASIS", basis: -0.1, underlying: "ZCZ20" });
    const { netPrice, ...contract } = data.createCashContract.contract;
    expect(contract).toMatchObject({ contractFinalStatus: "Estimated", quantityPriced: 0 });
    // Compared loosely because the server rounds the sum to four decimals, while the expected
    // value is an unrounded floating-point difference.
    expect(netPrice).toBeCloseTo(getFuturesPrice(findMonth("ZCZ20")!) - 0.1, 4);
  });

  it("loses a basis that isn't sent again, and keeps the rest", async () => {
    const { data } = await createCash({ basis: -0.2, buyer: "ACME", contractPrice: 5 });
    const { id } = data.createCashContract.contract;
    // The basis is sent along here, so it stays while the quantity changes.
    expect(await editCash(id, { basis: -0.2, quantity: 900 })).toMatchObject({ basis: -0.2 });
    // Without a basis of its own the contract falls back on the plan's expected -0.28, which makes
    // 4.72 a unit and 4,248 for the 900 that the previous edit left.
    expect(await editCash(id, { notes: "Call first" })).toMatchObject({
      basis: null,
      buyer: "ACME",
      revenue: 900 * (5 - 0.28),
    });
  });

  // Each input breaks one rule, and the test demands that no other field is blamed. With the crop
  // set to null the complaint is about commodityId, as nothing then tells what grain the contract
  // is for.
  it.each([
    [{ contractType: null }, "contractType"],
    [{ quantity: "" }, "quantity"],
    [{ quantity: -5 }, "quantity"],
    [{ underlying: "ZCA25" }, "underlying"],
    [{ marketedCropId: 5 }, "marketedCropId"],
    [{ marketedCropId: null }, "commodityId"],
  ])("is refused with %j", async (input, wrong) => {
    const { errors } = await createCash(input);
    expect(Object.keys(errors[0].extensions.fields)).toEqual([wrong]);
  });

  it("of a buyer's own can only be put to a crop, switched and commented", async () => {
    const [{ id, quantity }] = farm.records().list<CashValues>("CashContract", {
      dataSource: "PARTNER",
    });
    // The crop is taken off, while the quantity in the same edit is passed over without an error.
    // The stored record has to be read to see that.
    expect(await editCash(id, { marketedCropId: null, quantity: 1 })).toMatchObject({
      marketedCrop: null,
    });
    expect(farm.records().get("CashContract", id)).toMatchObject({ quantity });
    await ask(`mutation { deleteContract(id: ${id}) { ok } }`);
    expect(farm.records().get("CashContract", id)).toBeDefined();

    // Lines of such a contract are held to the same: the month can be chosen, but the price that
    // was agreed stays, even when null is sent for it.
    const [line] = farm.records().list<PricelineValues>("Priceline", { contractId: id });
    await ask(
      `mutation { updatePriceline(input: { id: ${line.id}, futuresPrice: null, underlying: "ZCZ20" }) { ok } }`,
    );
    expect(farm.records().get("Priceline", line.id)).toMatchObject({
      futuresPrice: line.futuresPrice,
      underlying: "ZCZ20",
    });
  });
});

describe("pricing lines", () => {
  // The verb picks both the mutation and its input type: "create" gives createPriceline with
  // CreatePricelineInput.
  const save = async (verb: "create" | "update", input: object) => {
    const name = `${verb === "create" ? "Create" : "Update"}PricelineInput`;
    const { data } = await ask(
      `mutation ($input: ${name}!) { ${verb}Priceline(input: $input) { priceline {
        id lineNumber deliveryStartDate deliveryLocation { publicName } basis basisStatus cashPrice
        cashPriceStatus futuresPrice futuresPriceStatus quantityUnit priceDate underlying
      } } }`,
      { input },
    );
    return data[`${verb}Priceline`].priceline;
  };

  it("make the price of their contract, and what isn't settled is estimated", async () => {
    const { data } = await createCash({ underlying: "ZCZ20" });
    const contractId = data.createCashContract.contract.id;
    const created = await ask(
      'mutation { createPricelineLocation(input: { publicName: "Bin 4" }) { pricelineLocation { id } } }',
    );
    const deliveryLocationId = created.data.createPricelineLocation.pricelineLocation.id;
    const common = {
      deliveryEndDate: "2030-11-01T05:00:00.000Z",
      deliveryLocationId,
      deliveryStartDate: "2030-10-01T05:00:00.000Z",
    };
    // Only the futures price is settled. The basis comes from the plan, so the cash price is 5 -
    // 0.28 = 4.72 and remains an estimate. The unit and the month aren't sent either: they come
    // from the commodity and the contract.
    const line = await save("create", {
      ...common,
      contractId,
      futuresPrice: 5,
      quantityPriced: 600,
    });
    expect(line).toMatchObject({
      basis: -0.28,
      basisStatus: "Estimated",
      cashPrice: 4.72,
      cashPriceStatus: "Estimated",
      deliveryLocation: { publicName: "Bin 4" },
      deliveryStartDate: "2030-10-01",
      futuresPriceStatus: "Final",
      lineNumber: "1",
      quantityUnit: "BUSHEL",
      underlying: "ZCZ20",
    });
    // No price date was sent, so the server has to set one itself.
    expect(line.priceDate).not.toBeNull();

    // A settled basis of nothing is settled all the same.
    const settled = await save("update", { ...common, id: line.id, basis: 0 });
    // Zero must not be taken for a missing value. Futures price and basis are now both settled,
    // which makes the cash price final at 5.
    expect(settled).toMatchObject({ basis: 0, basisStatus: "Final", cashPriceStatus: "Final" });
    // The form sends the cash price and the month back that it was told, though only the futures price was changed.
    const sent = { ...common, basis: 0, cashPrice: 5, id: line.id, underlying: "ZCZ20" };
    // The 5 sent as cash price is what the line came to before, so it must not be stored as typed;
    // otherwise the cash price would stay at 5 instead of following to 5.25.
    expect(await save("update", { ...sent, futuresPrice: 5.25 })).toMatchObject({
      cashPrice: 5.25,
    });
    // Likewise the month that was sent back must not become the line's own, or the line would no
    // longer follow its contract's month.
    expect(farm.records().get("Priceline", line.id)).toMatchObject({ underlying: null });
    // Back to a futures price of 5, again with the old cash price sent along. The second line then
    // fills the contract: 600 at 5 and 400 at 4 make 4,600, or 4.60 a unit.
    await save("update", { ...sent, cashPrice: 5.25, futuresPrice: 5 });
    await save("create", { contractId, cashPrice: 4, quantityPriced: 400 });
    const { data: after } = await ask(
      `{ getContract(id: ${contractId}) { ... on CashContract { ${figures} } }
         getPricelines(contractId: ${contractId}) { lineNumber } }`,
    );
    expect(after.getPricelines).toEqual([{ lineNumber: "1" }, { lineNumber: "2" }]);
    expect(after.getContract).toMatchObject({
      contractFinalStatus: "Final",
      // No days were told for the contract itself.
      deliveryEndDate: "2030-11-01",
      deliveryStartDate: "2030-10-01",
      netPrice: 4.6,
      revenue: 4600,
    });

    // Grain that goes later does so in the contract, too.
    const last = { deliveryEndDate: "2031-01-20", deliveryStartDate: "2031-01-05" };
    await save("update", { ...last, id: line.id });
    // The edit changes no days, yet the contract tells the line's new ones, since its delivery is
    // read from the lines as long as one of them has days.
    expect(await editCash(contractId, { basis: 0, notes: "Call first" })).toMatchObject(last);

    // Lines go with their contract; none may be left pointing to a contract that is gone.
    await ask(`mutation { deleteContract(id: ${contractId}) { ok } }`);
    expect(farm.records().list<PricelineValues>("Priceline", { contractId })).toEqual([]);
  });

  // A line follows its contract when it has the very same days and isn't marked as keeping its
  // own. The steps below build on each other, so their order can't be changed.
  it("go with their contract's delivery, but for those with days of their own", async () => {
    const days = (first: string, last: string) => ({
      deliveryEndDate: `2030-${last}`,
      deliveryStartDate: `2030-${first}`,
    });
    const [autumn, november] = [days("10-01", "12-15"), days("11-01", "11-30")];
    const { data } = await createCash(autumn);
    const contractId = data.createCashContract.contract.id;
    const common = { contractId, quantityPriced: 400 };
    // The first line gets exactly the contract's days and so will move with them; the second has
    // its own from the start.
    const follower = await save("create", { ...common, ...autumn });
    const own = await save("create", { ...common, ...november });
    // Reads the stored lines, because the contract's answer shows only the earliest start and the
    // latest end of them all. The order is follower first, then the line with its own days.
    const linesAre = (...expected: object[]) => {
      const lines = [follower, own].map(({ id }) => farm.records().get("Priceline", id));
      expect(lines).toMatchObject(expected);
    };

    const longer = days("09-01", "12-31");
    expect(await editCash(contractId, longer)).toMatchObject(longer);
    linesAre(longer, november);
    expect(await editCash(contractId, autumn)).toMatchObject(autumn);
    linesAre(autumn, november);

    // It stays in November, too, after the contract was there by mistake.
    expect(await editCash(contractId, november)).toMatchObject(november);
    // While the contract stood in November, both lines had its days and looked alike. Only the
    // kept mark tells them apart now, so that the follower returns to autumn and the other stays.
    expect(await editCash(contractId, autumn)).toMatchObject(autumn);
    linesAre(autumn, november);

    // The second line would go on telling November.
    const december = { id: contractId, input: days("12-01", "12-31") };
    const edit = `mutation ($id: Int!, $input: CashContractInput!) {
      editCashContract(id: $id, input: $input) { ok } }`;
    // The window would start on November 1, with the second line, and not on December 1 as asked.
    // Its end on December 31 would be right, which is why only the start is refused.
    const { errors } = await ask(edit, december);
    expect(errors[0].extensions.fields).toEqual({ deliveryStartDate: "lines" });
    linesAre(autumn, november);

    // Who leaves the days as the lines tell them gives the contract none.
    await save("update", { id: follower.id, ...november });
    // Both lines now tell November, so this is what a form would have been shown and sends back
    // unchanged. Storing it would overwrite the contract's own autumn days.
    expect(await editCash(contractId, { ...november, notes: "Call first" })).toMatchObject(
      november,
    );
    expect(farm.records().get("CashContract", contractId)).toMatchObject(autumn);
    const { data: told } = await ask(
      `{ getContract(id: ${contractId}) { ... on CashContract { isDeliveredByLines } } }`,
    );
    // Both lines have days, and neither has the contract's autumn ones, so new days for the
    // contract would move no line.
    expect(told.getContract.isDeliveredByLines).toBe(true);
  });

  it("keep a price that was typed, also when it is the estimate", async () => {
    const { data } = await createCash({ basis: -0.2, underlying: "ZCZ20" });
    const contractId = data.createCashContract.contract.id;
    // No price is sent, so the cash and futures prices read here are estimates. They are sent back
    // below as if someone had typed them.
    const { cashPrice, futuresPrice, id } = await save("create", {
      contractId,
      quantityPriced: 600,
    });
    // The amount equals the estimate, yet it counts as settled once it is sent. The futures price
    // isn't sent and stays an estimate.
    expect(await save("update", { cashPrice, id })).toMatchObject({
      cashPriceStatus: "Final",
      futuresPriceStatus: "Estimated",
    });
    await save("update", { cashPrice, futuresPrice, id });
    // A typed cash price holds against a new futures price: it doesn't turn into 6 - 0.2 = 5.80.
    expect(await save("update", { basis: -0.2, cashPrice, futuresPrice: 6, id })).toMatchObject({
      ...{ cashPrice, cashPriceStatus: "Final", futuresPrice: 6, futuresPriceStatus: "Final" },
    });
    // The basis is still the contract's own.
    await editCash(contractId, { basis: -0.3 });
    // The line was sent a basis of -0.2, the same as its contract's, and must not have kept it as
    // its own; otherwise it would still tell -0.2 after the contract's change.
    expect(await save("update", { id, quantityPriced: 500 })).toMatchObject({ basis: -0.3 });
  });
});

describe("from its booking to its end a contract", () => {
  const dec20 = findMonth("ZCZ20")!;
  // Books 10,000 units on a plan of their own, so that nothing else counts towards its sales. The
  // plan expects a basis of -0.25 and the contract has -0.2, so a price built on the wrong one
  // would show.
  const open = async () => {
    const plan = farm.visit().create("MarketedCrop", {
      ...{ acresPlanted: 100, averageYield: 200, harvestBasis: -0.25, name: "Test", year: 2020 },
      commodity: farm.records().list("Commodity", { name: "Corn" })[0].id,
    });
    const booked = {
      basis: -0.2,
      contractType: "BASIS",
      marketedCropId: plan.id,
      quantity: 10_000,
    };
    const { data } = await createCash({ ...booked, underlying: "ZCZ20" });
    const { id } = data.createCashContract.contract;
    // Lines and tickets are put straight into the records, without the checks and the handling of
    // sent-back values that the mutations bring.
    const price = (quantityPriced: number, futuresPrice: number) =>
      farm.visit().create("Priceline", { contractId: id, futuresPrice, quantityPriced });
    const weigh = (netAmount: number) =>
      farm.visit().create("ScaleTicket", { contractId: id, date: "2020-11-02", netAmount });
    // Asks for the contract and its plan at once, and lifts the plan's sales to the top, so that
    // one comparison covers both.
    const read = async () => {
      const { data } = await ask(
        `{ getContract(id: ${id}) { ... on CashContract {
             contractFinalStatus netPrice quantityDelivered quantityPriced undelivered { quantity }
             averagePricedValue revenue } }
           getMarketedCrop(id: ${plan.id}) { progress { sold { quantity value } } } }`,
      );
      return { ...data.getContract, sold: data.getMarketedCrop.progress.sold };
    };
    return { id, price, read, weigh };
  };

  it("tells what is priced, delivered and left", async () => {
    const { id, price, read, weigh } = await open();
    const market = getFuturesPrice(dec20) - 0.2;
    expect(await read()).toMatchObject({
      ...{ contractFinalStatus: "Estimated", quantityDelivered: 0 },
      netPrice: expect.closeTo(market, 4),
      ...{ quantityPriced: 0, sold: { quantity: 0, value: 0 } },
    });

    price(3000, 4.5);
    // What isn't priced yet goes with the market.
    const first = await read();
    // The 3,000 priced units bring 4.50 - 0.20 = 4.30, and the other 7,000 are weighed in at the
    // market's price.
    expect(first.netPrice).toBeCloseTo(0.3 * 4.3 + 0.7 * market, 3);
    expect(first).toMatchObject({
      ...{ averagePricedValue: 4.3, contractFinalStatus: "Estimated", quantityPriced: 3000 },
      sold: { quantity: 3000, value: 12_900 },
    });

    // With these the lines cover all 10,000: 3,000 at 4.30, 3,000 at 4.50 and 4,000 at 4.40 make
    // 44,000, or 4.40 a unit. Five loads of 1,800 leave 1,000 to deliver.
    price(3000, 4.7);
    price(4000, 4.6);
    for (let load = 0; load < 5; load += 1) weigh(1800);
    expect(await read()).toMatchObject({
      ...{ contractFinalStatus: "Final", netPrice: 4.4, quantityDelivered: 9000 },
      ...{ quantityPriced: 10_000, revenue: 44_000, undelivered: { quantity: 1000 } },
    });

    // The lines still add up to 10,000, so the priced quantity is capped at the 9,000 that remain,
    // and the value shrinks in proportion: 44,000 x 9,000 / 10,000 = 39,600. The basis is sent
    // again because an edit without it would clear it.
    await editCash(id, { basis: -0.2, contractStatus: "CLOSED", quantityCanceled: 1000 });
    expect(await read()).toMatchObject({
      ...{ contractFinalStatus: "Final", netPrice: 4.4, quantityDelivered: 9000 },
      ...{ quantityPriced: 9000, revenue: 39_600, undelivered: { quantity: 0 } },
      sold: { quantity: 9000, value: 39_600 },
    });
  });

  it("adds later tickets to what was entered by hand", async () => {
    const { id, read, weigh } = await open();
    const deliver = (quantityDelivered: number | null) => editCash(id, { quantityDelivered });
    const delivered = async () => (await read()).quantityDelivered;
    // The 2,000 entered by hand stand beside the tickets, so the load of 950 makes 2,950.
    await deliver(2000);
    weigh(950);
    expect(await delivered()).toBe(2950);
    // A form sends back what it was told.
    await deliver(2950);
    // Had the returned 2,950 been added as a new entry, this would come to more than 3,000.
    weigh(50);
    expect(await delivered()).toBe(3000);
    // Clearing the entry leaves the tickets alone: 950 + 50.
    await deliver(null);
    expect(await delivered()).toBe(1000);
  });

  it("keeps what was entered below its tickets, and counts each later one in full", async () => {
    const { id, read, weigh } = await open();
    const deliver = (quantityDelivered: number) => editCash(id, { quantityDelivered });
    const delivered = async () => (await read()).quantityDelivered;
    const remove = (ticket: { id: number }) => farm.visit().remove("ScaleTicket", ticket.id);
    const first = weigh(1000);
    // The tickets tell 1,000 but 400 is entered, so those so far count for at most 400 together.
    // The later 500 isn't held down by that and makes 900.
    await deliver(400);
    const later = weigh(500);
    expect(await delivered()).toBe(900);
    // A form sends back what it was told.
    await deliver(900);
    // Sending back the 900 must not have raised the limit: without the later ticket the sum falls
    // to 400 again.
    remove(later);
    expect(await delivered()).toBe(400);
    // The 400 is a limit and not a fixed amount, so a ticket corrected to 300 counts as 300.
    farm.visit().change("ScaleTicket", first.id, { netAmount: 300 });
    expect(await delivered()).toBe(300);
    remove(first);
    expect(await delivered()).toBe(0);
    // The limit covers only tickets up to the one that was last when it was set. A new one counts
    // in full, even with the earlier ones gone.
    weigh(700);
    expect(await delivered()).toBe(700);
  });

  it("is changed by its tickets, so that nobody who saves it at that moment undoes them", async () => {
    const { id, weigh } = await open();
    const moment = Date.now();
    // Waits until the clock has moved on, as a change within the same millisecond might not count
    // as later than the moment noted.
    await vi.waitFor(() => expect(Date.now()).toBeGreaterThan(moment));
    weigh(500);
    expect(farm.records().hasChanged(id, moment)).toBe(true);
  });

  it("can be edited whatever its quantities are, as long as they stay", async () => {
    const { id } = await open();
    // Written past the API's checks, to get a contract whose quantity an edit wouldn't have to
    // accept. Changing only the buyer must still work.
    farm.records().update("CashContract", id, { quantity: null });
    expect(await editCash(id, { buyer: "ACME" })).toMatchObject({ buyer: "ACME" });
    const query = `mutation { editCashContract(id: ${id}, input: { quantityCanceled: -1,
      quantityDelivered: -600 }) { contract { id } } }`;
    const { errors } = await ask(query);
    // Both wrong amounts are reported together, not just the first one found.
    const fields = { quantityCanceled: "invalid", quantityDelivered: "invalid" };
    expect(errors[0].extensions.fields).toEqual(fields);
  });

  // The line has a quantity but no prices, so it takes its contract's: 5 - 0.20 - 0.05 = 4.75 is
  // final, and 4.50 - 0.25 = 4.25 is an estimate, since a minimum price can still be exceeded. The
  // minimum is enough, though, for all 1,000 units to count as priced.
  it.each([
    ["Final", 4.75, { contractPrice: 5 }],
    ["Estimated", 4.25, { minPrice: 4.5 }],
  ])("stays %s at %d when a line tells only of its delivery", async (status, netPrice, prices) => {
    const contract = { basis: -0.2, premium: 0.05, underlying: "ZCZ20", ...prices };
    const { data } = await createCash(contract);
    const { id } = data.createCashContract.contract;
    farm.visit().create("Priceline", { contractId: id, quantityPriced: 400 });
    expect(await editCash(id, { basis: -0.2 })).toMatchObject({
      ...{ contractFinalStatus: status, netPrice, quantityPriced: 1000 },
    });
  });

  it("counts all that a line tells of a crop without an exchange", () => {
    const { records } = farm.visit();
    const commodity = records.list("Commodity", { name: "Sugar Beets" })[0].id;
    // Of the 300 units the two lines take 100 each. The last 100 go at the contract's own price,
    // and the adjustment and the basis count although no market stands behind them: 4,800 + 5,300
    // + 5,000.
    const contract = { commodity, contractPrice: 50, contractType: "CASH", quantity: 300 };
    const { id } = farm.visit().create("CashContract", contract);
    const line = { contractId: id, quantityPriced: 100 };
    farm.visit().create("Priceline", { ...line, adjustments: -2 });
    farm.visit().create("Priceline", { ...line, basis: -1, futuresPrice: 54 });
    // At $48, $53 and $50.
    expect(priceContract(records.demand("CashContract", id), records).pricedValue).toBe(15_100);
  });
});

describe("the list of cash contracts", () => {
  // Needs at least one argument, because GraphQL doesn't allow empty parentheses.
  const list = async (args: string) => {
    const { data } = await ask(
      `{ getCashContracts(${args}) { totalContracts totalContractsFiltered
         contracts { id buyer contractNumber contractStatus deliveryEndDate } } }`,
    );
    return data.getCashContracts;
  };

  it("comes in pages that join", async () => {
    const all = await list("orderBy: DELIVERY_END_DATE, ascending: true");
    const ends = all.contracts.map((one: CashValues) => one.deliveryEndDate);
    // Days written as year, month and day sort as text in the order of time.
    expect(ends).toEqual([...ends].sort());
    const pages = await Promise.all(
      [1, 2, 3].map((page) =>
        list(`orderBy: DELIVERY_END_DATE, ascending: true, itemsPerPage: 6, page: ${page}`),
      ),
    );
    // Many contracts could end on the same day, so the pages join only if ties come in the same
    // order in each request. The filtered total counts all matches, not those on the page.
    expect(pages.flatMap(({ contracts }) => contracts)).toEqual(all.contracts.slice(0, 18));
    expect(pages[0].totalContractsFiltered).toBe(all.contracts.length);
  });

  it("is narrowed by every filter", async () => {
    // An empty list of buyers must not narrow anything.
    const { contracts, totalContracts } = await list("buyers: []");
    expect(contracts).toHaveLength(totalContracts);
    const [one] = contracts;
    const buyers = `buyers: [${JSON.stringify(one.buyer)}]`;
    expect((await list(buyers)).contracts).toEqual(
      contracts.filter((other: CashValues) => other.buyer === one.buyer),
    );
    // Sends only the end of the number, in lower case: a part is enough to find it, and case
    // doesn't matter.
    const number = `contractNumber: "${one.contractNumber.slice(3).toLowerCase()}"`;
    expect((await list(number)).contracts).toEqual([one]);
    // Starts on the very day the contract's delivery ends, so the first day of the window has to
    // be included.
    const window = `startDate: "${one.deliveryEndDate}", endDate: "2100-01-01"`;
    const { contracts: later } = await list(window);
    expect(later).toContainEqual(one);
    expect(later.every((other: CashValues) => other.deliveryEndDate! >= one.deliveryEndDate)).toBe(
      true,
    );
    // A pending contract counts as open, so the filter has to find it as well.
    farm.records().update("CashContract", one.id, { contractStatus: "PENDING" });
    const open = (await list("contractStatus: OPEN")).contracts;
    expect(open).toContainEqual({ ...one, contractStatus: "PENDING" });
  });

  it("is closed to those who may not read contracts", async () => {
    await farm.signIn("contributor");
    const { data, errors } = await ask("{ getCashContracts { totalContracts } }");
    // The refused field comes back as null beside the error.
    expect([data.getCashContracts, errors[0].message]).toEqual([null, "forbidden"]);
  });
});

// The short futures are sold at 0.10 above the market, a gain of 100 on 1,000 units; the long ones
// lose the same. Those are switched off, so they are listed with their loss but left out of the
// sums.
it("futures gain when the price moves their way, and only those that count are summed up", async () => {
  const month = findMonth("ZCZ20")!;
  const price = getFuturesPrice(month);
  const plan = farm.visit().create("MarketedCrop", {
    ...{ acresPlanted: 10, averageYield: 200, name: "Test", year },
    commodity: farm.records().list("Commodity", { name: "Corn" })[0].id,
  });
  const create = (values: object) =>
    farm.visit().create("FuturesContract", {
      ...{ contractPrice: price + 0.1, contractType: "SHORT_FUTURES", quantity: 1000 },
      ...{ marketedCrop: plan.id, underlying: "ZCZ20" },
      ...values,
    });
  create({});
  create({ contractType: "LONG_FUTURES", enabled: false });
  // Settled at the market's price, the closed contract has made its 100 for good: this shows as
  // net gain, and there is no market value any more.
  create({ contractStatus: "CLOSED", settlementPrice: price });
  const read = async (status: string) => {
    const { data } = await ask(
      `{ getContracts(marketedCropId: ${plan.id}, contractSource: FUTURE, contractStatus: ${status}) {
         contracts { ... on FuturesContract { mtm netGain } }
         summary { totalGainLoss totalQuantity totalRevenue } } }`,
    );
    return data.getContracts;
  };
  expect(await read("OPEN")).toMatchObject({
    contracts: [
      { mtm: 100, netGain: null },
      { mtm: -100, netGain: null },
    ],
    summary: { totalGainLoss: 100, totalQuantity: 1000 },
  });
  expect(await read("CLOSED")).toEqual({
    contracts: [{ mtm: null, netGain: 100 }],
    summary: { totalGainLoss: 100, totalQuantity: 1000, totalRevenue: 100 },
  });
});
