export { ActivityCropChooser } from "./ActivityCropChooser";
export { FieldCropChooser } from "./FieldCropChooser";
