import { isEmpty, omit, pickBy, uniq } from "lodash-es";
import type { QueryParams, QueryValue } from "@/lib/query-string";

export interface EquipmentFilter {
  __typename: "Implement" | "Tractor";
  id: number;
}

/** What the list of activities is narrowed to, and how it is ordered. Empty lists narrow nothing. */
export interface ActivityFilters {
  /** The commodities that grow there. */
  crops: number[];
  /** Reads "2024-04-15". */
  endDate: string | null;
  equipment: EquipmentFilter[];
  fields: number[];
  people: number[];
  products: number[];
  /** Stays out of the address: a search is for the moment. */
  search: string;
  sortCriteria: string;
  sources: string[];
  startDate: string | null;
  status: string[];
  type: number[];
}

export const getDefaultActivityFilters = (sortCriteria: string): ActivityFilters => ({
  crops: [],
  endDate: null,
  equipment: [],
  fields: [],
  people: [],
  products: [],
  search: "",
  sortCriteria,
  sources: [],
  startDate: null,
  status: [],
  type: [],
});

/** An address may come from anywhere: what doesn't fit its key is left out. */
const readTexts = (value: QueryValue | undefined): string[] =>
  [value ?? []].flat().filter((each) => typeof each === "string" && each !== "") as string[];

const readIds = (value: QueryValue | undefined): number[] =>
  uniq(
    readTexts(value)
      .filter((text) => /^\d+$/.test(text))
      .map(Number),
  );

const readNames = (value: QueryValue | undefined) =>
  uniq(readTexts(value).map((text) => text.toUpperCase()));

const readDay = (value: QueryValue | undefined) =>
  typeof value === "string" && /^\d{4}-\d\d-\d\d$/.test(value) ? value : null;

const toEquipment = (__typename: EquipmentFilter["__typename"], value?: QueryValue) =>
  readIds(value).map((id): EquipmentFilter => ({ __typename, id }));

/** The filters that an address names. */
export const readFilters = (params: QueryParams, sortCriteria: string): ActivityFilters => ({
  crops: readIds(params.crops),
  endDate: readDay(params.endDate),
  equipment: [
    ...toEquipment("Implement", params.implements),
    ...toEquipment("Tractor", params.tractors),
  ],
  fields: readIds(params.fields),
  people: readIds(params.people),
  products: readIds(params.products),
  search: "",
  sortCriteria: readTexts(params.sortCriteria)[0] ?? sortCriteria,
  sources: readNames(params.sources),
  startDate: readDay(params.startDate),
  status: readNames(params.status),
  type: readIds(params.type),
});

const getIds = (equipment: EquipmentFilter[], kind: EquipmentFilter["__typename"]) =>
  equipment.filter(({ __typename }) => __typename === kind).map(({ id }) => id);

/** What the address holds of the filters, always in the same order. */
export const toAddress = (filters: ActivityFilters): object =>
  pickBy(
    {
      ...omit(filters, ["equipment", "search"]),
      implements: getIds(filters.equipment, "Implement"),
      tractors: getIds(filters.equipment, "Tractor"),
    },
    (value) => !isEmpty(value),
  );
