/*
 * Gathers the choices for the filter modal from a list of activities. Whatever the activities
 * refer to is collected, freed of duplicates and sorted by name regardless of case. Providers are
 * plain names without labels, which the modal adds.
 */
import { sortBy, uniqBy } from "lodash-es";
import type { FilterOption } from "@/components/chooser";
import type { ListedActivity } from "../list/useAugmentedActivities";
import type { EquipmentFilter } from "./ActivityFilters";

interface Named {
  id: number;
  name: string;
}

/**
 * The first record with an id wins, so a field used by ten activities appears once.
 */
export const toOptions = (records: readonly Named[]): FilterOption<number>[] =>
  sortBy(uniqBy(records, "id"), ({ name }) => name.toLowerCase()).map(({ id, name }) => ({
    label: name,
    value: id,
  }));

/**
 * The value carries the kind as well as the id, because an id alone doesn't tell an implement from
 * a tractor.
 */
const toMachines = (
  __typename: EquipmentFilter["__typename"],
  machines: readonly Named[],
): FilterOption<EquipmentFilter>[] =>
  machines.map(({ id, name }) => ({ label: name, value: { __typename, id } }));

/** What the year's activities can be narrowed to. A filter never hides its own choices. */
export const getFilterOptions = (activities: readonly ListedActivity[]) => {
  const machines = activities.flatMap((activity) => [
    ...toMachines("Implement", activity.implements),
    ...toMachines("Tractor", activity.tractors),
  ]);
  // An empty list of activities gives empty lists throughout.
  return {
    commodities: toOptions(activities.map(({ crop }) => crop.commodity)),
    equipment: sortBy(
      // Of several machines of one kind and name, one stands for all.
      uniqBy(machines, ({ label, value }) => `${value.__typename} ${label}`),
      ({ label }) => label.toLowerCase(),
    ),
    fields: toOptions(activities.map(({ field }) => field)),
    products: toOptions(activities.flatMap(({ inputs }) => inputs.map(({ product }) => product))),
    providers: [
      ...new Set(activities.flatMap(({ machineDataProviders }) => machineDataProviders ?? [])),
    ].sort(),
  };
};
