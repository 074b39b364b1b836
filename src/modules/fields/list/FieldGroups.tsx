/*
 * Draws one FieldGroup per group with its fields as FieldItems inside. The group gets the
 * permission, the actions and its full size; the remaining props go on to the items.
 */
import { countBy } from "lodash-es";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { Stack } from "@/components/ro-ru/page";
import { usePermissions } from "@/hooks/usePermissions";
import { FieldGroup, type GroupActions } from "../cards/FieldGroup";
import type { GroupedFields } from "../filters/organizeIntoGroups";
import { FieldItems, type FieldItemsProps } from "./FieldItems";

interface FieldGroupsProps extends GroupActions, Omit<FieldItemsProps, "fields"> {
  /** Also those that the filters hide. */
  allFields: readonly BasicFieldFragment[];
  groupedFields: GroupedFields[];
}

/** The list divided by groups. */
export const FieldGroups = ({
  allFields,
  groupedFields,
  onDelete,
  onGroupUpdate,
  ...items
}: FieldGroupsProps) => {
  const canEditGroup = usePermissions().canWrite("fields");
  // Counted before any filter: with three fields in a group and one shown, size is 3. Fields
  // without a group are counted under "undefined", which isn't read below.
  const sizes = countBy(allFields, ({ group }) => group?.id);
  return (
    <Stack>
      {groupedFields.map(({ group, fields }) => (
        <FieldGroup
          key={group?.id ?? -1}
          canEditGroup={canEditGroup}
          fields={fields}
          group={group}
          onDelete={onDelete}
          onGroupUpdate={onGroupUpdate}
          size={group ? sizes[group.id] : fields.length}
        >
          <FieldItems {...items} fields={fields} />
        </FieldGroup>
      ))}
    </Stack>
  );
};
