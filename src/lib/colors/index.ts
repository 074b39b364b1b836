export {
  type Hsl,
  type Rgb,
  scaleLightness,
  scaleSaturation,
  toHex,
  toHsl,
  toRgb,
} from "./colorText";
export { type ColorId, ColorPalette, type CropColorId, CropsColorPalette } from "./palette";
