import { useMemo } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import type { BasicNoteFragment } from "@/collection/graphql/generated";
import { getNoteYear } from "@/components/note";
import { useCurrentEnterprise } from "@/hooks";

interface NoteFilters {
  /** Only notes of a crop are listed with one. */
  commodity_id?: number | null;
}

/** The farm's notes of a crop year that pass the filters, in the order of all notes. */
export const useListedNotes = (
  notes: readonly BasicNoteFragment[] | undefined,
  year: number,
  { commodity_id: commodityId }: NoteFilters,
) => {
  const { error, getCropById, loading } = useYearFieldCrops(year);
  const { currentEnterprise } = useCurrentEnterprise();
  const farm = currentEnterprise?.id;
  const listed = useMemo(
    () =>
      notes?.filter((note) => {
        const commodity = note.cropId ? getCropById(note.cropId)?.commodity : undefined;
        return (
          note.enterpriseId === farm &&
          getNoteYear(note, getCropById) === year &&
          (!commodityId || commodity?.id === commodityId)
        );
      }),
    [commodityId, farm, getCropById, notes, year],
  );
  // A note's year may be known by its crop alone.
  return { error, notes: loading || error ? undefined : listed };
};
