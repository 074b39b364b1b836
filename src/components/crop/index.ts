export { CropFormModal } from "./CropFormModal";
export type { CropDefaults } from "./CropFormValues";
export { type CropMutation, useCropDialog } from "./useCropDialog";
