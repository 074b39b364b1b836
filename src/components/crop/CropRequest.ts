import type { FieldCropFragment } from "@/collection/graphql/generated";
import type { CropDefaults } from "./CropFormValues";

export interface CropFormOptions {
  /** The form doesn't let the harvest year change. */
  immutableCropYear?: boolean;
  /** Is called after the form has closed, saved or not. */
  onClose?: () => void;
  /** Gets the first of the new crops. If it fails, the form stays open for another try. */
  onUpdate?: (crop: FieldCropFragment) => unknown;
}

export type ExistingCrop = FieldCropFragment;

/** What the crop form was opened for. */
export interface CropRequest {
  /** A crop without a year gets that of the page. */
  crop: Partial<CropDefaults> | ExistingCrop;
  fieldIds: readonly number[];
  options: CropFormOptions;
}
