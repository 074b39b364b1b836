/*
 * Draws the fields for adding or editing an implement. Each row finds its value by name in the
 * surrounding react-hook-form context, so the rows work only inside a form provider. A select
 * reports text, so the chosen type goes through Number, "3" becoming 3, before it is stored.
 */
import { useWatch } from "react-hook-form";
import { Select } from "@/components/ro-ru/choice";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { NumberRow, TextRow } from "@/components/ro-ru/record-form";
import { FIRST_YEAR, LAST_YEAR } from "./machineSchemas";
import { NotesAndIcon } from "./NotesAndIcon";
import { OwnershipButtons } from "./OwnershipButtons";

interface ImplementFormProps {
  /** Stand in the order in which they are offered. */
  implementTypes: readonly { id: number; name: string }[];
  /**
   * Puts the cursor in the name field of a new implement; when editing, focus isn't taken.
   */
  isNew: boolean;
}

/** The rows of an implement's form. */
export const ImplementForm = ({ implementTypes, isNew }: ImplementFormProps) => {
  // Follows the chosen type, so that a change of it draws the rows again and the icon picker
  // offers the pictures of the new group.
  const iconGroup = useWatch({ name: "implementTypeId" });
  return (
    <>
      <TextRow name="name" autoFocus={isNew} maxLength={45} />
      <ControlledFormGroup
        name="implementTypeId"
        render={({ field }) => (
          <Select
            {...field}
            block
            onChange={({ target }) => field.onChange(Number(target.value))}
            options={implementTypes.map(({ id, name }) => ({ label: name, value: id }))}
          />
        )}
      />
      <NumberRow
        label="Manufacture Year (optional)"
        name="manufactureYear"
        optional={false}
        max={LAST_YEAR}
        min={FIRST_YEAR}
        step={1}
        type="integer"
      />
      <ControlledFormGroup
        name="isRented"
        optional={false}
        render={({ field }) => (
          <OwnershipButtons isRented={field.value} onChange={field.onChange} />
        )}
      />
      <NotesAndIcon iconGroup={iconGroup} />
    </>
  );
};
