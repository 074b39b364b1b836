export { ActivityCropChooser } from "./ActivityCropChooser";
