import { pick } from "lodash-es";
import { useRef, useState } from "react";
import { fieldCropRequests } from "@/collection/graphql/fieldCrops";
import { fieldRequests } from "@/collection/graphql/fields";
import type {
  BasicFieldFragment,
  CreateFieldCropInput,
  CreateFieldInput,
  FieldCropFragment,
} from "@/collection/graphql/generated";
import { openSaving } from "@/lib/saving";

type FirstCrop = Omit<CreateFieldCropInput, "fieldId">;

const toFieldValues = (field?: BasicFieldFragment): Partial<CreateFieldInput> =>
  pick(field, ["acreage", "geometry", "geometricCircumference", "name"]);

const toCropValues = (crop?: FieldCropFragment): Partial<CreateFieldCropInput> =>
  crop ? { commodityId: crop.commodity.id, cropYear: crop.cropYear, fieldId: crop.field.id } : {};

/** Each field has its own, so that a late answer can't reach the next one. */
const openField = () => ({
  crop: openSaving({ requests: fieldCropRequests, toValues: toCropValues }),
  field: openSaving({ requests: fieldRequests, toValues: toFieldValues }),
});

/**
 * Stores a new field and its first crop. After a failure the same call stores only what is missing, and
 * changes what is there already.
 */
export const useNewField = () => {
  const [storedId, setStoredId] = useState<number>();
  const current = useRef(openField());

  const store = async (values: CreateFieldInput, crop?: FirstCrop) => {
    const own = current.current;
    const field = await own.field.save(values, (changes) => ({ ...values, ...changes }));
    if (own === current.current) setStoredId(field.id);
    if (crop) {
      const firstCrop = { ...crop, fieldId: field.id };
      await own.crop.save(firstCrop, (changes) => ({ ...firstCrop, ...changes }));
    }
    return field;
  };

  /** What is not stored by now won't be any more. */
  const giveUp = () => {
    const { crop, field } = current.current;
    crop.giveUp();
    field.giveUp();
  };

  /** The next call stores another field. */
  const forget = () => {
    giveUp();
    current.current = openField();
    setStoredId(undefined);
  };

  return { store, forget, giveUp, storedId };
};
