/*
 * Books the farm's other income and costs. One table serves for last year and this one: its
 * accounts are opened first, then each entry that is due by today becomes a transaction. An entry
 * that names a crop is tied to that year's marketed crop or to some of its fields, so both kinds
 * of crop must be planted before.
 */
import type { CropValues } from "../domains/fields/cropRules.ts";
import type { AccountValues, EntryValues } from "../domains/ledger.ts";
import type { MarketedCropValues } from "../domains/marketing/cropRecords.ts";
import type { Sample } from "./sample.ts";

/**
 * The day is month and day, without a year. Amounts are positive for income and cost alike; the
 * account tells which it is.
 */
type Entry = [account: string, day: string, amount: number, notes: string, crop?: string];

/** What comes every year. Entries with a crop are for all of it, or for some of its fields. */
const entries: Entry[] = [
  ["Office and accounting", "01-20", 1850, "Tax preparation"],
  ["Insurance", "02-11", 6420, "Buildings and liability"],
  ["Crop insurance", "03-15", 12_400, "Premium, 80% revenue protection", "Corn"],
  ["Crop insurance", "03-15", 7_150.5, "Premium, 80% revenue protection", "Soybeans"],
  ["Utilities", "04-04", 684.37, "Electricity for the shop"],
  ["Farm programs", "04-18", 9_880, "ARC-County payment", "Corn"],
  ["Repairs", "05-09", 412.9, ""],
  ["Custom work", "06-22", 3_360, "Sprayed 280 acres for the Millers"],
  ["Utilities", "07-05", 702.11, "Electricity for the shop"],
  ["Hail damage", "08-02", 5_215, "Adjuster came on the 19th", "some Soybeans"],
  ["Drying", "10-28", 8_930.25, "Propane for the bins", "Corn"],
  ["Custom work", "11-06", 2_740, "Hauled grain for the co-op"],
  ["Utilities", "12-05", 1_043.8, ""],
];

/**
 * Must match the names in the entries; an account that isn't here becomes an expense.
 */
const revenueAccounts = ["Custom work", "Farm programs", "Hail damage"];

/** Money beside work, inputs, land and grain, of last year and this. */
export const plantLedger = ({ day, records }: Sample) => {
  // An account may have several entries, as Utilities has three, but is opened once.
  const names = new Set(entries.map(([account]) => account));
  const open = (name: string, isArchived = false) =>
    records.create<AccountValues>("FinancialAccount", {
      accountType: revenueAccounts.includes(name) ? "REVENUE" : "EXPENSE",
      isArchived,
      name,
    }).id;
  const accounts = new Map([...names].map((name) => [name, open(name)]));
  // Stays out of the map, so no entry is booked on it.
  open("Cattle feed", true);

  // "Corn" goes to the marketed crop as a whole. "some Soybeans" loses its first word, so name and
  // crop differ, and it goes to the first two fields' crops. Without a crop, or without a plan for
  // that year, it stays unallocated.
  const allocate = (crop: string | undefined, cropYear: number): Partial<EntryValues> => {
    const name = crop?.replace("some ", "");
    const [plan] = records.list<MarketedCropValues>("MarketedCrop", { name, year: cropYear });
    if (!name || !plan) return { allocateType: "UNALLOCATED" };
    if (name === crop) return { allocateType: "COMMODITY_CROP", allocateCommodityCrops: [plan.id] };
    const crops = records.list<CropValues>("Crop", { commodity: plan.commodity, cropYear });
    const some = crops.slice(0, 2).map(({ id }) => id);
    return { allocateType: "FIELD_CROP", allocateFieldCrops: some };
  };

  const thisYear = Number(day(0).slice(0, 4));
  for (const cropYear of [thisYear - 1, thisYear]) {
    for (const [account, date, amount, notes, crop] of entries) {
      // On May 1 this year's entry of May 9 is skipped, while last year's is booked.
      if (`${cropYear}-${date}` > day(0)) continue;
      // The empty lists come first, so that allocate replaces just the one it fills.
      records.create("FinancialAccountTransaction", {
        account: accounts.get(account),
        allocateCommodityCrops: [],
        allocateFieldCrops: [],
        amount,
        cropYear,
        date: `${cropYear}-${date}`,
        notes,
        ...allocate(crop, cropYear),
      });
    }
  }
};
