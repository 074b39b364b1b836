export {
  type Rgb,
  scaleLightness,
  scaleSaturation,
  toHex,
  toRgb,
} from "./colorText";
export { type ColorId, ColorPalette, type CropColorId, CropsColorPalette } from "./palette";
