import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";

/** A field as an item of the list, a card or a row. */
export interface FieldItemProps {
  field: BasicFieldFragment;
  /** Those of the list's year. */
  crops: readonly FieldCropFragment[];
  cropsLoading: boolean;
  /** Where the list isn't divided by groups. */
  showGroupName?: boolean;
}
