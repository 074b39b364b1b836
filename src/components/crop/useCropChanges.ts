import { useRef } from "react";
import { useFieldCropMutations } from "@/collection/graphql/fieldCrops";
import type { FieldCropFragment } from "@/collection/graphql/generated";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { useBusy } from "@/hooks/useBusy";
import { notify } from "@/lib/channel";
import { confirm } from "@/ui/dialogs";
import type { SavedCrop } from "./CropFormValues";
import type { CropRequest } from "./CropRequest";
import { useNewCrops } from "./useNewCrops";

const question = {
  title: "Are you sure?",
  message: "This will delete this crop and all of its associated data.",
  confirm: "DELETE",
  cancel: "Cancel",
};

/** What the crop form's buttons do. The form closes when a change is stored, and only then. */
export const useCropChanges = (
  { crop: { cropYear: formerYear }, options }: CropRequest,
  onClose: () => void,
) => {
  const [, setCropYear] = useCurrentCropYear();
  const { deleteFieldCrop, updateFieldCrop } = useFieldCropMutations();
  const storeNewCrops = useNewCrops();
  const [isBusy, run] = useBusy();
  const takeNoticeBack = useRef<() => void>(undefined);

  /** After a failure, of which the data client has told the user, the form stays for another try. */
  const change = (work: () => Promise<void>) => run(work).catch(() => {});

  const tellOpener = async (crop?: FieldCropFragment) => {
    try {
      if (crop) await options.onUpdate?.(crop);
      takeNoticeBack.current?.();
    } catch (error) {
      takeNoticeBack.current = notify("An unexpected error occurred");
      throw error;
    }
  };

  const save = ({ id, fields, ...values }: SavedCrop) =>
    change(async () => {
      if (id === undefined) {
        const fieldIds = fields.map((field) => field.id);
        const [first] = await storeNewCrops(fieldIds, values);
        await tellOpener(first);
      } else {
        await updateFieldCrop({ ...values, id }, formerYear);
      }
      onClose();
      setCropYear(values.cropYear);
    });

  const remove = (cropId: number) =>
    confirm({ ...question, action: () => deleteFieldCrop(cropId) }).then(onClose, () => {
      // The user keeps the crop.
    });

  return { isBusy, remove, save };
};
