export { CropMapImage } from "./CropMapImage";
export { FieldMapButton } from "./FieldMapButton";
export { FieldMapImage } from "./FieldMapImage";
export { withLazyRender } from "./withLazyRender";
