/*
 * Checks the pure functions behind the ledger: filtering, searching, sorting and gathering the
 * crops. Three sample entries, one for each kind of allocation, serve all the tests, and results
 * are mostly compared as lists of ids.
 */
import { describe, expect, it } from "vitest";
import type { TransactionFragment } from "@/collection/graphql/generated";
import {
  getDefaultFilters,
  getFilterCrops,
  getFilteredTransactions,
  getSortedTransactions,
  getTransactionsSearchResults,
  type LedgerFilters,
} from "./ledgerFilters";

const account = (id: number, name: string) => ({
  ...{ accountType: "EXPENSE" as const, id, isArchived: false, name },
});

/**
 * Overhead of 100 on 2024-05-01 by default; a test states just what differs.
 */
const entry = (id: number, values: Partial<TransactionFragment>): TransactionFragment => ({
  account: account(1, "Utilities"),
  allocateCommodityCrops: [],
  allocateFieldCrops: [],
  allocateType: "UNALLOCATED",
  amount: 100,
  cropYear: 2024,
  date: "2024-05-01",
  id,
  notes: null,
  ...values,
});

const corn = { id: 1, name: "Corn" };
/**
 * Bears none of the sample entries, so a filter by it removes those with another commodity and
 * keeps those without any.
 */
const oats = { id: 2, name: "Oats" };
const northCorn = { commodity: corn, field: { id: 7, name: "north" }, id: 11 };
const hillOats = { commodity: oats, field: { id: 8, name: "hill" }, id: 12 };

const overhead = entry(1, { notes: "For the Shop" });
const ofCorn = entry(2, {
  ...{ allocateCommodityCrops: [corn], allocateType: "COMMODITY_CROP", amount: 1500 },
  ...{ account: account(2, "Drying"), date: "2024-10-09" },
});
/**
 * Shares its day with the first entry, which tests the order within a day, and has a negative
 * amount.
 */
const ofNorth = entry(3, {
  ...{ allocateFieldCrops: [northCorn], allocateType: "FIELD_CROP", amount: -12.5 },
});
const entries = [overhead, ofCorn, ofNorth];
const ids = (some: readonly TransactionFragment[]) => some.map(({ id }) => id);

// Each row gives a name, the filters that differ from the defaults, and the ids that must remain.
it.each<[string, Partial<LedgerFilters>, number[]]>([
  ["nothing", {}, [1, 2, 3]],
  ["accounts", { accounts: [account(2, "Drying")] }, [2]],
  ["a crop, which leaves entries that no crop bears", { commodities: [oats] }, [1, 3]],
  ["a field's crop, likewise", { fieldCrops: [hillOats] }, [1, 2]],
  ["a crop that bears one of them", { commodities: [oats, corn] }, [1, 2, 3]],
  ["what is no overhead", { excludeOverhead: true }, [2, 3]],
  ["the first day on", { startDate: "2024-10-09" }, [2]],
  ["days up to the last", { endDate: "2024-05-01" }, [1, 3]],
])("narrows the ledger to %s", (_, filters, expected) => {
  expect(ids(getFilteredTransactions(entries, { ...getDefaultFilters(), ...filters }))).toEqual(
    expected,
  );
});

// Amounts are searched as plain text with two decimals: "1500.0" is part of "1500.00", but "1,500"
// is not, as no separator is written. "specific" finds both crop and field allocations by their
// names. "shop " fails because the text is not trimmed and the note ends with "Shop".
it.each([
  ["", [1, 2, 3]],
  ["DRY", [2]],
  ["overhead", [1]],
  ["specific", [2, 3]],
  ["1500.0", [2]],
  ["1,500", []],
  ["-12.50", [3]],
  ["shop", [1]],
  ["shop ", []],
])("finds %j", (search, expected) => {
  expect(ids(getTransactionsSearchResults(entries, search))).toEqual(expected);
});

describe("the order", () => {
  it("is from the newest day to the oldest, and the last entry of a day first", () => {
    // Sorting upwards by day keeps 1 before 3 and gives 1, 3, 2; reversing that yields 2, 3, 1.
    expect(ids(getSortedTransactions(entries, "date"))).toEqual([2, 3, 1]);
  });

  it("keeps equal amounts as they stand", () => {
    // Entries 1 and 4 both have 100. They stay in this order in both directions, because
    // descending sorts by the negated amount; reversing the ascending list would put 4 first.
    const all = [...entries, entry(4, {})];
    expect(ids(getSortedTransactions(all, "amountAsc"))).toEqual([3, 1, 4, 2]);
    expect(ids(getSortedTransactions(all, "amountDesc"))).toEqual([2, 1, 4, 3]);
  });
});

it("offers each crop once that bears an entry", () => {
  // Repeats the north corn of the third entry and adds the hill oats ahead of it. North corn still
  // comes first, as the first occurrence counts. The corn entry is passed twice for the same
  // reason.
  const both = entry(4, { allocateFieldCrops: [hillOats, northCorn] });
  expect(getFilterCrops([...entries, ofCorn, both])).toEqual({
    commodities: [corn],
    fieldCrops: [northCorn, hillOats],
  });
});
