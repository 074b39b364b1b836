/*
 * Turns an address into an open crop dialog: it reads the stored crop if there is an id, waits for
 * the reading to end, then opens the editor or the form for a new crop. The component itself draws
 * nothing but that dialog.
 */
import { useEffect, useEffectEvent } from "react";
import { getFieldCrop } from "@/collection/graphql/fieldCrops";
import { useReading } from "@/collection/graphql/useReading";
import { useCropDialog } from "@/components/crop";
import { notify } from "@/lib/channel";
import type { QueryParams } from "@/lib/query-string";
import { readCropDefaults } from "./readDefaults";

interface CropViewProps {
  /** Names a stored crop. */
  id?: number;
  /** The query of the address, for a new one. */
  data?: QueryParams;
  onFinish: () => void;
}

/** Opens the crop form by address. */
export const CropView = ({ id, data, onFinish }: CropViewProps) => {
  const [{ createCrop, editCrop }, cropDialog] = useCropDialog();
  const {
    data: answer,
    hasFailed,
    isLoading,
  } = useReading(getFieldCrop, {
    fetchPolicy: "cache-first",
    skip: !id,
    variables: { cropId: id ?? 0 },
  });

  // Sees the latest props and answer without being a dependency of the effect below, so a new
  // onFinish or data from the parent doesn't open the dialog again.
  const open = useEffectEvent(() => {
    const { crop, fieldId } = readCropDefaults(data);
    const stored = answer?.fieldCrop;
    if (stored) editCrop(stored, { onClose: onFinish });
    else if (id) {
      if (hasFailed) notify("This crop could not be loaded. Please try again.");
      onFinish();
    } else createCrop(fieldId, crop, { onClose: onFinish });
  });
  useEffect(() => {
    if (!isLoading) open();
  }, [isLoading]);

  return cropDialog;
};
