import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { FieldCard } from "../cards/FieldCard";
import { FieldCompact } from "../cards/FieldCompact";
import type { CropsState } from "../cards/FieldItemProps";
import { fieldCardGrid } from "../cards/fieldCardGrid";

export interface FieldItemsProps {
  fields: readonly BasicFieldFragment[];
  /** The field's crops of the list's year. */
  getCrops: (fieldId: number) => readonly FieldCropFragment[];
  cropsState: CropsState;
  viewType: string;
  showGroupName?: boolean;
}

/** Fields as cards side by side, or as rows. */
export const FieldItems = ({
  fields,
  getCrops,
  cropsState,
  viewType,
  showGroupName,
}: FieldItemsProps) => {
  const isList = viewType === "list";
  const FieldItem = isList ? FieldCompact : FieldCard;
  return (
    <div className={kitStyleSheet.css(fieldCardGrid.grid, !isList && fieldCardGrid.cards)}>
      {fields.map((field) => (
        // Named one by one: with any other property, all would be drawn again.
        <FieldItem
          key={field.id}
          crops={getCrops(field.id)}
          cropsState={cropsState}
          field={field}
          showGroupName={showGroupName}
        />
      ))}
    </div>
  );
};
