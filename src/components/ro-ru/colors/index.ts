export {
  CropColors,
  darkenBy,
  getCropColorClass,
  getCropColors,
  getCropStylesFromColor,
  isLight,
} from "./crops";
export { GreyColors } from "./GreyColors";
export { ColorPalette, type CropColorId, CropsColorPalette } from "./palette";
export { UIColors } from "./UIColors";
