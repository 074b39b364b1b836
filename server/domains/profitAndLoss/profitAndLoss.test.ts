/*
 * Checks the profit and loss of a small farm against sums worked out by hand, and the sharing of
 * cents by itself. Before each test a new farm is opened and plantFields logs three fields, their
 * crops, one plan and one purchase; the functions it returns log further records as a test needs
 * them. Most tests then read the result through getProfitAndLoss, often once before and once after
 * a change, and compare the two. The last test in the group asks through GraphQL instead, to cover
 * the rights as well.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { type Farm, openFarm } from "../../../test/farm.ts";
import { ask } from "../../../test/requests.ts";
import type { Visit } from "../../visit.ts";
import type { FuturesValues } from "../contracts/contractRecords.ts";
import { valueFutures } from "../contracts/positions.ts";
import { shareOut } from "./cents.ts";
import { getProfitAndLoss } from "./profitAndLoss.ts";

/** Before the sample farm's own records. */
const year = 2015;

/**
 * Three corn fields of 100, 80 and 40 acres. The second one is farmed on halves: half of the crop and
 * half of the inputs. The third one is rented.
 */
const plantFields = (visit: Visit) => {
  // Gives back the new record's id, by which later records refer to it.
  const create = (type: string, values: object) => visit.create(type, { ...values }).id;
  const [corn] = visit.records.list("Commodity", { name: "Corn" });
  const [atrazine] = visit.records.list("ChemicalProduct", { name: "Atrazine 4L" });
  // Without a stored yield the crop gets no acreage either, so its acres come from the field.
  const field = (name: string, acreage: number, yieldStoredAmount?: number) => {
    const id = create("Field", { name, acreage });
    const rest = { acreage, yieldStoredRate: "PER_ACRE", yieldStoredUnit: "BUSHEL" };
    const crop = create("Crop", {
      ...{ commodity: corn.id, cropYear: year, field: id },
      ...(yieldStoredAmount ? { ...rest, yieldStoredAmount } : {}),
    });
    return { id, crop };
  };
  const own = field("A", 100, 180);
  const halves = field("B", 80, 200);
  // Nobody has weighed this one, so the plan's yield counts.
  const rented = field("C", 40);
  // Bushels that are not sold count at the harvest price of $4. The 500 acres planted don't enter
  // the expected figures, which rest on the 220 acres of the crops. For the third field the
  // average yield gives 170 times 40, or 6,800 bushels.
  const plan = create("MarketedCrop", {
    ...{ acresPlanted: 500, averageYield: 170, commodity: corn.id, name: "Yellow corn", year },
    ...{ disableExchangePricing: true, fields: [own.id, halves.id, rented.id], harvestPrice: 4 },
  });
  const type = create("ActivityType", {
    ...{ category: "SPRAYING", name: "Spraying by air", operationalCost: 10 },
  });
  // $200 for 10 gallons is $20 a gallon, so the quart that a spraying puts on each acre costs $5.
  create("ProductPurchase", {
    ...{ amount: 10, amountUnit: "GALLON", cost: 200, costRate: "TOTAL", cropYear: year },
    ...{ date: `${year}-03-01`, product: atrazine.id },
  });
  return {
    ...{ halves, own, plan, rented },
    // The lease starts and ends in the same year, so it counts in that year alone.
    lease: (id: number, terms: object[], paymentSchedules: object[] = []) =>
      create("LeaseAgreement", {
        ...{ endYear: year, fields: [id], paymentSchedules, startYear: year, terms },
      }),
    sell: (quantity: number, contractPrice: number) =>
      create("CashContract", {
        ...{ basis: 0, contractPrice, contractType: "CASH", marketedCrop: plan, quantity },
      }),
    spray: ({ crop }: { crop: number }, status = "DONE") =>
      create("Activity", {
        ...{ crop, date: `${year}-06-01`, status, type },
        // A quarter of a gallon, for five dollars.
        inputs: [
          { id: 1, amount: 1, amountRate: "PER_ACRE", amountUnit: "QUART", product: atrazine.id },
        ],
      }),
    // The values come last, so a test can replace the allocation. Each call opens an account of
    // its own, even though the names are alike.
    spend: (values: object, accountType = "EXPENSE") =>
      create("FinancialAccountTransaction", {
        ...{ allocateType: "UNALLOCATED", cropYear: year, date: `${year}-12-01` },
        account: create("FinancialAccount", { accountType, name: "Insurance" }),
        ...values,
      }),
  };
};

