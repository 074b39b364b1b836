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

const grows = (commodityId: number | null) => (crop: FieldCropFragment) =>
  crop.commodity.id === commodityId;

/** What is filled in, and what of it can be saved: a field grows each commodity once a year. */
export const useCropForm = (crop: CropDefaults, startingFields: readonly BasicFieldFragment[]) => {
  const [startingValues] = useState(() => getStartingValues(crop, startingFields));
  const [values, setValues] = useState<CropFormValues>(startingValues);
  const [isPending, setPending] = useState(false);
  const [isDrawing, setDrawing] = useState(false);
  const { id, fields, commodityId, cropYear } = values;
  const { error, getYearCropsForField, loading } = useYearFieldCrops(cropYear);

  const soleField = getSoleField(fields);
  const fieldCrops = soleField ? getYearCropsForField(soleField.id) : noCrops;
  const hasConflictingCrop = (commodityId: number | null) => {
    const isOwn = id !== undefined && commodityId === startingValues.commodityId;
    return !isOwn && fieldCrops.some(grows(commodityId));
  };
  if (hasConflictingCrop(commodityId)) setValues({ ...values, commodityId: null });

  const getSavedCrop = (): SavedCrop | null => {
    const acreage = values.acreage ? Number(values.acreage) : undefined;
    const hasArea = !soleField || Number(acreage) > 0;
    const isReady = !isPending && !isDrawing && !loading && !error && cropYear > 0;
    if (!isReady || !fields.length || commodityId === null || !hasArea) return null;
    const newFields = fields.filter(
      (field) => !getYearCropsForField(field.id).some(grows(commodityId)),
    );
    return { ...values, acreage, commodityId, fields: newFields };
  };

  return {
    values,
    fieldCrops,
    hasConflictingCrop,
    /** A drawn area isn't final yet. */
    isPending,
    onPending: setPending,
    /** An outline is begun and not closed. */
    isDrawing,
    onDrawing: setDrawing,
    /** What grows in the form's year could not be loaded. */
    isYearUnread: Boolean(error),
    change: (changes: Partial<CropFormValues>) =>
      setValues((current) => ({ ...current, ...changes })),
    /** Nothing while something is missing. */
    savedCrop: getSavedCrop(),
  };
};
