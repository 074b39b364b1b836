export { CropFormModal } from "./CropFormModal";
export type { CropDefaults, SavedCrop } from "./CropFormValues";
export type { CropFormOptions, ExistingCrop } from "./CropRequest";
export { type CropMutation, useCropDialog } from "./useCropDialog";
