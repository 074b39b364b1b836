export { CropFormModal } from "./CropFormModal";
export type { CropDefaults, SavedCrop } from "./CropFormValues";
