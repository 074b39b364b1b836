import { useState } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";
import {
  type CropDefaults,
  type CropFormValues,
  getStartingValues,
  type SavedCrop,
} from "./CropFormValues";
import { getSoleField } from "./getSoleField";

const noCrops: FieldCropFragment[] = [];

/** What is filled in, and what of it can be saved: a field grows each commodity once a year. */
export const useCropForm = (crop: CropDefaults, startingFields: readonly BasicFieldFragment[]) => {
  const [startingValues] = useState(() => getStartingValues(crop, startingFields));
  const [values, setValues] = useState<CropFormValues>(startingValues);
  const [sent, setSent] = useState<readonly SavedCrop[]>([]);
  const [isPending, setPending] = useState(false);
  const [isDrawing, setDrawing] = useState(false);

  const { id, fields, commodityId, cropYear } = values;
  const yearCrops = useYearFieldCrops(cropYear);
  const { getYearCropsForField } = yearCrops;
  const soleField = getSoleField(fields);
  const fieldCrops = soleField ? getYearCropsForField(soleField.id) : noCrops;

  /** Whether an earlier try of this form has stored the crop. */
  const wasSent = ({ commodity, cropYear, field }: FieldCropFragment) =>
    sent.some(
      (crop) =>
        crop.commodityId === commodity.id &&
        crop.cropYear === cropYear &&
        crop.fields.some(({ id }) => id === field.id),
    );

  const isGrown = (fieldId: number, commodityId: number | null) =>
    getYearCropsForField(fieldId).some(
      (crop) => crop.commodity.id === commodityId && !wasSent(crop),
    );

  const hasConflictingCrop = (commodityId: number | null) => {
    const isOwn = id !== undefined && commodityId === startingValues.commodityId;
    return !isOwn && soleField && isGrown(soleField.id, commodityId);
  };
  if (hasConflictingCrop(commodityId)) setValues({ ...values, commodityId: null });

  const getSavedCrop = (): SavedCrop | null => {
    const acreage = values.acreage ? Number(values.acreage) : undefined;
    const hasArea = !soleField || Number(acreage) > 0;
    const isYearKnown = !yearCrops.isLoading && !yearCrops.hasFailed;
    const isReady = !isPending && !isDrawing && isYearKnown && cropYear > 0;
    if (!isReady || !fields.length || commodityId === null || !hasArea) return null;

    const newFields = fields.filter((field) => !isGrown(field.id, commodityId));
    return { ...values, acreage, commodityId, fields: newFields };
  };

  return {
    values,
    fieldCrops,
    hasConflictingCrop,
    /** Whether a drawn area may still change by itself. */
    isPending,
    onPending: setPending,
    /** Whether an outline has been begun and not closed yet. */
    isDrawing,
    onDrawing: setDrawing,
    /** Whether the crops of the form's year could not be loaded. */
    isYearUnread: yearCrops.hasFailed,
    change: (changes: Partial<CropFormValues>) =>
      setValues((current) => ({ ...current, ...changes })),
    /** Null while something is missing. */
    savedCrop: getSavedCrop(),
    /** To be called with what goes to the farm: another try must not find it in its way. */
    onSent: (crop: SavedCrop) => setSent((earlier) => [...earlier, crop]),
  };
};
