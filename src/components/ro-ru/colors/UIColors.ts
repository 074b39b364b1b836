import { GreyColors } from "./GreyColors";
import { ColorPalette } from "./palette";

/** Colours by what they say in the interface. */
export const UIColors = {
  primary: "#1E7DDC",
  secondary: GreyColors.smoke95,
  info: "#1E7DDC",
  success: "#41A259",
  danger: "#E3684C",
  white: "#FFFFFF",
  black: "#000000",
  green: "#41A259",
  red: "#E3684C",
  blue: "#1E7DDC",
  darkBlue: ColorPalette["dark-blue"],
  graindelBlue: ColorPalette["graindel-blue"],
  purple: ColorPalette.purple,
  darker: GreyColors.smoke10,
  dark: GreyColors.smoke20,
  regular: GreyColors.smoke30,
  medium: GreyColors.smoke50,
  light: GreyColors.smoke60,
  lighter: GreyColors.smoke70,
  lightest: GreyColors.smoke80,
  /** Text that stands back, and can still be read in the sun. `medium` and `light` are too pale. */
  quiet: "#676f7e",
  shadowOne: "rgba(0, 0, 0, 0.07)",
  shadowTwo: "rgba(0, 0, 0, 0.18)",
  overlay: "rgba(23, 24, 28, 0.55)",
  overlayLight: "rgba(255, 255, 255, 0.5)",
} as const;
