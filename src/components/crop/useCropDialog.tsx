import { castArray } from "lodash-es";
import { type ReactNode, Suspense, useMemo, useState } from "react";
import { loadModal } from "@/components/ro-ru/modal";
import { GlobalContextProvider } from "@/context/global";
import type { CropDefaults } from "./CropFormValues";
import type { CropFormOptions, CropRequest, ExistingCrop } from "./CropRequest";

export interface CropMutation {
  /** Opens the form for a new crop on a field, on several, or on fields yet to choose. */
  createCrop: (
    fieldIds?: number | readonly number[] | null,
    defaults?: Partial<Omit<CropDefaults, "id">>,
    options?: CropFormOptions,
  ) => void;
  editCrop: (crop: ExistingCrop, options?: CropFormOptions) => void;
}

const CropDialog = loadModal(async () => (await import("./CropDialog")).CropDialog);

/** The ways to open the crop form, and the form, which the caller draws wherever it likes. */
export const useCropDialog = (): [CropMutation, cropDialog: ReactNode] => {
  const [request, setRequest] = useState<CropRequest | null>(null);

  const mutation = useMemo<CropMutation>(
    () => ({
      createCrop: (fieldIds, crop = {}, options = {}) =>
        setRequest({ crop, fieldIds: castArray(fieldIds ?? []), options }),
      editCrop: (crop, options = {}) => setRequest({ crop, fieldIds: [crop.field.id], options }),
    }),
    [],
  );
  if (!request) return [mutation, null];

  const close = () => {
    setRequest(null);
    request.options.onClose?.();
  };
  const cropDialog = (
    <Suspense fallback={null}>
      <GlobalContextProvider>
        <CropDialog {...request} onClose={close} />
      </GlobalContextProvider>
    </Suspense>
  );
  return [mutation, cropDialog];
};
