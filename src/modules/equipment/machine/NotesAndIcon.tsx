import type { ComponentProps } from "react";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { NotesRow } from "@/components/ro-ru/record-form";
import { EquipmentIconPicker } from "../pictures/EquipmentIconPicker";

/** The last rows of every machine's form. */
export const NotesAndIcon = ({
  iconGroup,
}: Pick<ComponentProps<typeof EquipmentIconPicker>, "iconGroup">) => (
  <>
    <NotesRow
      label="Notes (optional)"
      name="notes"
      optional={false}
      stretch
      style={{ minHeight: 200 }}
    />
    <ControlledFormGroup
      label="Icon (optional)"
      name="icon"
      optional={false}
      stretch
      render={({ field }) => (
        <EquipmentIconPicker iconGroup={iconGroup} onChange={field.onChange} value={field.value} />
      )}
    />
  </>
);
