/*
 * Turns the selected filters into checks and keeps the fields that pass all of them, in their
 * given order. An empty filter adds no check, so with nothing selected the whole list remains.
 * Within groups, commodities or providers, the values are alternatives: groups 3 and 12 list the
 * fields of either.
 */
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import type { SelectedFilters } from "./SelectedFilters";

interface GrownCrop {
  commodity: { id: number };
  field: { id: number };
}

type Check = (field: BasicFieldFragment) => boolean;

/**
 * The ids are collected once, so that each field takes a lookup and not another pass through the
 * crops.
 */
const growsOneOf = (commodities: number[], crops: readonly GrownCrop[]): Check => {
  const growing = crops.filter(({ commodity }) => commodities.includes(commodity.id));
  const fieldIds = new Set(growing.map(({ field }) => field.id));
  return ({ id }) => fieldIds.has(id);
};

/**
 * Looks at the first value alone, as the caller passes exactly one. A field whose `isIrrigated` is
 * null counts as not irrigated, and an unknown value lets all fields pass.
 */
const isWatered = ([choice]: string[]): Check => {
  if (choice === "irrigation_true") return ({ isIrrigated }) => Boolean(isIrrigated);
  if (choice === "irrigation_false") return ({ isIrrigated }) => !isIrrigated;
  return () => true;
};

const isNamedLike = (search: string): Check => {
  const text = search.toLowerCase();
  return ({ name }) => name.toLowerCase().includes(text);
};

/** The fields that pass every filter in force. The crops are those of the year shown. */
export const filterFields = (
  fields: readonly BasicFieldFragment[],
  { commodities, groups, irrigation, providers, search }: SelectedFilters,
  crops: readonly GrownCrop[],
): BasicFieldFragment[] => {
  const checks: Check[] = [];
  if (groups.length) checks.push(({ group }) => group !== null && groups.includes(group.id));
  if (commodities.length) checks.push(growsOneOf(commodities, crops));
  // Irrigated and not irrigated together are all fields.
  if (irrigation.length === 1) checks.push(isWatered(irrigation));
  if (providers.length) {
    checks.push(({ provider }) => provider !== null && providers.includes(provider));
  }
  if (search) checks.push(isNamedLike(search));
  return fields.filter((field) => checks.every((check) => check(field)));
};
