import { isEqual } from "lodash-es";
import { useState } from "react";
import {
  createFieldCrops,
  deleteFieldCrop,
  updateFieldCrop,
} from "@/collection/graphql/fieldCrops";
import type { CreateFieldCropInput, FieldCropFragment } from "@/collection/graphql/generated";
import { createChangeKey, giveUpChange, isUnanswered, nameChange } from "@/lib/ajax";
import { tellsNothing } from "@/lib/saving";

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

/** A request without an answer: the farm may have stored its crops. */
interface Unanswered extends NewCrops {
  key: string;
}

const openNewCrops = () => {
  const patience = new AbortController();
  const topic = createChangeKey();
  /** By field. */
  const stored = new Map<number, StoredCrop>();
  let unanswered: Unanswered | undefined;

  const create = async (request: Unanswered) => {
    const { fieldIds, key, values } = request;
    const isRepeated = unanswered === request;
    unanswered = request;
    try {
      const change = { headers: nameChange(key), signal: patience.signal, topic };
      const crops = await createFieldCrops(fieldIds, values, change);
      for (const crop of crops) stored.set(crop.field.id, { crop, values });
      unanswered = undefined;
    } catch (error) {
      const isUnknown = isRepeated ? tellsNothing(error) : isUnanswered(error);
      if (!isUnknown) unanswered = undefined;
      throw error;
    }
  };

  const update = async (fieldId: number, crop: FieldCropFragment, values: CropValues) => {
    stored.set(fieldId, { crop });
    const updated = await updateFieldCrop({ ...values, id: crop.id }, crop.cropYear);
    stored.set(fieldId, { crop: updated ?? crop, values });
  };

  const store = async (fieldIds: readonly number[], values: CropValues) => {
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
    if (missing.length || !stored.size) {
      await create({ fieldIds: missing, key: createChangeKey(), values });
    }
    return fieldIds.flatMap((id) => stored.get(id)?.crop ?? []);
  };

  const giveUp = () => {
    patience.abort();
    if (unanswered) giveUpChange(unanswered.key);
  };
  return { giveUp, store };
};

/**
 * Stores the new crops of one form, one on each field, however often the form tries. What an earlier
 * try has stored becomes what the form says by then.
 */
export const useNewCrops = () => {
  const [newCrops] = useState(openNewCrops);
  return newCrops;
};
