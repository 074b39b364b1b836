import { sortBy, uniqBy } from "lodash-es";
import type { AccountFragment, TransactionFragment } from "@/collection/graphql/generated";
import { writeDecimals } from "@/lib/decimal";
import { allocationNames } from "./ledgerWords";

export type Entries = readonly TransactionFragment[];
type CommodityCrop = TransactionFragment["allocateCommodityCrops"][number];
type FieldCrop = TransactionFragment["allocateFieldCrops"][number];

export interface LedgerFilters {
  search: string;
  sortCriteria: string;
  accounts: readonly AccountFragment[];
  commodities: readonly CommodityCrop[];
  /** Days as "2025-03-09". */
  endDate: string | null;
  excludeOverhead: boolean;
  fieldCrops: readonly FieldCrop[];
  startDate: string | null;
}

export const getDefaultFilters = (): LedgerFilters => ({
  accounts: [],
  commodities: [],
  endDate: null,
  excludeOverhead: false,
  fieldCrops: [],
  search: "",
  sortCriteria: "date",
  startDate: null,
});

export const sortOptions = [
  { label: "Date (New to Old)", value: "date" },
  { label: "Amount (High to low)", value: "amountDesc" },
  { label: "Amount (Low to high)", value: "amountAsc" },
];

type Identified = readonly { id: number }[];

/** Whether one of the records is chosen. Where either list is empty, nothing speaks against them. */
const isChosen = (records: Identified, chosen: Identified) =>
  !records.length ||
  !chosen.length ||
  records.some(({ id }) => chosen.some((choice) => choice.id === id));

/** The entries that pass every filter that is set. Crops say nothing about entries without any. */
export const getFilteredTransactions = (
  entries: Entries,
  { accounts, commodities, endDate, excludeOverhead, fieldCrops, startDate }: LedgerFilters,
): Entries =>
  entries.filter(
    ({ account, allocateCommodityCrops, allocateFieldCrops, allocateType, date }) =>
      isChosen([account], accounts) &&
      isChosen(allocateCommodityCrops, commodities) &&
      isChosen(allocateFieldCrops, fieldCrops) &&
      !(excludeOverhead && allocateType === "UNALLOCATED") &&
      (!startDate || date >= startDate) &&
      (!endDate || date <= endDate),
  );

/** The entries that mention the text; amounts as they are typed, "1500.00". */
export const getTransactionsSearchResults = (entries: Entries, search: string): Entries =>
  entries.filter(({ account, allocateType, amount, notes }) =>
    [
      account.name,
      allocationNames[allocateType],
      writeDecimals(Number(amount), 2),
      notes ?? "",
    ].some((text) => text.toLowerCase().includes(search.toLowerCase())),
  );

/** In the chosen order. Of one day the entry that was logged last comes first. */
export const getSortedTransactions = (entries: Entries, sortCriteria: string): Entries => {
  if (sortCriteria === "date") return sortBy(entries, "date").reverse();
  const direction = sortCriteria === "amountDesc" ? -1 : 1;
  return sortBy(entries, ({ amount }) => direction * Number(amount));
};

/** The crops that bear any of the entries, each once. */
export const getFilterCrops = (entries: Entries) => ({
  commodities: uniqBy(
    entries.flatMap((entry) => entry.allocateCommodityCrops),
    "id",
  ),
  fieldCrops: uniqBy(
    entries.flatMap((entry) => entry.allocateFieldCrops),
    "id",
  ),
});
