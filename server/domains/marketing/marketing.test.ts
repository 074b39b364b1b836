/*
 * Checks marketing plans through the API: the position worked out from contracts and costs, and
 * how plans are created, edited and removed. Each test starts on a newly opened farm, writes plans
 * and contracts straight into its records with plan and sell, and reads the outcome back with
 * GraphQL queries. Most expected numbers rest on plan's defaults, 20,000 bushels at a cost of
 * 60,000 and a price of 4, so changing those defaults breaks sums all over the tests.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { type Farm, openFarm } from "../../../test/farm.ts";
import { ask } from "../../../test/requests.ts";
import { fromDay, today } from "../../calendar.ts";
import { getNewCropMonth } from "../../simulation/market/months.ts";
import { getFuturesPrice, minuteOfDay } from "../../simulation/market/prices.ts";
import { listUnderlyings } from "../prices/underlyings.ts";

/** Its futures are over, so that prices stand still. */
const past = 2020;
const month = getNewCropMonth("ZC", past);
const price = getFuturesPrice(month);

let farm: Farm;
let commodity: number;

beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  commodity = farm.records().list("Commodity", { name: "Corn" })[0].id;
});

/** 100 acres of 200 bushels that cost 3 dollars each, valued at a price of its own. */
const plan = (values: object = {}) =>
  farm.visit().create("MarketedCrop", {
    ...{ acresPlanted: 100, averageYield: 200, commodity, name: "Corn", year: past },
    ...{ disableExchangePricing: true, harvestPrice: 4 },
    ...{ productionCost: 600, productionCostUnit: "PER_ACRE" },
    ...values,
  }).id;

/**
 * A contractPrice of null makes a contract that is signed but not priced.
 */
const sell = (marketedCrop: number, quantity: number, contractPrice: number | null) =>
  farm.visit().create("CashContract", {
    ...{ basis: 0, contractPrice, contractType: "CASH", marketedCrop, quantity },
  });

/** The farm's word counts for how long futures and options guard its grain. */
const running = { expirationDate: "2099-12-14" };

/**
 * The parts of the progress that are asked for in full share this selection.
 */
const section = "{ quantity value percentage profitPerAcre profitPerUnit valuePerUnit }";

const readCrop = async (id: number) => {
  const { data } = await ask(
    `{ getMarketedCrop(id: ${id}) {
      isMissingFinancialData productionCostPerUnit brokerageGainLoss
      productionStats { futures { quantity } options { percentage quantity } }
      goals { status bushelsRemaining }
      progress { sold ${section} hedged { quantity valuePerUnitMin } unprotected ${section}
        marketed ${section} total ${section} }
    } }`,
  );
  return data.getMarketedCrop;
};

