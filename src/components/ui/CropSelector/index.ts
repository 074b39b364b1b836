export { CropSelector } from "./CropSelector";
