import { groupBy } from "lodash-es";
import { useMemo } from "react";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { useFieldData } from "./useFieldData";

const UNGROUPED = "Ungrouped";

/** The given fields by the names of their groups; without any given, all fields of the farm. */
export const useGroupedFields = (fieldsList?: readonly BasicFieldFragment[]) => {
  const isGiven = Boolean(fieldsList?.length);
  const { fields } = useFieldData(isGiven);
  const grouped = isGiven ? fieldsList : fields;
  return useMemo(() => {
    const groupedFields = groupBy(grouped, ({ group }) => group?.name ?? UNGROUPED);
    return { groupedFields, groups: Object.keys(groupedFields).sort() };
  }, [grouped]);
};
