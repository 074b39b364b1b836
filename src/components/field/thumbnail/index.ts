export { CropMapImage } from "./CropMapImage";
