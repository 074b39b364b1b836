/*
 * Wraps a component so that it can open the crop dialog, which is rendered beside it. The two
 * functions it receives only store a request; while one is set the dialog is shown, and closing
 * clears it. The dialog gets the request's parts as properties.
 */
import { castArray } from "lodash-es";
import { type ComponentType, Suspense, useCallback, useState } from "react";
import type { CropDefaults } from "@/components/crop";
import { loadModal } from "@/components/ro-ru/modal";
import { GlobalContextProvider } from "@/context/global";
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

/** Lets a component open the crop form, in which crops are added, changed and deleted. */
export const withCropMutation = <Props extends object>(
  Component: ComponentType<Props & CropMutation>,
) => {
  const WithCropMutation = (props: Props) => {
    const [request, setRequest] = useState<CropRequest | null>(null);

    // Stable between renders, so the component may list it as a dependency. The field ids become
    // an array: 7 gives [7], and null or nothing gives [].
    const createCrop = useCallback<CropMutation["createCrop"]>(
      (fieldIds, crop = {}, options = {}) =>
        setRequest({ crop, fieldIds: castArray(fieldIds ?? []), options }),
      [],
    );
    // The crop keeps its id in the request, which sets it apart from a new one.
    const editCrop = useCallback<CropMutation["editCrop"]>(
      (crop, options = {}) => setRequest({ crop, fieldIds: [crop.field.id], options }),
      [],
    );
    const close = () => {
      setRequest(null);
      // `request` is still the one of this render, although the state has just been cleared.
      request?.options.onClose?.();
    };

    return (
      <>
        <Component {...props} createCrop={createCrop} editCrop={editCrop} />
        {request && (
          <Suspense fallback={null}>
            <GlobalContextProvider>
              <CropDialog {...request} onClose={close} />
            </GlobalContextProvider>
          </Suspense>
        )}
      </>
    );
  };
  return WithCropMutation;
};
