import { union } from "lodash-es";
import { CROP_YEARS } from "@/collection/graphql/fieldCrops";
import { getBasicFieldsData } from "@/collection/graphql/fields";
import { useReading } from "@/collection/graphql/useReading";
import { OpeningModal, UnreadModal } from "@/components/ro-ru/modal";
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
  const farm = useReading(getBasicFieldsData, { fetchPolicy: "cache-first" });
  const [selectedYear] = useCurrentCropYear();
  const { cancel, giveUp, isBusy, remove, save } = useCropChanges(request, onClose);
  if (farm.hasFailed) return <UnreadModal onClose={onClose} onRetry={farm.readAgain} />;
  if (!farm.data) return <OpeningModal onClose={onClose} />;

  const cropYear = crop.cropYear ?? selectedYear;
  // The year of an old crop is offered too, so that the crop can stay in it.
  const years = union(CROP_YEARS, [cropYear]);
  return (
    <CropFormModal
      allYears={years.map((year) => ({ label: String(year), value: year }))}
      crop={{ ...crop, cropYear }}
      disabled={isBusy}
      fields={farm.data.fields.filter(({ id }) => fieldIds.includes(id))}
      giveUp={giveUp}
      immutableCropYear={options.immutableCropYear}
      onClose={cancel}
      onDelete={remove}
      onSave={save}
    />
  );
};