describe("the position of a crop", () => {
  // Sold: 5000 bushels at 5 are 25,000, a profit of 2 each over the cost of 3, or 10,000 spread
  // over 100 acres.
  it("follows from its contracts, its costs and the price of the rest", async () => {
    const id = plan();
    sell(id, 5000, 5);
    // Nothing of this one is priced yet.
    sell(id, 3000, null);
    // The 3000 unpriced bushels stay among the 15,000 unprotected ones, worth 60,000 at 4.
    // Together with the sale that makes 85,000, or 4.25 a bushel. The goals count the same way: 70
    // percent is 14,000 bushels, of which 5000 are sold and 9000 remain.
    expect(await readCrop(id)).toMatchObject({
      productionCostPerUnit: 3,
      progress: {
        sold: {
          percentage: 25,
          profitPerAcre: 100,
          profitPerUnit: 2,
          quantity: 5000,
          value: 25000,
        },
        unprotected: { percentage: 75, profitPerAcre: 150, quantity: 15000, value: 60000 },
        marketed: { percentage: 25, quantity: 5000 },
        total: { percentage: 100, quantity: 20000, value: 85000, valuePerUnit: 4.25 },
      },
      // 20, 40, 70 and 100 percent, long ago.
      goals: [
        { bushelsRemaining: 0, status: "MET" },
        { bushelsRemaining: 3000, status: "OVERDUE" },
        { bushelsRemaining: 9000, status: "OVERDUE" },
        { bushelsRemaining: 15000, status: "OVERDUE" },
      ],
    });
  });

  it("counts what futures and options protect, but never more than there is", async () => {
    const id = plan({ harvestBasis: -0.2 });
    sell(id, 5000, 5);
    const protect = (type: string, values: object) =>
      farm.visit().create(type, { ...running, marketedCrop: id, underlying: "ZCZ20", ...values });
    const short = { contractPrice: price + 0.5, contractType: "SHORT_FUTURES", quantity: 10000 };
    protect("FuturesContract", short);
    // The same contract once more but switched off, which must change neither the protection nor
    // the gain.
    protect("FuturesContract", { ...short, enabled: false });
    protect("OptionsContract", {
      ...{ contractType: "LONG_PUT", premium: 0.1, quantity: 10000, strikePrice: price + 0.4 },
    });
    // A sold call sets no floor under the price, so its 4000 bushels must not show up in the
    // protected quantity. With no premium and a strike well above the market it adds no gain
    // either.
    protect("OptionsContract", {
      ...{ contractType: "SHORT_CALL", premium: 0, quantity: 4000, strikePrice: price + 1 },
    });
    const { brokerageGainLoss, productionStats, progress } = await readCrop(id);
    expect(productionStats).toEqual({
      futures: { quantity: 10000 },
      options: { percentage: 50, quantity: 10000 },
    });
    // Futures and option cover 20,000 bushels between them, but 5000 of the crop are sold already,
    // which leaves 15,000 to hedge.
    expect(progress.hedged.quantity).toBe(15000);
    // With the basis of -0.2, the futures hold price + 0.3 and the put, after its premium of 0.1,
    // price + 0.1. Over 10,000 bushels each that averages price + 0.2.
    expect(progress.hedged.valuePerUnitMin).toBeCloseTo(price + 0.2, 3);
    expect(progress.unprotected.quantity).toBe(0);
    // Options end three weeks before their futures.
    const fall = price - getFuturesPrice(month, minuteOfDay(month.lastOptionsDay + 1));
    // The futures gain 0.5 on 10,000 bushels. The put gains 0.4 less its premium of 0.1 on as
    // many, plus whatever the market stood lower when the options ended than at the very end.
    expect(brokerageGainLoss).toBeCloseTo(5000 + 3000 + 10_000 * fall, 0);
  });

  it.each(["FuturesContract", "OptionsContract"])(
    "isn't guarded by a %s that has ended, but keeps what that has gained",
    async (type) => {
      const id = plan();
      const last = month.lastOptionsDay;
      // Set half a dollar above the market at the moment the contract ends, so that the short
      // futures and the put gain the same: 0.5 on 8000 bushels, or 4000.
      const contractPrice = getFuturesPrice(month, minuteOfDay(last + 1)) + 0.5;
      farm.visit().create(type, {
        ...{ expirationDate: fromDay(last), marketedCrop: id, quantity: 8000, underlying: "ZCZ20" },
        ...(type === "FuturesContract"
          ? { contractPrice, contractType: "SHORT_FUTURES" }
          : { contractType: "LONG_PUT", premium: 0, strikePrice: contractPrice }),
      });
      const { brokerageGainLoss, goals, productionStats, progress } = await readCrop(id);
      expect(productionStats).toMatchObject({ futures: { quantity: 0 }, options: { quantity: 0 } });
      expect(progress).toMatchObject({
        hedged: { quantity: 0 },
        unprotected: { quantity: 20_000 },
      });
      // The last goal is the whole crop, so an ended contract must leave all of it to be marketed.
      expect(goals[3]).toMatchObject({ bushelsRemaining: 20_000 });
      expect(brokerageGainLoss).toBeCloseTo(4000, 0);
    },
  );

  it("counts each line of a contract to the cent", async () => {
    // 1000 acres grow 200,000 bushels, so that the sale of 100,000 stays within the crop.
    const id = plan({ acresPlanted: 1000 });
    const { id: contractId } = sell(id, 100_000, null);
    // Hides the market price of the same name for the rest of this test.
    const price = (quantityPriced: number, cashPrice: number) =>
      farm.visit().create("Priceline", { cashPrice, contractId, quantityPriced });
    // 33,333 at 4.30 are 143,331.90 and 66,667 at 4.4175 are 294,501.47, which add up to
    // 437,833.37.
    price(33_333, 4.3);
    price(66_667, 4.4175);
    const { progress } = await readCrop(id);
    // An average price of 4.3783 would lose more than three dollars.
    expect(progress.sold).toMatchObject({ quantity: 100_000, value: 437_833.37 });
    // The list of contracts has to report the same revenue as the plan's progress.
    const { data } = await ask(
      `{ getContracts(marketedCropId: ${id}, contractSource: CASH, contractStatus: OPEN) {
        summary { totalRevenue } } }`,
    );
    expect(data.getContracts.summary.totalRevenue).toBe(437_833.37);
  });

  it("adds up to the dollar on a farm that counts its crop in millions", async () => {
    // 7.7 million bushels at 0.70 are 5,390,000. Less 3,500,000 of costs that leaves 1,890,000, or
    // 270 an acre. Going through a cost per bushel rounded to 0.4545 would give 270.05.
    const values = { acresPlanted: 7000, averageYield: 1100, harvestPrice: 0.7 };
    const id = plan({ ...values, productionCost: 500 });
    const { progress } = await readCrop(id);
    expect(progress.total).toMatchObject({ profitPerAcre: 270, value: 5_390_000 });
  });

  it("keeps to what will grow where more is sold", async () => {
    const id = plan();
    sell(id, 22_000, 5);
    // 22,000 of 20,000 bushels are 110 percent. The total keeps to the 20,000 that grow but has
    // the full 110,000 of value, and its value per unit stays at the contract's 5 instead of
    // rising to 5.5.
    expect((await readCrop(id)).progress).toMatchObject({
      marketed: { percentage: 110, quantity: 22_000 },
      total: { quantity: 20_000, value: 110_000, valuePerUnit: 5 },
      unprotected: { quantity: 0 },
    });
  });

  it("leaves profits open while nobody has entered costs", async () => {
    const id = plan({ productionCost: null });
    sell(id, 5000, 5);
    const { isMissingFinancialData, progress } = await readCrop(id);
    expect(isMissingFinancialData).toBe(true);
    // The value needs no costs, so it is still there while both profits are null.
    expect(progress.sold).toMatchObject({ profitPerAcre: null, profitPerUnit: null, value: 25000 });
  });

  it("adds up to the position of the year", async () => {
    const sales = [plan(), plan({ name: "More corn" })];
    for (const id of sales) sell(id, 5000, 5);
    const { data } = await ask(
      `{ getMarketedCropsPositionsSummary(year: ${past}) { protected unprotected profit } }`,
    );
    // Each plan has sold 25,000, has 15,000 bushels left at 4 and costs 60,000. The profit sets
    // the full costs against the sales alone, hence a loss of 70,000.
    expect(data.getMarketedCropsPositionsSummary).toEqual({
      profit: 50000 - 120000,
      protected: 50000,
      unprotected: 120000,
    });
  });
});

