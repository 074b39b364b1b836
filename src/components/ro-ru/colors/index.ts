export {
  CropColors,
  type CropStyle,
  darkenBy,
  getCropColorClass,
  getCropColors,
  getCropStylesFromColor,
  isLight,
} from "./crops";
export { GreyColors } from "./GreyColors";
export { type ColorId, ColorPalette, type CropColorId, CropsColorPalette } from "./palette";
export { UIColors } from "./UIColors";
