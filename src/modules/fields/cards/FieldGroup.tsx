import { sumBy } from "lodash-es";
import { type ReactNode, useRef, useState } from "react";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import type { OptionShape } from "@/components/ro-ru/button";
import { Pane } from "@/components/ro-ru/page";
import { withCropMutation } from "@/hoc";
import { DeleteGroupDialog } from "./DeleteGroupDialog";
import { GroupNameForm } from "./GroupNameForm";

export interface GroupActions {
  onDelete: (groupId: number, withFields: boolean) => Promise<void>;
  onGroupUpdate: (groupId: number, changes: { name: string }) => Promise<void>;
}

interface FieldGroupProps extends GroupActions {
  /** Missing for the fields that belong to none. */
  group?: { id: number; name: string };
  /** Those listed. */
  fields: readonly BasicFieldFragment[];
  /** How many fields the group has, listed or not. */
  size: number;
  canEditGroup: boolean;
  /** The cards or rows of its fields. */
  children: ReactNode;
}

type Action = "rename" | "delete" | "deleteWithFields";

const ungrouped = { id: -1, name: "Ungrouped Fields" };

const count = (size: number) => `${size} ${size === 1 ? "field" : "fields"}`;

const questions = {
  delete: (name: string) => `Delete the group "${name}", leaving all fields intact?`,
  deleteWithFields: (name: string) => `Delete the group "${name}" and all its fields?`,
};

/** The fields of a group under its name, and what can be done with the group. */
export const FieldGroup = withCropMutation<FieldGroupProps>(
  ({
    group = ungrouped,
    fields,
    size,
    canEditGroup,
    onDelete,
    onGroupUpdate,
    createCrop,
    children,
  }) => {
    const [isCollapsed, setCollapsed] = useState(false);
    const [action, setAction] = useState<Action | null>(null);
    const finish = () => setAction(null);
    const section = useRef<HTMLElement>(null);
    const { id, name } = group;

    const finishRenaming = () => {
      finish();
      // The name's input had it.
      section.current?.focus({ preventScroll: true });
    };
    const rename = async (name: string) => {
      await onGroupUpdate(id, { name });
      finishRenaming();
    };
    const menuOptions: OptionShape[] = [
      { label: "Add crop to group", onSelect: () => createCrop(fields.map((field) => field.id)) },
      { label: "Rename group", onSelect: () => setAction("rename") },
      { label: "Delete group", color: "danger", onSelect: () => setAction("delete") },
      {
        label: `Delete group & ${count(size)}`,
        color: "danger",
        onSelect: () => setAction("deleteWithFields"),
      },
    ];
    const acres = Math.round(sumBy(fields, "acreage"));
    const isRenaming = action === "rename";

    return (
      <section ref={section} aria-label={name} style={{ outline: "none" }} tabIndex={-1}>
        <Pane
          collapsible
          menuOptions={canEditGroup && group !== ungrouped ? menuOptions : null}
          onToggle={setCollapsed}
          subtitle={!isRenaming && `${count(fields.length)} · ${acres} acres`}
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
        {action && action !== "rename" && (
          <DeleteGroupDialog
            question={questions[action](name)}
            onClose={finish}
            onConfirm={() => onDelete(id, action === "deleteWithFields")}
          />
        )}
      </section>
    );
  },
);