// A long past crop year must offer months that still trade, not those of its own time.
it.each([past, new Date().getFullYear()])("grain of %d is priced by what trades now", (year) => {
  const months = listUnderlyings("ZC", year);
  expect(months.length).toBeGreaterThan(1);
  expect(months.every(({ lastDay }) => lastDay >= today())).toBe(true);
});

describe("a marketing plan", () => {
  // Fills in a complete plan, so that a test names just what it wants to be different.
  const create = (input: object) =>
    ask(
      `mutation ($input: MarketedCropInput!) { createMarketedCrop(input: $input) {
        marketedCrop { id fields { id } goals { dueDate } } } }`,
      {
        input: {
          acresPlanted: 10.5,
          averageYield: "180",
          commodityId: commodity,
          name: "C",
          year: past,
          ...input,
        },
      },
    );

  it.each([
    [{ name: " " }, "name"],
    [{ acresPlanted: 0 }, "acresPlanted"],
    [{ averageYield: "" }, "averageYield"],
    [{ commodityId: 5 }, "commodityId"],
    [{ fields: [5] }, "fields"],
    [{ year: 20255 }, "year"],
  ])("is refused with %j", async (input, wrong) => {
    const { errors } = await create(input);
    // Comparing the whole list of keys also proves that the other values were accepted.
    expect(Object.keys(errors[0].extensions.fields)).toEqual([wrong]);
  });

  it("takes the place of a partial crop, and its fields' crops name it", async () => {
    const [oats] = farm.records().list("Commodity", { name: "Oats" });
    const year = new Date().getFullYear();
    const partials = async () => {
      const { data } = await ask(
        `{ getPartialMarketedCrops(year: ${year}) { name acresPlanted fields { id } } }`,
      );
      return data.getPartialMarketedCrops;
    };
    const isOats = ({ name }: { name: string }) => name === "Oats";
    // The fields come from the partial crop itself, so the new plan covers exactly what was left
    // open.
    const fields = (await partials()).find(isOats).fields.map(({ id }: { id: number }) => id);
    await create({ commodityId: oats.id, fields, name: "Oats", year });
    expect((await partials()).some(isOats)).toBe(false);

    const read = async () => {
      const { data } = await ask(
        `{ getFieldCrops(commodities: [${oats.id}], years: [${year}]) { marketedCrop { name } } }`,
      );
      return data.getFieldCrops;
    };
    expect(await read()).toEqual(fields.map(() => ({ marketedCrop: { name: "Oats" } })));
    // A contributor still reads the field crops, but the plan on them comes back as null instead
    // of failing the query.
    await farm.signIn("contributor");
    expect(await read()).toEqual(fields.map(() => ({ marketedCrop: null })));
  });

  it("outlives a field", async () => {
    const { id: field } = farm.visit().create("Field", { acreage: 5, name: "Sold" });
    const id = plan({ fields: [field] });
    farm.visit().remove("Field", field);
    // Sends nothing but a name, so the save has to cope with a stored field that is gone.
    const { data } = await ask(
      `mutation { editMarketedCrop(id: ${id}, input: { name: "New" }) { marketedCrop { name fields { id } } } }`,
    );
    expect(data.editMarketedCrop.marketedCrop).toEqual({ fields: [], name: "New" });
  });

  it("takes its contracts along to another year, and when it goes", async () => {
    const id = plan();
    const contract = sell(id, 5000, 5).id;
    // The edit touches the plan alone; its contract has to follow to the new year by itself.
    await ask(`mutation { editMarketedCrop(id: ${id}, input: { year: ${past + 1} }) { ok } }`);
    expect(farm.records().get("CashContract", contract)).toMatchObject({ cropYear: past + 1 });
    await ask(`mutation { deleteMarketedCrop(id: ${id}) { ok } }`);
    expect(farm.records().get("CashContract", contract)).toBeUndefined();
  });
});
