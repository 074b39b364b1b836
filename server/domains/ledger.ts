/*
 * Keeps accounts and the entries booked on them. Both save functions lay what was sent over the
 * record as it stood, check the whole, and return only the sent values with those they have
 * settled themselves. The query goes the other way round: it finds the accounts first, then the
 * entries that belong to them.
 */
import type {
  FinancialAccountAllocateType,
  FinancialAccountType,
  QueryGetFinancialAccountTransactionsArgs,
} from "@/collection/graphql/generated";
import type { Domain, Resolver } from "../domain.ts";
import { between, type Stored } from "../records.ts";
import { demandPresent, demandValid } from "../refusal.ts";
import type { Visit } from "../visit.ts";
import { isCropYear } from "./cropYear.ts";

export type AccountValues = {
  accountType: FinancialAccountType;
  isArchived: boolean;
  name: string;
};

export type EntryValues = {
  account: number;
  allocateType: FinancialAccountAllocateType;
  /** The ids of marketing plans. */
  allocateCommodityCrops: number[];
  /**
   * The ids of crops on fields, not of commodities.
   */
  allocateFieldCrops: number[];
  amount: number;
  cropYear: number;
  date: string;
  notes?: string | null;
};

type AccountRecord = Stored<AccountValues>;
type EntryRecord = Stored<EntryValues>;

const saveAccount = (sent: Partial<AccountValues>, _: Visit, before?: AccountRecord) => {
  // A name of blanks is trimmed to nothing here and then refused below, because the check reads
  // the trimmed value.
  const values = {
    ...sent,
    isArchived: sent.isArchived ?? before?.isArchived ?? false,
    ...(sent.name && { name: sent.name.trim() }),
  };
  // Checked as a whole, so an update may send just isArchived without repeating the name and type.
  const account = { ...before, ...values };
  demandValid({ accountType: Boolean(account.accountType), name: Boolean(account.name) });
  return values;
};

/** By how an entry is allocated, where the crops that bear it stand. */
const cropsBearing = {
  COMMODITY_CROP: { list: "allocateCommodityCrops", type: "MarketedCrop" },
  FIELD_CROP: { list: "allocateFieldCrops", type: "Crop" },
  UNALLOCATED: undefined,
} as const;

/** Only one of the two lists counts, so the other one is emptied. */
const saveEntry = (sent: Partial<EntryValues>, { records }: Visit, before?: EntryRecord) => {
  const entry = { ...before, ...sent };
  // Undefined both for UNALLOCATED and for a missing type; the latter is refused below.
  const bearing = entry.allocateType && cropsBearing[entry.allocateType];
  const crops = (bearing && entry[bearing.list]) ?? [];
  // Holds only ids from the list that counts now. After a change from COMMODITY_CROP to FIELD_CROP
  // nothing is known, since the other list was stored empty, and each crop must exist.
  const known = new Set(bearing && before?.[bearing.list]);
  demandValid({
    accountId: records.get("FinancialAccount", entry.account) !== undefined,
    allocateType: Boolean(entry.allocateType),
    amount: Number.isFinite(entry.amount),
    crops: !bearing || crops.length > 0,
    cropYear: isCropYear(entry.cropYear),
    date: Boolean(entry.date),
  });
  // A crop may have gone since the entry was made.
  demandPresent({
    crops: !bearing || crops.every((id) => known.has(id) || records.get(bearing.type, id)),
  });
  // The order matters: both lists are emptied, then the one that counts is filled again.
  // FIELD_CROP sent with plans [4] and crops [9] is stored as [] and [9].
  return {
    ...sent,
    allocateCommodityCrops: [],
    allocateFieldCrops: [],
    ...(bearing && { [bearing.list]: crops }),
  };
};

const getFinancialAccountTransactions: Resolver = (
  _,
  args: QueryGetFinancialAccountTransactionsArgs,
  { records },
) => {
  const { account, accountType, cropYear, endDate, startDate } = args;
  // Entries don't carry the type of their account, so it has to be resolved to account ids first.
  const accounts = records
    .list<AccountValues>("FinancialAccount", { accountType, id: account })
    .map(({ id }) => id);
  return records.list<EntryValues>("FinancialAccountTransaction", {
    account: accounts,
    cropYear,
    date: between(startDate, endDate),
  });
};

/** What the farm has paid and earned beside its work, inputs, land and grain. */
export const ledger: Domain = {
  rights: { read: "profit_and_loss", write: "profit_and_loss", delete: "profit_and_loss" },
  records: {
    FinancialAccount: { save: saveAccount },
    FinancialAccountTransaction: { save: saveEntry },
  },
  resolvers: { Query: { getFinancialAccountTransactions } },
};
