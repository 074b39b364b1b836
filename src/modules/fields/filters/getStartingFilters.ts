import { omit } from "lodash-es";
import type { QueryParams, QueryValue } from "@/lib/query-string";
import type { SelectedFilters } from "./SelectedFilters";

/** Addresses are typed by hand too: "groups=12" is a list of one. */
const toTexts = (value: QueryValue = []) => [value].flat().map(String);

const toText = (value: QueryValue | undefined) => (typeof value === "string" ? value : "");

type Defaults = Pick<SelectedFilters, "sortCriteria" | "viewType">;

/** The filters that an address asks for, over the user's own order and view. */
export const getStartingFilters = (
  urlParams: QueryParams,
  { sortCriteria, viewType }: Defaults,
): SelectedFilters => {
  const filters = {
    commodities: toTexts(urlParams.commodities).map(Number),
    groups: toTexts(urlParams.groups).map(Number),
    irrigation: toTexts(urlParams.irrigation),
    providers: toTexts(urlParams.providers),
    search: toText(urlParams.search),
    sortCriteria: toText(urlParams.sortCriteria) || sortCriteria,
    viewType,
  };
  return { ...filters, ...omit(urlParams, Object.keys(filters)) };
};
