import type { FieldCropFragment } from "@/collection/graphql/generated";
import type { CropDefaults } from "@/components/crop";

export interface CropFormOptions {
  /** The form doesn't let the harvest year change. */
  immutableCropYear?: boolean;
  /** Told after the form has closed, saved or not. */
  onClose?: () => void;
  /** Gets the first of the new crops. */
  onUpdate?: (crop: FieldCropFragment) => unknown;
}

/** A stored crop with all that the form edits. */
export interface ExistingCrop extends CropDefaults {
  id: number;
  field: { id: number };
}

/** What the crop form was opened for. */
export interface CropRequest {
  /** Without a year, that of the page. */
  crop: Partial<CropDefaults>;
  fieldIds: readonly number[];
  options: CropFormOptions;
}
