import type { LatLngTuple } from "leaflet";
import { useMemo } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import type { BasicNoteFragment } from "@/collection/graphql/generated";
import { getAllNotes } from "@/collection/graphql/notes";
import { useReading } from "@/collection/graphql/useReading";
import { useCurrentEnterprise, usePermissions } from "@/hooks";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { toLatLng } from "@/lib/map";

interface PlacedNote {
  note: BasicNoteFragment;
  place: LatLngTuple;
}

/** All scouting notes, for those who may read them. */
export const useFarmNotes = () => {
  const { canRead } = usePermissions();
  return useReading(getAllNotes, { skip: !canRead("activities") });
};

/**
 * The farm's notes that have a place and belong to the selected year: they are about one of its crops,
 * or were written in it.
 */
export const useYearNotes = (): PlacedNote[] => {
  const [year] = useCurrentCropYear();
  const { getCropById } = useYearFieldCrops();
  const { currentEnterprise } = useCurrentEnterprise();
  const { data } = useFarmNotes();
  const farm = currentEnterprise?.id;
  const notes = data?.notes;

  return useMemo(() => {
    const isOfYear = ({ cropId, date }: BasicNoteFragment) =>
      Boolean(cropId && getCropById(cropId)) || Number(date.slice(0, 4)) === year;
    return (notes ?? []).flatMap((note) => {
      const place = toLatLng(note.geometry);
      return place && note.enterpriseId === farm && isOfYear(note) ? { note, place } : [];
    });
  }, [farm, getCropById, notes, year]);
};
