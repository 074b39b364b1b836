import { compact, sortBy, uniq } from "lodash-es";
import type { ContractOrderBy, ContractStatus } from "@/collection/graphql/generated";
import type { QueryParams, QueryValue } from "@/lib/query-string";

export interface ContractFilters {
  buyers: string[];
  /** Ids, like those of the marketed crops. */
  commodities: number[];
  contractStatus?: ContractStatus;
  cropYears: number[];
  /** As "2024-04-15". */
  deliveryEndDate?: string;
  deliveryStartDate?: string;
  marketedCrops: number[];
}

/** What the list is narrowed to, and how it is ordered, as the address holds it. */
export interface ContractsQuery extends ContractFilters {
  /** The search. Numbers keep their leading zeros. */
  contractNumber?: string;
  orderBy?: ContractOrderBy;
  sortDirection?: "asc" | "desc";
}

/** The columns by which the server sorts. */
export const CONTRACTS_SORT_COLUMNS = {
  buyer: "BUYER",
  commodity: "COMMODITY",
  delivery: "DELIVERY_END_DATE",
} as const;

const statuses: readonly ContractStatus[] = ["OPEN", "PENDING", "UNFILLED", "UNPRICED", "CLOSED"];

const readText = (value?: QueryValue) => (typeof value === "string" && value) || undefined;
const readTexts = (value: QueryValue = []) =>
  [value].flat().flatMap((each) => (typeof each === "string" ? each.trim() : []));
const readNumbers = (value?: QueryValue) =>
  sortBy(
    readTexts(value)
      .filter((text) => /^\d+$/.test(text))
      .map(Number),
  );
const readDay = (value?: QueryValue) => readText(value)?.match(/^\d{4}-\d\d-\d\d$/)?.[0];

/** One of the known texts; an address that somebody has typed may hold any. */
const readOneOf = <Text extends string>(known: readonly Text[], value?: QueryValue) =>
  known.find((text) => text === value);

export const readContractsQuery = (query: QueryParams): ContractsQuery => ({
  buyers: uniq(compact(readTexts(query.buyers))).sort(),
  commodities: readNumbers(query.commodities),
  contractNumber: readText(query.contractNumber),
  contractStatus: readOneOf(statuses, query.contractStatus),
  cropYears: readNumbers(query.cropYears),
  deliveryEndDate: readDay(query.deliveryEndDate),
  deliveryStartDate: readDay(query.deliveryStartDate),
  marketedCrops: readNumbers(query.marketedCrops),
  orderBy: readOneOf(Object.values(CONTRACTS_SORT_COLUMNS), query.orderBy),
  sortDirection: readOneOf(["asc", "desc"], query.sortDirection),
});

export const noFilters: ContractFilters = {
  buyers: [],
  commodities: [],
  contractStatus: undefined,
  cropYears: [],
  deliveryEndDate: undefined,
  deliveryStartDate: undefined,
  marketedCrops: [],
};

/** How many filters are in force: each chosen value is one, and so are the days of delivery. */
export const getCurrentFilterCount = ({
  buyers = [],
  commodities = [],
  contractStatus,
  cropYears = [],
  deliveryEndDate,
  deliveryStartDate,
  marketedCrops = [],
}: Partial<ContractFilters>): number =>
  [buyers, commodities, cropYears, marketedCrops].flat().length +
  Number(Boolean(contractStatus)) +
  Number(Boolean(deliveryStartDate || deliveryEndDate));
