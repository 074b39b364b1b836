import { isEqual } from "lodash-es";
import { useState } from "react";
import { useFieldCropMutations } from "@/collection/graphql/fieldCrops";
import { beginCreation, type UnansweredCreation } from "@/collection/graphql/finishCreation";
import type { CreateFieldCropInput, FieldCropFragment } from "@/collection/graphql/generated";
import { isUnanswered } from "@/lib/ajax";

type CropValues = Omit<CreateFieldCropInput, "fieldId">;

interface NewCrops {
  fieldIds: readonly number[];
  values: CropValues;
}

interface StoredCrop {
  crop: FieldCropFragment;
  /** Unknown while a change of them has no answer. */
  values?: CropValues;
}

type Mutations = ReturnType<typeof useFieldCropMutations>;

const openNewCrops = ({ createFieldCrops, deleteFieldCrop, updateFieldCrop }: Mutations) => {
  /** By field. */
  const stored = new Map<number, StoredCrop>();
  let unanswered: UnansweredCreation<NewCrops> | undefined;

  const create = async (creation: UnansweredCreation<NewCrops>) => {
    const { fieldIds, values } = creation.sent;
    unanswered = creation;
    try {
      const crops = await createFieldCrops(fieldIds, values, creation.key);
      for (const crop of crops) stored.set(crop.field.id, { crop, values });
      unanswered = undefined;
    } catch (error) {
      if (!isUnanswered(error)) unanswered = undefined;
      throw error;
    }
  };

  const update = async (fieldId: number, crop: FieldCropFragment, values: CropValues) => {
    stored.set(fieldId, { crop });
    const updated = await updateFieldCrop({ ...values, id: crop.id }, crop.cropYear);
    stored.set(fieldId, { crop: updated ?? crop, values });
  };

  return async (fieldIds: readonly number[], values: CropValues) => {
    // The farm makes the very same request once, and tells what it has stored.
    if (unanswered) await create(unanswered);
    for (const [fieldId, { crop, values: storedValues }] of [...stored]) {
      if (!fieldIds.includes(fieldId)) {
        await deleteFieldCrop(crop.id);
        stored.delete(fieldId);
      } else if (!isEqual(storedValues, values)) {
        await update(fieldId, crop, values);
      }
    }
    const missing = fieldIds.filter((id) => !stored.has(id));
    if (missing.length || !stored.size) await create(beginCreation({ fieldIds: missing, values }));
    return fieldIds.flatMap((id) => stored.get(id)?.crop ?? []);
  };
};

/**
 * Stores the new crops of one form, one on each field, however often the form tries. What an earlier
 * try has stored becomes what the form says by then.
 */
export const useNewCrops = () => {
  const mutations = useFieldCropMutations();
  const [store] = useState(() => openNewCrops(mutations));
  return store;
};
