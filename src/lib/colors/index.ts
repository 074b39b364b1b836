export {
  type Rgb,
  scaleLightness,
  scaleSaturation,
  toHex,
  toRgb,
} from "./colorText";
export { ColorPalette, type CropColorId, CropsColorPalette } from "./palette";
