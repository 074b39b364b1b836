import type { BasicNoteFragment, FieldCropFragment } from "@/collection/graphql/generated";

/**
 * The year that a note belongs to: its crop's, else that of its day. There is none when the crop is
 * not among those that are looked up.
 */
export const getNoteYear = (
  { cropId, date }: BasicNoteFragment,
  getCropById: (cropId: number) => FieldCropFragment | undefined,
): number | undefined => (cropId ? getCropById(cropId)?.cropYear : Number(date.slice(0, 4)));
