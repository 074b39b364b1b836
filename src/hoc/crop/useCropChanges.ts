/*
 * Gives the crop form its save and delete actions and tells whether one is running. Both go
 * through `run`, which turns a failure into a toast and leaves the form open for another try.
 */
import { useRef, useState } from "react";
import type { SavedCrop } from "@/components/crop";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { EventChannel } from "@/lib/channel";
import { confirm } from "@/ui/dialogs";
import type { CropRequest } from "./CropRequest";
import { createCrops, createMissingCrops } from "./createCrops";
import { deleteCrop } from "./deleteCrop";
import { updateCrop } from "./updateCrop";

const question = {
  title: "Are you sure?",
  message: "This will delete this crop and all of its associated data.",
  confirm: "DELETE",
  cancel: "Cancel",
};

const warn = () =>
  EventChannel.getChannel("toast").fire("warn", { message: "An unexpected error occurred" });

/** What the crop form's buttons do. The form closes when a change is stored, and only then. */
export const useCropChanges = (
  { crop: { cropYear: formerYear }, options }: CropRequest,
  onClose: () => void,
) => {
  const [, setCropYear] = useCurrentCropYear();
  const [isBusy, setBusy] = useState(false);
  // Stays set once anything has failed, so later attempts to create look for crops that are
  // already stored.
  const hasFailed = useRef(false);

  const run = async (change: () => Promise<void>) => {
    setBusy(true);
    try {
      await change();
    } catch {
      hasFailed.current = true;
      warn();
    }
    setBusy(false);
  };

  const create = async (crop: SavedCrop) => {
    const [first] = await (hasFailed.current ? createMissingCrops(crop) : createCrops(crop));
    // This is awaited inside `run`, so a failing `onUpdate` also keeps the form open.
    if (first) await options.onUpdate?.(first);
  };

  const save = ({ id, fields, ...crop }: SavedCrop) =>
    run(async () => {
      if (id === undefined) await create({ ...crop, fields });
      else await updateCrop({ ...crop, id }, formerYear);
      // Reached only when nothing above has thrown; the page then moves to the crop's year.
      onClose();
      setCropYear(crop.cropYear);
    });

  const remove = async (cropId: number) => {
    // Cancelling rejects. Asked outside `run`, it doesn't count as a failure and shows no toast.
    const isSure = await confirm(question).then(
      () => true,
      () => false,
    );
    if (!isSure) return;
    await run(async () => {
      await deleteCrop(cropId);
      onClose();
    });
  };

  return { isBusy, remove, save };
};
