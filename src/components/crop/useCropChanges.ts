/*
 * Carries out saving, deleting and cancelling for the crop form. A new crop goes through the store
 * for new crops and is then told to the opener; an existing one is sent as an edit of its former
 * values. Both run under one busy flag, and closing the form comes last, so an error on the way
 * leaves it open.
 */
import { round } from "lodash-es";
import { deleteFieldCrop, fieldCropRequests } from "@/collection/graphql/fieldCrops";
import type { FieldCropFragment } from "@/collection/graphql/generated";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { useBusy } from "@/hooks/useBusy";
import { useSaving } from "@/hooks/useSaving";
import { useWarning } from "@/hooks/useWarning";
import { confirm } from "@/ui/dialogs";
import type { SavedCrop } from "./CropFormValues";
import type { CropRequest, ExistingCrop } from "./CropRequest";
import { useNewCrops } from "./useNewCrops";

const question = {
  title: "Are you sure?",
  message: "This will delete this crop and all of its associated data.",
  confirm: "DELETE",
  cancel: "Cancel",
};

/** What is sent of a crop that is there already. */
const toValues = (crop?: ExistingCrop) => ({
  acreage: crop?.acreage ?? undefined,
  commodityId: crop?.commodity.id ?? 0,
  cropYear: crop?.cropYear ?? 0,
  fieldId: crop?.field.id ?? 0,
  geometricCircumference: crop?.geometricCircumference ?? null,
  geometry: crop?.geometry ?? null,
});

const isStored = (crop: CropRequest["crop"]): crop is ExistingCrop => crop.id !== undefined;

/** What the crop form's buttons do. The form closes when a change is stored, and only then. */
export const useCropChanges = ({ crop, options }: CropRequest, onClose: () => void) => {
  const [, setCropYear] = useCurrentCropYear();
  const stored = isStored(crop) ? crop : undefined;
  const saving = useSaving({ record: stored, requests: fieldCropRequests, toValues });
  const newCrops = useNewCrops();
  const [isBusy, run] = useBusy();
  const { takeBack, warn } = useWarning();

  /** After a failure, of which the data client has told the user, the form stays for another try. */
  const change = (work: () => Promise<void>) => run(work).catch(() => {});

  // The error is thrown again after the warning, as the save would otherwise go on and close the
  // form. Without a crop the callback is skipped, and an earlier warning is still taken back.
  const tellOpener = async (crop?: FieldCropFragment) => {
    try {
      if (crop) await options.onUpdate?.(crop);
      takeBack();
    } catch (error) {
      warn("An unexpected error occurred");
      throw error;
    }
  };

  const save = ({ id, fields, ...values }: SavedCrop) =>
    change(async () => {
      if (id === undefined) {
        const fieldIds = fields.map((field) => field.id);
        const [first] = await newCrops.store(fieldIds, values);
        await tellOpener(first);
      } else {
        const former = toValues(stored);
        // The form shows two decimals.
        const isSameArea = values.acreage === round(former.acreage ?? 0, 2);
        // A stored area of 12.3456 stands in the form as 12.35. If that comes back unchanged,
        // 12.3456 is sent again, so saving another change doesn't round the area; a typed 12.4 is
        // sent as it is.
        const acreage = isSameArea ? former.acreage : values.acreage;
        await saving.save({ ...former, ...values, acreage }, (input) => input);
      }
      onClose();
      setCropYear(values.cropYear);
    });

  // The form closes only when the deletion has gone through; when the question is turned down, it
  // stays.
  const remove = (cropId: number) =>
    confirm({ ...question, action: () => deleteFieldCrop(cropId) }).then(onClose, () => {
      // The user keeps the crop.
    });

  const giveUp = () => {
    saving.giveUp();
    newCrops.giveUp();
  };
  const cancel = () => {
    giveUp();
    onClose();
  };
  return { cancel, giveUp, isBusy, remove, save };
};
