import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";

/** Until they are loaded, a field without crops may have some. */
export type CropsState = "loading" | "failed" | "loaded";

/**
 * A field as an item of the list, a card or a row. Items are compared by value, as one changed crop
 * makes new lists of all others.
 */
export interface FieldItemProps {
  field: BasicFieldFragment;
  /** The field's crops of the list's year. */
  crops: readonly FieldCropFragment[];
  cropsState: CropsState;
  /** Set where the list isn't divided by groups. */
  showGroupName?: boolean;
}