/**
 * The allocation is the tenant's part, so the farm keeps 0.5 of the crop.
 */
const halfOfCrop = { termType: "CROP_SHARE", tenantRevenueAllocation: 50 };
/**
 * INPUTS covers the chemical but not the operational cost. Spraying an acre under this term
 * therefore costs the farm $10 and half of $5, which is $12.50.
 */
const halfOfInputs = {
  ...{ termType: "EXPENSE_SHARE", expenseCategory: "INPUTS", tenantCostAllocation: 50 },
};
const rent = { termType: "BASE_RENT", amount: 200, baseRentRate: "PER_ACRE" };
/**
 * Payments on the first of January and of July come to $200 an acre, the same as the rent above.
 */
const twiceAYear = {
  ...{ amount: 100, amountRate: "PER_ACRE", paymentDay: 1, paymentInterval: 6 },
  ...{ paymentPeriod: "MONTH", startDate: `${year}-01-01`, endDate: `${year}-12-31` },
};

let farm: Farm;
let books: ReturnType<typeof plantFields>;

// The records of one test must not reach the next, since the expected totals cover the whole farm.
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  books = plantFields(farm.visit());
});

/**
 * Works the books out anew at each call, so a test can read, log something and read again. A blank
 * year throws here, which spares the tests a check for null.
 */
const read = () => {
  const result = getProfitAndLoss(year, farm.records());
  if (!result) throw new Error("The year is blank");
  return result;
};

/**
 * The plan's group comes first, before crops without a plan and idle land, and its crops are
 * sorted by field name. The result is therefore in the order A, B, C.
 */
const profitOfFields = () =>
  read().commodityCrops[0].fieldCrops.map(({ profitTotal }) => profitTotal);

