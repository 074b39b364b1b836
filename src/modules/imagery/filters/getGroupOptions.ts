import { sortBy, uniqBy, upperFirst } from "lodash-es";
import { NO_GROUP, UNGROUPED } from "./ImageryFilters";

interface GroupedField {
  group: { id: number; name: string } | null;
}

/** The groups of the fields, among them one for fields without a group. */
export const getGroupOptions = (fields: readonly GroupedField[] = []) => {
  const options = fields.map(({ group }) => ({
    label: upperFirst(group?.name) || UNGROUPED,
    value: group?.id ?? NO_GROUP,
  }));
  return uniqBy(sortBy(options, "label"), "value");
};
