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
export const FieldItems = ({ fields, getCrops, viewType, ...item }: FieldItemsProps) => {
  const isList = viewType === "list";
  const FieldItem = isList ? FieldCompact : FieldCard;
  return (
    <div className={kitStyleSheet.css(fieldCardGrid.grid, !isList && fieldCardGrid.cards)}>
      {fields.map((field) => (
        <FieldItem key={field.id} {...item} crops={getCrops(field.id)} field={field} />
      ))}
    </div>
  );
};
