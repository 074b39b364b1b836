/*
 * Answers the query for cash contracts. The stored list is narrowed by exact values first, then by
 * delivery days, status and number, and what is left is sorted and cut to a page. Sorting has to
 * come before paging, and the filtered total is taken before the cut.
 */
import type { QueryGetCashContractsArgs } from "@/collection/graphql/generated";
import type { Visit } from "../../visit.ts";
import { type CashRecord, type CashValues, getDeliveryWindow, isOpen } from "./contractRecords.ts";

type Filters = QueryGetCashContractsArgs;

/**
 * An empty list of choices becomes undefined, the same as one that wasn't sent, rather than a list
 * that nothing can match.
 */
const some = <Item>(items?: Item[] | null) => (items?.length ? items : undefined);

/** Some contracts know only the day by which they must be delivered. */
const isDelivered = (contract: CashRecord, { startDate, endDate }: Filters, { records }: Visit) => {
  if (!startDate && !endDate) return true;
  const { end, start } = getDeliveryWindow(contract, records);
  const last = end ?? start;
  const first = start ?? last;
  // Two ranges overlap if each starts no later than the other ends. A window of September 1 to 30
  // matches a filter of September 15 to October 15. A missing filter bound falls back to the
  // window's own day and so always holds; a contract with no days at all fails as soon as either
  // bound is set.
  return Boolean(first && last && last >= (startDate ?? last) && first <= (endDate ?? first));
};

const hasStatus = (contract: CashRecord, { contractStatus }: Filters) => {
  if (!contractStatus) return true;
  return contractStatus === "OPEN" ? isOpen(contract) : contract.contractStatus === contractStatus;
};

const hasNumber = ({ contractNumber }: CashRecord, { contractNumber: wanted }: Filters) =>
  !wanted?.trim() ||
  String(contractNumber ?? "")
    .toLowerCase()
    .includes(wanted.trim().toLowerCase());

const createKey = (orderBy: Filters["orderBy"], { records }: Visit) => {
  if (orderBy === "BUYER") return ({ buyer }: CashRecord) => buyer?.trim().toLowerCase();
  if (orderBy === "DELIVERY_END_DATE") {
    return (contract: CashRecord) => getDeliveryWindow(contract, records).end;
  }
  if (orderBy === "COMMODITY") {
    return ({ commodity }: CashRecord) =>
      records.get<{ name: string }>("Commodity", commodity)?.name;
  }
  return ({ contractDate }: CashRecord) => contractDate;
};

/** By the asked column, else the latest first. What has nothing to be sorted by comes last. */
const sort = (contracts: CashRecord[], { ascending, orderBy }: Filters, visit: Visit) => {
  const keyOf = createKey(orderBy, visit);
  // `ascending` counts only together with `orderBy`; the default order by contract date stays
  // descending.
  const direction = orderBy && ascending ? 1 : -1;
  // Keys are worked out once per contract, so the sort doesn't repeat the lookups of delivery
  // windows and commodities in its comparisons.
  return contracts
    .map((contract) => ({ contract, key: keyOf(contract) }))
    .sort((a, b) => {
      // The direction is left out here, which keeps contracts without a key last both ways. Ties
      // go to the higher id, so pages don't shuffle between equal keys.
      if (!a.key || !b.key) return Number(!a.key) - Number(!b.key) || b.contract.id - a.contract.id;
      return direction * a.key.localeCompare(b.key) || b.contract.id - a.contract.id;
    })
    .map(({ contract }) => contract);
};

const getPage = <Item>(items: Item[], { itemsPerPage, page }: Filters) => {
  if (!itemsPerPage) return items;
  // Pages count from 1, and a missing page or one below 1 gives the first. Page 3 with 20 items
  // starts at index 40.
  const start = (Math.max(page ?? 1, 1) - 1) * itemsPerPage;
  return items.slice(start, start + itemsPerPage);
};

export const getCashContracts = (_: unknown, args: Filters, visit: Visit) => {
  const { records } = visit;
  const found = records
    .list<CashValues>("CashContract", {
      buyer: some(args.buyers),
      commodity: some(args.commodities),
      cropYear: some(args.cropYears),
      marketedCrop: args.marketedCropId ?? some(args.marketedCrops),
    })
    .filter(
      (contract) =>
        isDelivered(contract, args, visit) &&
        hasStatus(contract, args) &&
        hasNumber(contract, args),
    );
  return {
    contracts: getPage(sort(found, args, visit), args),
    totalContracts: records.list("CashContract").length,
    totalContractsFiltered: found.length,
  };
};
