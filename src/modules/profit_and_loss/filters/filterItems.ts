import { isEmpty, sortBy, uniqBy } from "lodash-es";
import type {
  FinancialAccountType,
  OtherExpenseOrRevenueFragment,
  ProfitAndLossCropFragment,
  ProfitAndLossFieldFragment,
} from "@/collection/graphql/generated";

/** A card of the page: a crop, or what the whole farm has spent or earned. */
export type Item = ProfitAndLossCropFragment | OtherExpenseOrRevenueFragment;

type Field = ProfitAndLossFieldFragment["field"];

/** Stands for all fields without a group. */
const UNGROUPED = "ungrouped";
type GroupId = number | typeof UNGROUPED;

/** What narrows the cards; an empty list narrows nothing. */
export interface Filters {
  /** The ids of commodities. */
  commodities: number[];
  fieldGroups: GroupId[];
  fields: Field[];
  overhead: FinancialAccountType[];
}

export const noFilters: Filters = { commodities: [], fieldGroups: [], fields: [], overhead: [] };

export const isCrop = (item: Item): item is ProfitAndLossCropFragment => "commodity" in item;

const fieldsOf = ({ fieldCrops }: ProfitAndLossCropFragment) =>
  fieldCrops.map(({ field }) => field);

const groupOf = ({ group }: Field): GroupId => group?.id ?? UNGROUPED;

export const getCommodityOptions = (crops: readonly ProfitAndLossCropFragment[]) =>
  uniqBy(
    crops.map(({ commodity }) => commodity),
    "id",
  ).map(({ id, name }) => ({ label: name, value: id }));

export const getFieldOptions = (crops: readonly ProfitAndLossCropFragment[]) =>
  uniqBy(crops.flatMap(fieldsOf), "id");

export const getFieldGroupOptions = (fields: readonly Field[]) => {
  const options = fields.map((field) => ({
    label: field.group?.name ?? "Ungrouped",
    value: groupOf(field),
  }));
  return sortBy(uniqBy(options, "value"), ({ label }) => label.toLowerCase());
};

/** The cards that pass. Those of the whole farm show only when they are asked for, or all are. */
export const getFilteredItems = (items: readonly Item[], filters: Filters): Item[] => {
  if (Object.values(filters).every(isEmpty)) return [...items];
  const { commodities, fieldGroups, fields, overhead } = filters;
  const wantedFields = new Set(fields.map(({ id }) => id));
  return items.filter((item) => {
    if (!isCrop(item)) return overhead.includes(item.accountType);
    const isWanted = commodities.includes(item.commodity.id);
    const isAnyWanted = !commodities.length && !overhead.length;
    const grownOn = fieldsOf(item);
    return (
      (isWanted || isAnyWanted) &&
      (!fields.length || grownOn.some(({ id }) => wantedFields.has(id))) &&
      (!fieldGroups.length || grownOn.some((field) => fieldGroups.includes(groupOf(field))))
    );
  });
};

export const getSearchResults = (items: readonly Item[], search: string): Item[] => {
  const wanted = search.toLowerCase();
  const matches = (name?: string) => name?.toLowerCase().includes(wanted) ?? false;
  return items.filter(
    (item) => !search || matches(item.name) || (isCrop(item) && matches(item.commodity.name)),
  );
};

/** By commodity and name; what belongs to the whole farm comes last. */
export const sortItems = (items: readonly Item[]) =>
  sortBy(items, [(item) => (isCrop(item) ? item.commodity.name : undefined), "name"]);
