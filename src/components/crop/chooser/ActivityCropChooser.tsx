/*
 * Connects the general crop chooser to an activity form. The parent owns the selection and passes
 * it in; every choice, removal or newly created crop leaves as a complete new list through
 * onChange, and shows only once the parent hands it back. The search text is kept here and emptied
 * when the menu closes.
 */
import { useState } from "react";
import type { ChooserFieldCropFragment, FieldCropFragment } from "@/collection/graphql/generated";
import { useCropDialog } from "../useCropDialog";
import { FieldCropChooser } from "./FieldCropChooser";

interface ActivityCropChooserProps<Crop extends { id: number }> {
  /** An activity that is edited has exactly one crop. */
  mode: "create" | "edit";
  selectedCrops: readonly Crop[];
  onChange: (crops: readonly (Crop | ChooserFieldCropFragment | FieldCropFragment)[]) => void;
  onMenuOpen?: () => void;
}

/** Chooses the crops that an activity is written for. A missing crop can be added on the spot. */
export const ActivityCropChooser = <Crop extends { id: number }>({
  mode,
  onChange,
  onMenuOpen,
  selectedCrops,
}: ActivityCropChooserProps<Crop>) => {
  const [text, setText] = useState("");
  const [{ createCrop }, cropDialog] = useCropDialog();
  const isEdit = mode === "edit";

  const change = (crops: readonly ChooserFieldCropFragment[]) => {
    if (!isEdit) return onChange(crops);
    const chosen = new Set(selectedCrops.map(({ id }) => id));
    // Editing replaces instead of adding. With crop 4 selected, the list [4, 9] yields [9]. An
    // empty list, as after removing the chip, falls back to crop 4, so the activity keeps its
    // crop.
    const next = crops.find(({ id }) => !chosen.has(id)) ?? selectedCrops[0];
    onChange(next ? [next] : []);
  };
  const addCrop = (fieldId?: number) =>
    createCrop(
      fieldId,
      {},
      {
        immutableCropYear: true,
        onUpdate: (crop) => {
          if (crop) onChange(isEdit ? [crop] : [...selectedCrops, crop]);
        },
      },
    );

  return (
    <>
      <FieldCropChooser
        onAddCrop={addCrop}
        onChange={change}
        onMenuClose={() => setText("")}
        onMenuOpen={onMenuOpen}
        search={{ placeholder: "Type to search", setText, text }}
        singleSelect={isEdit}
        value={selectedCrops.map(({ id }) => id)}
      />
      {cropDialog}
    </>
  );
};
