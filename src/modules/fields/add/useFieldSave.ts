import { pick } from "lodash-es";
import { useState } from "react";
import { useFieldMutations } from "@/collection/graphql/fields";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import type { FieldDraft } from "@/components/map/boundary";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { EventChannel } from "@/lib/channel";
import { useNewField } from "./useNewField";

interface FieldSaveHandlers {
  onAdded: (field: BasicFieldFragment) => void;
  onUpdated: () => void;
}

const toValues = (draft: FieldDraft) => ({
  ...pick(draft, ["acreage", "geometry", "geometricCircumference"]),
  name: draft.name?.trim() ?? "",
});

/** The client tells of every answer that is a failure. Without an answer, nobody has said anything. */
const tellOfSilence = (error: unknown) => {
  if (!(error instanceof TypeError)) return;
  const message = "Your field is not saved yet. Please check your connection and try again.";
  EventChannel.getChannel("toast").fire("warn", { message });
};

/** Saves a draft. After a failure it can be saved again. */
export const useFieldSave = ({ onAdded, onUpdated }: FieldSaveHandlers) => {
  const { updateField } = useFieldMutations();
  const { store, forget, storedId } = useNewField();
  const [cropYear] = useCurrentCropYear();
  const [isSaving, setSaving] = useState(false);

  const send = async (draft: FieldDraft) => {
    const { id, commodityId } = draft;
    const values = toValues(draft);
    if (id !== undefined) {
      await updateField({ ...values, id });
      onUpdated();
      return;
    }
    onAdded(await store(values, commodityId ? { commodityId, cropYear } : undefined));
  };

  const save = async (draft: FieldDraft) => {
    setSaving(true);
    await send(draft).catch(tellOfSilence);
    setSaving(false);
  };

  return { save, forget, isSaving, storedId };
};
