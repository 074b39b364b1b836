import { union } from "lodash-es";
import { CROP_YEARS } from "@/collection/graphql/fieldCrops";
import { useFieldData } from "@/collection/graphql/fields";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { CropFormModal } from "./CropFormModal";
import type { CropRequest } from "./CropRequest";
import { useCropChanges } from "./useCropChanges";

interface CropDialogProps extends CropRequest {
  onClose: () => void;
}

/** The crop form with the farm's data behind it. It waits for the farm's fields. */
export const CropDialog = ({ onClose, ...request }: CropDialogProps) => {
  const { crop, fieldIds, options } = request;
  const { fields } = useFieldData();
  const [selectedYear] = useCurrentCropYear();
  const { cancel, isBusy, remove, save } = useCropChanges(request, onClose);
  if (!fields) return null;

  const cropYear = crop.cropYear ?? selectedYear;
  // The year of an old crop is offered too, so that the crop can stay in it.
  const years = union(CROP_YEARS, [cropYear]);
  return (
    <CropFormModal
      allYears={years.map((year) => ({ label: String(year), value: year }))}
      crop={{ ...crop, cropYear }}
      disabled={isBusy}
      fields={fields.filter(({ id }) => fieldIds.includes(id))}
      immutableCropYear={options.immutableCropYear}
      onClose={cancel}
      onDelete={remove}
      onSave={save}
    />
  );
};
