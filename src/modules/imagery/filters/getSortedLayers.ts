import { groupBy, orderBy, sortBy } from "lodash-es";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { UNGROUPED } from "./ImageryFilters";

interface Picture extends Pick<FieldLayerFragment, "date" | "details"> {
  field: Pick<FieldLayerFragment["field"], "group" | "name">;
}

export interface LayerGroup<Layer> {
  /** The name of a field group. */
  group: string;
  layers: Layer[];
}

/** Is a percentage. Some pictures tell only how much of the field can be seen. */
const getCloudShare = ({ details }: Picture) =>
  details?.clouds ?? 100 - (details?.usable_data_coverage ?? Number.NaN);

const groupLayers = <Layer extends Picture>(layers: readonly Layer[]): LayerGroup<Layer>[] => {
  const byName = groupBy(layers, ({ field }) => field.group?.name || UNGROUPED);
  const groups = Object.entries(byName).map(([group, members]) => ({ group, layers: members }));
  return sortBy(groups, [({ group }) => group === UNGROUPED, ({ group }) => group.toLowerCase()]);
};

/** The pictures in the chosen order, equal ones by the names of their fields; or in field groups. */
export const getSortedLayers = <Layer extends Picture>(
  layers: readonly Layer[],
  sortCriteria: string,
): Layer[] | LayerGroup<Layer>[] => {
  const byName = sortBy(layers, ({ field }) => field.name.toLowerCase());
  switch (sortCriteria) {
    case "fieldName":
      return byName;
    case "cloud":
      return sortBy(byName, getCloudShare);
    case "date":
      return orderBy(byName, ({ date }) => date ?? "", "desc");
    default:
      return groupLayers(byName);
  }
};
