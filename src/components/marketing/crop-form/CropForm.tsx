import { useState } from "react";
import { createMissingFieldCrops } from "@/collection/graphql/fieldCrops";
import type { MarketedCropFragment } from "@/collection/graphql/generated";
import { marketedCropRequests } from "@/collection/graphql/marketing";
import { ErrorBoundary, ErrorComponent } from "@/components/ro-ru/feedback";
import { FormModal, useRecordForm } from "@/components/ro-ru/record-form";
import { trackMarketingCropSave } from "@/lib/metrics";
import type { RecordRequests } from "@/lib/saving";
import { CropFormFieldset } from "./CropFormFieldset";
import { type CheckedCrop, CropFormSchema } from "./cropFormSchema";
import { buildDefaultMarketedCrop, sanitizeMarketedCrop } from "./cropValues";
import { isStoredCrop, type KnownCrop, type OpenedCrop } from "./OpenedCrop";

interface CropFormProps {
  /** A plan to change, or what a new one begins with. */
  marketedCrop: OpenedCrop;
  /** The farm's plans of the year. Null while they are loading. */
  marketedCrops?: readonly KnownCrop[] | null;
  onClose: () => void;
  onSaveSuccess: (crop: MarketedCropFragment) => void;
}

const createFieldCrops = async ({ commodity, createFieldCrops, fields, year }: CheckedCrop) => {
  if (!createFieldCrops) return;
  // The plan is worth storing without them, and the user was told.
  await createMissingFieldCrops({ commodityId: commodity.id, cropYear: year }, fields).catch(
    () => {},
  );
};

/** Stores a plan, and before it the crops that its fields are to grow. */
const cropRequests: RecordRequests<CheckedCrop, MarketedCropFragment> = {
  ...marketedCropRequests,
  create: async (crop, change) => {
    await createFieldCrops(crop);
    return marketedCropRequests.create(sanitizeMarketedCrop(crop), change);
  },
  update: async (id, crop, change) => {
    await createFieldCrops(crop);
    return marketedCropRequests.update(id, sanitizeMarketedCrop(crop), change);
  },
};

const getTitle = (crop: OpenedCrop) => {
  if (isStoredCrop(crop)) return `Edit ${crop.year} ${crop.name} details`;
  return ["Add", crop.year, "crop"].filter(Boolean).join(" ");
};

/** Adds a marketing plan, or changes the given one. */
export const CropForm = ({
  marketedCrop,
  marketedCrops = [],
  onClose,
  onSaveSuccess,
}: CropFormProps) => {
  // A plan that is read anew meanwhile must not change what the form began with.
  const [opened] = useState(marketedCrop);
  const record = isStoredCrop(opened) ? opened : undefined;
  // Later lists may hold this very plan, stored by a try whose answer was lost.
  const [others, setOthers] = useState(marketedCrops);
  if (!others && marketedCrops) setOthers(marketedCrops);
  const form = useRecordForm({
    context: { id: record?.id, marketedCrops: others ?? [] },
    onSaved: (crop) => {
      onSaveSuccess(crop);
      trackMarketingCropSave();
    },
    record,
    requests: cropRequests,
    schema: CropFormSchema,
    toValues: (stored) => buildDefaultMarketedCrop(stored ?? opened),
  });
  return (
    <FormModal
      disabledUntilValid={!record || form.formState.isDirty}
      form={form}
      layout="flow-horizontal"
      onClose={onClose}
      submitText={form.isSaving ? "Saving..." : "Save"}
      title={getTitle(opened)}
      width={560}
    >
      <ErrorBoundary fallback={<ErrorComponent compact />}>
        <CropFormFieldset form={form} id={record?.id} marketedCrops={others} />
      </ErrorBoundary>
    </FormModal>
  );
};
