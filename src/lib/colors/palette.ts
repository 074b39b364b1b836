/** The named colours of the interface. */
export const ColorPalette = {
  "almost-white": "hsl(240, 11%, 98%)",
  white: "hsl(220, 12%, 95%)",
  black: "hsl(220, 10%, 30%)",
  none: "hsl(210, 76%, 49%)",
  "light-red": "hsl(11, 35%, 96%)",
  "medium-red": "#fed7d7",
  red: "hsl(12, 73%, 59%)",
  "dark-red": "hsl(11, 65%, 49%)",
  "red-orange": "hsl(17, 92%, 58%)",
  orange: "hsl(32, 93%, 58%)",
  "dark-yellow": "hsl(48, 99%, 50%)",
  yellow: "hsl(49, 100%, 68%)",
  "light-yellow": "hsl(49, 100%, 79%)",
  "seafoam-green": "#c6f6d5",
  "light-green": "hsl(135, 42%, 60%)",
  green: "hsl(135, 43%, 45%)",
  "dark-green": "hsl(135, 60%, 42%)",
  "sky-blue": "hsl(207, 73%, 97%)",
  "light-blue": "hsl(210, 47%, 92%)",
  blue: "hsl(210, 76%, 49%)",
  "dark-blue": "hsl(210, 75%, 30%)",
  purple: "hsl(299, 49%, 66%)",
  "full-purple": "hsl(299, 32%, 50%)",
  "dark-purple": "hsl(300, 59%, 42%)",
  "light-tan": "hsl(30, 30%, 92%)",
  tan: "hsl(30, 32%, 85%)",
  "dark-tan": "hsl(30, 32%, 60%)",
  "light-brown": "hsl(31, 32%, 45%)",
  brown: "hsl(30, 30%, 30%)",
  "dark-brown": "hsl(30, 30%, 20%)",
  "graindel-blue": "#2d3748",
  "recommendation-bar-blue": "#61cef1",
  "default-bar-background": "#b0e7f8",
} as const;

/** The same names as crops are drawn: stronger where a pale tone would vanish on the map. */
export const CropsColorPalette = {
  ...ColorPalette,
  white: "hsl(220, 10%, 98%)",
  grey: ColorPalette.black,
  none: ColorPalette.black,
  "light-red": "hsl(10, 80%, 80%)",
  "dark-green": "hsl(135, 40%, 30%)",
  "light-blue": "hsl(210, 70%, 70%)",
  "light-purple": "hsl(299, 49%, 66%, 1)",
  purple: "hsl(300, 30%, 50%)",
  "dark-purple": "hsl(300, 40%, 30%)",
} as const;

/**
 * Taken from the keys, so a colour added above is a valid id at once, and a renamed one fails to
 * compile wherever its old name is still used as a ColorId.
 */
export type ColorId = keyof typeof ColorPalette;
/**
 * Holds each ColorId, because the crops' palette spreads the other one first, plus grey and
 * light-purple. So a ColorId can look up either palette, but a CropColorId can't. The tone may
 * differ: none is a blue in the interface and the black tone on crops, since an entry after the
 * spread wins.
 */
export type CropColorId = keyof typeof CropsColorPalette;
