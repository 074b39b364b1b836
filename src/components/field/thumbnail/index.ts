export { CropMapImage } from "./CropMapImage";
export { FieldMapButton } from "./FieldMapButton";
export { withLazyRender } from "./withLazyRender";
