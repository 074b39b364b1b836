import { useMemo } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import { getAllNotes } from "@/collection/graphql/notes";
import { joinReadings, useReading } from "@/collection/graphql/useReading";
import { getNoteYear } from "@/components/note";
import { useCurrentEnterprise } from "@/hooks";

interface NoteFilters {
  /** Only notes of a crop are listed with one. */
  commodity_id?: number | null;
}

/** The farm's notes of a crop year that pass the filters, in the order of all notes. */
export const useListedNotes = (year: number, { commodity_id: commodityId }: NoteFilters) => {
  const stored = useReading(getAllNotes);
  // A note's year may be known by its crop alone.
  const crops = useYearFieldCrops(year);
  const { data, ...state } = joinReadings({ crops, stored });
  const notes = data?.stored.notes;
  const { getCropById } = crops;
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
  return { ...state, notes: listed };
};
