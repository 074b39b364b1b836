import { sumBy } from "lodash-es";
import { type ReactNode, useRef, useState } from "react";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { useCropDialog } from "@/components/crop";
import type { OptionShape } from "@/components/ro-ru/button";
import { Pane } from "@/components/ro-ru/page";
import { formatCount } from "@/lib/format";
import type { Change } from "@/lib/saving";
import { confirm } from "@/ui/dialogs";
import { GroupNameForm } from "./GroupNameForm";

/** Both reject when nothing was changed. */
export interface GroupActions {
  onGroupDelete: (groupId: number, withFields: boolean) => Promise<void>;
  onGroupUpdate: (groupId: number, values: { name: string }, change: Change) => Promise<void>;
}

interface FieldGroupProps extends GroupActions {
  /** Missing for the fields that belong to no group. */
  group?: { id: number; name: string };
  /** The group's fields that pass the filters. */
  fields: readonly BasicFieldFragment[];
  /** How many fields the group has, listed or not. */
  size: number;
  canEditGroup: boolean;
  /** The cards or rows of its fields. */
  children: ReactNode;
}

const ungrouped = { id: -1, name: "Ungrouped Fields" };

/** The fields of a group under its name, and what can be done with the group. */
export const FieldGroup = ({
  group = ungrouped,
  fields,
  size,
  canEditGroup,
  onGroupDelete,
  onGroupUpdate,
  children,
}: FieldGroupProps) => {
  const [{ createCrop }, cropDialog] = useCropDialog();
  const [isCollapsed, setCollapsed] = useState(false);
  const [isRenaming, setRenaming] = useState(false);
  const section = useRef<HTMLElement>(null);
  const { id, name } = group;

  const finishRenaming = () => {
    setRenaming(false);
    // The input that had the focus has gone.
    section.current?.focus({ preventScroll: true });
  };
  const rename = async (newName: string, change: Change) => {
    await onGroupUpdate(id, { name: newName }, change);
    finishRenaming();
  };
  const askToDelete = (message: string, withFields: boolean) => {
    const action = () => onGroupDelete(id, withFields);
    confirm({ message, confirm: "Confirm", warning: false, action }).catch(() => {
      // The user keeps the group.
    });
  };
  const menuOptions: OptionShape[] = [
    { label: "Add crop to group", onSelect: () => createCrop(fields.map((field) => field.id)) },
    { label: "Rename group", onSelect: () => setRenaming(true) },
    {
      label: "Delete group",
      color: "danger",
      onSelect: () => askToDelete(`Delete the group "${name}", leaving all fields intact?`, false),
    },
    {
      label: `Delete group & ${formatCount(size, "field")}`,
      color: "danger",
      onSelect: () => askToDelete(`Delete the group "${name}" and all its fields?`, true),
    },
  ];
  const acres = Math.round(sumBy(fields, "acreage"));

  return (
    <section ref={section} aria-label={name} style={{ outline: "none" }} tabIndex={-1}>
      <Pane
        collapsible
        menuOptions={canEditGroup && group !== ungrouped ? menuOptions : null}
        onToggle={setCollapsed}
        subtitle={!isRenaming && `${formatCount(fields.length, "field")} · ${acres} acres`}
        title={
          isRenaming ? (
            <GroupNameForm name={name} onCancel={finishRenaming} onSave={rename} />
          ) : (
            name
          )
        }
        tooltip={`${isCollapsed ? "Expand" : "Collapse"} "${name}"`}
      >
        {children}
      </Pane>
      {cropDialog}
    </section>
  );
};
