import { groupBy, sortBy, uniqBy } from "lodash-es";
import type { BasicFieldFragment } from "@/collection/graphql/generated";

export interface GroupedFields {
  /** Missing for the fields that belong to no group. */
  group?: { id: number; name: string };
  fields: BasicFieldFragment[];
}

const byName = ({ name }: { name: string }) => name.toLowerCase();

/** The groups by name, each with its fields by name. Fields without a group come last. */
export const organizeIntoGroups = (fields: readonly BasicFieldFragment[]): GroupedFields[] => {
  const sorted = sortBy(fields, byName);
  const members = groupBy(sorted, ({ group }) => group?.id);
  const groups = uniqBy(
    fields.flatMap(({ group }) => group ?? []),
    "id",
  );
  const others = sorted.filter(({ group }) => !group);
  return [
    ...sortBy(groups, byName).map((group) => ({ group, fields: members[group.id] })),
    ...(others.length ? [{ fields: others }] : []),
  ];
};