describe("profit and loss", () => {
  it("agrees with a calculation by hand", () => {
    books.lease(books.halves.id, [halfOfCrop, halfOfInputs]);
    books.lease(books.rented.id, [rent], [twiceAYear]);
    for (const field of [books.own, books.halves, books.rented]) books.spray(field);
    // Work that is only planned must add nothing: field A still costs $1,500 for one spraying, not
    // $3,000.
    books.spray(books.own, "PLANNED");
    books.sell(10_000, 5);
    // The $100 are shared by acres, 100 to 80 to 40. In cents the running sums are 4,545, 8,182
    // and 10,000, so the fields bear 45.45, 36.37 and 18.18.
    books.spend({
      ...{ amount: 100, allocateType: "FIELD_CROP" },
      allocateFieldCrops: [books.own.crop, books.halves.crop, books.rented.crop],
    });
    // These two entries name no crop, so they have to show up as overhead and in the farm's
    // totals, but not in the plan's group.
    books.spend({ amount: 50.55 });
    books.spend({ amount: 20 }, "REVENUE");

    // 18,000 bushels, half of 16,000 and 6,800: 10,000 at $5 and 22,800 at $4 are $141,200.
    const { commodityCrops, ...whole } = read();
    // The costs are 1,500, 1,000 and 8,600 for the fields, and the shared 100 makes 11,200.
    // Revenue follows the bushels the farm keeps: 18,000 of 32,800 bring field A 77,487.80 of the
    // 141,200. Water and land revenue are at 0 and so missing from the categories, while seed is
    // listed with its 0.
    expect(commodityCrops).toMatchObject([
      {
        ...{ acreage: 220, name: "Yellow corn", marketedCrop: books.plan },
        ...{ growerYieldTotal: 32_800, yieldTotal: 40_800 },
        ...{ costTotal: 11_200, revenueTotal: 141_200, profitTotal: 130_000 },
        fieldCrops: [
          // 100 acres at $10 and $5, and their part of the $100.
          {
            ...{ costTotal: 1545.45, revenueTotal: 77_487.8, profitTotal: 75_942.35 },
            ...{ costPerAcre: 15.45, costPerUnit: 0.0859, yieldPerAcre: 180 },
          },
          // 80 acres at $10 and half of $5.
          { costTotal: 1036.37, growerYieldPerAcre: 100, revenueTotal: 34_439.03 },
          // 40 acres at $10 and $5, and a rent of $200, which the payments settle.
          { costTotal: 8618.18, revenueTotal: 29_273.17, yieldPerAcre: 170 },
        ],
        expenses: {
          categories: [
            { id: "seed", costTotal: 0, costPercentOfTotal: 0 },
            { id: "fertilizer", costTotal: 0 },
            { id: "chemical", costTotal: 900, costPerAcre: 4.09, costPercentOfTotal: 8 },
            { id: "operational_costs", costTotal: 2200 },
            { id: "land_costs", costTotal: 8000, costPercentOfTotal: 71.4 },
            { id: "other_expenses", costTotal: 100 },
          ],
        },
      },
    ]);
    // The farm's totals are those of the group plus the overhead: 11,200 and 50.55 for costs,
    // 141,200 and 20 for revenue.
    expect(whole).toMatchObject({
      ...{ acreage: 220, costTotal: 11_250.55, revenueTotal: 141_220, profitTotal: 129_969.45 },
      otherExpenses: { amountTotal: 50.55 },
      otherRevenue: { amountTotal: 20 },
    });
  });

  it("moves by exactly what is logged", () => {
    const payment = { ...twiceAYear, amount: 1234.56, amountRate: "TOTAL", paymentInterval: 12 };
    // Each case has something to log and the change in profit it must cause on fields A, B and C.
    // The cases build on one another in the same farm, so their order matters: the lease in the
    // second one is still there for the later ones.
    const cases: [() => void, number[]][] = [
      [() => books.spray(books.own), [-1500, 0, 0]],
      [() => books.lease(books.rented.id, [halfOfInputs], [payment]), [0, 0, -1234.56]],
      // A dollar more than the market pays, for what each field has yielded.
      [() => books.sell(4080, 5), [1800, 1600, 680]],
      [
        () =>
          books.spend({
            ...{ amount: -7, allocateType: "COMMODITY_CROP" },
            allocateCommodityCrops: [books.plan],
          }),
        [3.18, 2.55, 1.27],
      ],
    ];
    // Every case is measured against the profit just before it, which keeps the earlier ones out
    // of its result. The last case shares -700 cents by acres: the running sums -318, -573 and
    // -700 leave 318, 255 and 127 cents of gain.
    for (const [log, moves] of cases) {
      const before = profitOfFields();
      log();
      // Subtracting dollars leaves tiny binary remainders, so the difference is rounded to cents
      // before it is compared exactly.
      const moved = profitOfFields().map((profit, index) =>
        Number((profit - before[index]).toFixed(2)),
      );
      expect(moved).toEqual(moves);
    }
  });

  it("counts the rent for a good harvest as soon as that is reached", () => {
    // To a computer, 45 times 1.1 is more than 49.5.
    farm.visit().change("Crop", books.own.crop, { acreage: 1.1, yieldStoredAmount: 45 });
    const corn = farm.records().list("Commodity", { name: "Corn" })[0].id;
    const bonus = { termType: "YIELD_ADJUSTMENT", amount: 10, commodity: corn };
    // The yield is 45 an acre, which reaches the first trigger and misses the second. One bonus of
    // $10 on 1.1 acres makes the $11 expected below.
    books.lease(books.own.id, [
      { ...bonus, yieldTrigger: 45 },
      { ...bonus, yieldTrigger: 46 },
    ]);
    expect(read().commodityCrops[0].fieldCrops[0].costTotal).toBe(11);
  });

  it("counts the rent for a good harvest once when a payment settles it", () => {
    const [corn] = farm.records().list("Commodity", { name: "Corn" });
    const bonus = {
      termType: "YIELD_ADJUSTMENT",
      amount: 30,
      commodity: corn.id,
      yieldTrigger: 190,
    };
    const once = { ...twiceAYear, amountRate: "TOTAL", paymentInterval: 12 };
    const lease = books.lease(
      books.own.id,
      [rent, bonus],
      [
        { ...once, amount: 36_000 },
        { ...once, amount: 2400 },
      ],
    );
    // Only the second of the two has reached 190 bushels: 80 acres at $30.
    farm.records().update("LeaseAgreement", lease, { fields: [books.own.id, books.halves.id] });
    // The rent is 200 times 100 acres for A and 200 times 80 for B, where the bonus adds 2,400.
    // Together that is 38,400, exactly what the two payments come to. If terms and payments both
    // counted, the costs would double.
    const costs = read().commodityCrops[0].fieldCrops.map(({ costTotal }) => costTotal);
    expect(costs).toEqual([20_000, 18_400, 0]);
  });

  it("counts as many payments as an agreement has years", () => {
    // The term lasts one year, but the schedule touches two dates, March of the year before and
    // March of this year. Only one payment may count, and which one depends on the kind of
    // agreement.
    const term = { fields: [books.own.id], startDate: `${year - 1}-03-01`, termLength: 1 };
    const yearly = {
      ...{ amount: 100, amountRate: "TOTAL", paymentDay: 1, paymentInterval: 1, paymentMonth: 3 },
      ...{ endDate: `${year}-03-01`, paymentPeriod: "YEAR", startDate: `${year - 1}-03-01` },
    };
    const agreement = { ...term, paymentSchedules: [yearly], termUnit: "YEAR" };
    const loan = { interestRate: 5, lenderName: "Bank", originalBalance: 95 };
    farm.visit().create("LoanAgreement", { ...agreement, ...loan, loanType: "OPERATING" });
    farm.visit().create("RevenueAgreement", { ...agreement, revenueSource: "WIND" });
    const [{ expenses, revenue }] = read().commodityCrops;
    // A category is looked up by id because land revenue is left out of the list while it is 0.
    // That is why undefined, not 0, is expected for it.
    const landCosts = expenses.categories.find(({ id }) => id === "land_costs");
    const landRevenue = revenue.categories.find(({ id }) => id === "land_revenue");
    // The loan is paid back after a year, and the wind's rent came a year ago.
    expect([landCosts?.costTotal, landRevenue]).toEqual([100, undefined]);
  });

  it("loses nothing when the crops of an entry have gone", () => {
    books.spend({
      ...{ amount: 75, allocateType: "FIELD_CROP", allocateFieldCrops: [books.own.crop] },
    });
    // While the crop exists it bears the entry, so the overhead is 0 and names no account.
    expect(read()).toMatchObject({
      costTotal: 75,
      otherExpenses: { accounts: [], amountTotal: 0 },
    });
    // With its crop gone the entry has nobody to bear it. It must move to the overhead, and the
    // farm's total must stay at 75.
    farm.visit().remove("Crop", books.own.crop);
    expect(read()).toMatchObject({ costTotal: 75, otherExpenses: { amountTotal: 75 } });
  });

  it("counts the rent of land on which nothing grows", () => {
    books.lease(books.rented.id, [rent]);
    const { costTotal } = read();
    // The lease and its field stay, only the crop goes. The rent of 200 times 40 acres then moves
    // to the group of idle land, which keepBooks puts last.
    farm.visit().remove("Crop", books.rented.crop);
    const { acreage, commodityCrops, ...whole } = read();
    expect(whole.costTotal).toBe(costTotal);
    // The farm's acreage counts crops only, so it falls from 220 to 180, although the idle group
    // still shows its own 40 acres.
    expect(acreage).toBe(180);
    expect(commodityCrops.at(-1)).toMatchObject({
      ...{ acreage: 40, costPerAcre: 200, costTotal: 8000, fieldCrops: [] },
      others: [{ costTotal: 8000, field: books.rented.id }],
      name: "Land without crops",
    });
  });

  it("keeps what futures have gained when they end", () => {
    const before = read().revenueTotal;
    const { id } = farm.visit().create("FuturesContract", {
      ...{ contractPrice: 100, contractType: "SHORT_FUTURES", marketedCrop: books.plan },
      ...{ quantity: 5000, underlying: `ZCZ${year % 100}` },
    });
    const { mtm } = valueFutures(farm.records().demand<FuturesValues>("FuturesContract", id));
    // Makes sure that there is a large gain to look for. Without this, a value near 0 would let
    // the next check pass even if futures were ignored.
    expect(mtm).toBeGreaterThan(400_000);
    // With 0 digits the two may differ by less than half a dollar, which leaves room for rounding
    // to cents.
    expect(read().revenueTotal - before).toBeCloseTo(mtm!, 0);
  });

  describe("takes what is sold out of the unsold harvest once", () => {
    const find = (name: string) => farm.records().list("Commodity", { name })[0].id;
    // Copies the first plan with its prices but without its id, so that a separate record arises
    // for the given fields.
    const planOthers = (fields: number[]) => {
      const { id, ...plan } = farm.records().demand("MarketedCrop", books.plan);
      return farm.visit().create("MarketedCrop", { ...plan, fields, name: "Other corn" }).id;
    };
    // Without a marketedCrop the sale belongs to no plan. A case can add one or change the
    // commodity, because its values come last.
    const sell = (sale: object) =>
      farm.visit().create("CashContract", {
        ...{ basis: 0, commodity: find("Corn"), contractPrice: 5, contractType: "CASH" },
        ...{ cropYear: year, quantity: 1000, ...sale },
      });

    // A thousand bushels at $5, which were worth $4 each as long as some are left.
    it.each<[string, () => object, number]>([
      ["without a plan", () => ({}), 1000],
      [
        "beside a crop that nobody has weighed",
        () => {
          // This crop has neither a yield nor a plan, so it forms a corn group with no known
          // bushels. The sale must still be taken out of the plan's unsold corn, which makes the
          // gain 5,000 less 4,000.
          const field = farm.visit().create("Field", { name: "D", acreage: 5 }).id;
          farm.visit().create("Crop", { commodity: find("Corn"), cropYear: year, field });
          return {};
        },
        1000,
      ],
      [
        "by another plan for the same field",
        () => ({ marketedCrop: planOthers([books.own.id]) }),
        1000,
      ],
      [
        "when the first of two plans has nothing left",
        () => {
          // Splits the harvest: the first plan keeps the 18,000 bushels of field A, and the second
          // gets the 22,800 of B and C. Once the first is sold out, the next sale has to come out
          // of the second.
          farm.records().update("MarketedCrop", books.plan, { fields: [books.own.id] });
          planOthers([books.halves.id, books.rented.id]);
          books.sell(18_000, 4);
          return {};
        },
        1000,
      ],
      [
        "when there is nothing left at all",
        () => {
          // 18,000, 16,000 and 6,800 bushels are the whole harvest. A further sale replaces
          // nothing, so its full $5,000 is gained.
          books.sell(40_800, 4);
          return {};
        },
        5000,
      ],
      ["of a crop that grows nowhere", () => ({ commodity: find("Oats") }), 5000],
    ])("%s", (_, arrange, gain) => {
      // Has to run before the first reading, so that sales made by the case itself don't count as
      // gain.
      const sale = arrange();
      const before = read().revenueTotal;
      sell(sale);
      expect(read().revenueTotal - before).toBe(gain);
    });

    // With no crop and no plan, the group for the sale arises only from the contract's commodity.
    // If it didn't, the revenue would be missing.
    it("in a year without any crop, too", () => {
      for (const { id } of [books.own, books.halves, books.rented])
        farm.visit().remove("Field", id);
      farm.visit().remove("MarketedCrop", books.plan);
      sell({});
      expect(read().revenueTotal).toBe(5000);
    });
  });

  it("keeps what is due for a field that was deleted", () => {
    const payment = { ...twiceAYear, amount: 900, amountRate: "TOTAL", paymentInterval: 12 };
    // This lease has a rent but no payments, which makes $8,000. The next one has a payment of
    // $900 and no rent, so the two add up to 8,900.
    books.lease(books.rented.id, [rent]);
    books.lease(books.rented.id, [halfOfInputs], [payment]);
    expect(read().costTotal).toBe(8900);
    farm.visit().remove("Field", books.rented.id);
    expect(read().costTotal).toBe(8900);
    // The debt outlives the field, but its acres don't: the group keeps the costs with an acreage
    // of 0.
    expect(read().commodityCrops.at(-1)).toMatchObject({
      ...{ acreage: 0, costTotal: 8900, name: "Land without crops" },
    });
  });

  it("is blank for a year without records, and only for those who may see money", async () => {
    const query = (cropYear: number) =>
      `{ getProfitAndLossForYear(cropYear: ${cropYear}) { cropYear } }`;
    // Nothing was logged for 1990, so the answer is null and not a result full of zeros.
    expect((await ask(query(1990))).data).toEqual({ getProfitAndLossForYear: null });
    await farm.signIn("manager");
    expect((await ask(query(year))).errors).toMatchObject([{ message: "forbidden" }]);
  });
});

it("shares money out to the last cent", () => {
  // The running sums 33.3, 66.7 and 100 round to 33, 67 and 100, and the differences are 33, 34
  // and 33. Weights that add up to 0 share equally, and with no weights the list is empty.
  expect(shareOut(100, [1, 1, 1])).toEqual([33, 34, 33]);
  expect(shareOut(-100, [0, 0])).toEqual([-50, -50]);
  expect(shareOut(100, [])).toEqual([]);
});
