import sum from "lodash-es/sum.js";
import sumBy from "lodash-es/sumBy.js";
import type {
  FinancialAccountType,
  QueryGetProfitAndLossForYearArgs,
} from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";
import type { Domain } from "../../domain.ts";
import type { Records } from "../../records.ts";
import type { Commodity } from "../fields/yields.ts";
import { addUp, blankBook, costIn, isBlank, revenueIn } from "./book.ts";
import { bookLand } from "./bookLand.ts";
import { bookLedger, type Overhead } from "./bookLedger.ts";
import { bookSales } from "./bookSales.ts";
import { bookWork } from "./bookWork.ts";
import { bookOf, type CropGroup, groupCrops } from "./cropGroups.ts";
import { describeGroup, describeResult } from "./describe.ts";
import { listGrownCrops } from "./grownCrops.ts";
import { readLeases } from "./leases.ts";

/** The commodity of land on which nothing grows. */
const FALLOW = -2;

const names = { EXPENSE: "Other expenses (overhead)", REVENUE: "Other revenue (overhead)" };

const describeOverhead = (
  overhead: Overhead,
  accountType: FinancialAccountType,
  cropYear: number,
) => {
  // What was all spent on crops, or earned by them, stands there.
  const accounts = [...overhead[accountType]].filter(([, cents]) => cents !== 0);
  return {
    accountType,
    accounts: accounts.map(([account, cents]) => ({ account, amountTotal: cents / 100 })),
    amountTotal: sumOverhead(overhead[accountType]) / 100,
    cropYear,
    name: names[accountType],
  };
};

const sumOverhead = (accounts: ReadonlyMap<number, number>) => sum([...accounts.values()]);

/** Puts the year's money on the crops that cost and earned it, and gives what is left to the farm. */
const keepBooks = (cropYear: number, records: Records) => {
  const leases = readLeases(cropYear, records);
  const crops = listGrownCrops(cropYear, leases, records);
  const groups = groupCrops(crops, cropYear, records);
  bookWork(crops, leases, records);
  const idleLand = bookLand(crops, leases, cropYear, records);
  bookSales(groups, cropYear, records);
  const overhead = bookLedger(groups, cropYear, records);
  // Rent is due whether anything grows or not.
  const commodity = records.demand<Commodity>("Commodity", FALLOW);
  const name = "Land without crops";
  const idle = { book: blankBook(), commodity, crops: [], idleLand, name };
  return { groups: [...groups, idle], overhead };
};

/** Crops of old years that were only seen from space are no records of the farm. */
const hasRecords = ({ crops }: CropGroup) =>
  crops.some(({ stored }) => stored.status !== "HISTORICAL");

/** Fallow land, whose commodity has an id below 0, and a plan without fields may have nothing to tell. */
const isKnown = (group: CropGroup) =>
  (hasRecords(group) && group.commodity.id > 0) || !isBlank(bookOf(group));

const isRecorded = (groups: readonly CropGroup[], { EXPENSE, REVENUE }: Overhead) =>
  EXPENSE.size > 0 ||
  REVENUE.size > 0 ||
  groups.some((group) => hasRecords(group) || !isBlank(bookOf(group)));

export const getProfitAndLoss = (cropYear: number, records: Records) => {
  const { groups: all, overhead } = keepBooks(cropYear, records);
  if (!isRecorded(all, overhead)) return null;

  const groups = all.filter(isKnown);
  const crops = groups.flatMap((group) => group.crops);
  const total = addUp(groups.map(bookOf));
  const acres = sumBy(crops, "acres");
  return {
    ...describeResult(
      costIn(total) + sumOverhead(overhead.EXPENSE),
      revenueIn(total) + sumOverhead(overhead.REVENUE),
      { acres },
    ),
    acreage: roundDecimal(acres, 2),
    commodityCrops: groups.map((group) => describeGroup(group, cropYear)),
    cropYear,
    otherExpenses: describeOverhead(overhead, "EXPENSE", cropYear),
    otherRevenue: describeOverhead(overhead, "REVENUE", cropYear),
  };
};

/** What each crop of a year has cost and earned, from the farm's own records. */
export const profitAndLoss: Domain = {
  rights: { read: "profit_and_loss", write: "profit_and_loss", delete: "profit_and_loss" },
  resolvers: {
    Query: {
      getProfitAndLossForYear: (_, { cropYear }: QueryGetProfitAndLossForYearArgs, { records }) =>
        getProfitAndLoss(cropYear, records),
    },
  },
};
