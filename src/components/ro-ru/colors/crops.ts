/*
 * Derives what is needed to draw a crop from the id of its colour. One path gives a ready style
 * per id, with a text colour chosen by contrast, and also builds class names from it. The other
 * gives hex colours for the hedged, priced and unprotected shares. The styles are built once, when
 * the module loads, so the helpers they call must be defined above them.
 */
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { type Rgb, toHex, toRgb } from "@/lib/colors";
import { CropsColorPalette } from "./palette";
import { UIColors } from "./UIColors";

/**
 * Carries one colour under the names that HTML and SVG use, so the same style suits a block and a
 * shape.
 */
export interface CropStyle {
  background: string;
  fill: string;
  stroke: string;
  /** Colours the text on the background. */
  color: string;
}

/**
 * A colour counts as light once its luminance exceeds 1.05 / 1.6 - 0.05, about 0.606.
 */
const CONTRAST_THRESHOLD = 1.6;
const DARK_TEXT = "rgba(0,0,0,0.65)";

/**
 * Undoes the sRGB curve for a channel from 0 to 255, as luminance is a sum of linear light. 0
 * gives 0 and 255 gives 1.
 */
const linear = (channel: number) => {
  const part = channel / 255;
  return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
};

/** Too little contrast against white (WCAG 2.0) to carry white text. */
export const isLight = (color: string): boolean => {
  const [red, green, blue] = toRgb(color);
  const luminance = 0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue);
  // White has luminance 1, hence 1.05 on top. White on white gives 1 and is light; black gives 21
  // and is not.
  return 1.05 / (luminance + 0.05) < CONTRAST_THRESHOLD;
};

const mapChannels = ([red, green, blue]: Rgb, change: (channel: number) => number): string =>
  toHex([change(red), change(green), change(blue)]);

/** Moves each channel by the given fraction toward black. */
export const darkenBy = (hex: string, fraction: number): string =>
  mapChannels(toRgb(hex), (channel) => channel - channel * fraction);

/**
 * Moves each channel toward 255 by the fraction of what is left: 0 with 0.6 becomes 153, and 255
 * stays.
 */
const lightenBy = (hex: string, fraction: number): string =>
  mapChannels(toRgb(hex), (channel) => channel + (255 - channel) * fraction);

/**
 * Asks for own keys only, so that an id such as "toString" isn't taken for a colour.
 */
const isCropColor = (id: string): id is keyof typeof CropsColorPalette =>
  Object.hasOwn(CropsColorPalette, id);

/** The colours of a crop's hedged, priced and unprotected shares. */
export const getCropColors = (crop?: { color?: string | null } | null) => {
  // An empty text falls back to grey too, which ?? would let through.
  const id = crop?.color || "grey";
  // Going through toRgb brings every notation of the palette to hex. An unknown id gives black,
  // whose priced share is black as well and whose unprotected one is #999999.
  const hedged = isCropColor(id) ? toHex(toRgb(CropsColorPalette[id])) : "#000000";
  return { hedged, priced: darkenBy(hedged, 0.2), unprotected: lightenBy(hedged, 0.6) };
};

const cropStyle = (background: string): CropStyle => ({
  background,
  fill: background,
  stroke: background,
  color: isLight(background) ? DARK_TEXT : UIColors.white,
});

/**
 * One object stands under several ids, among them "none", so a change to it shows in all of them.
 */
const blackStyle = cropStyle(CropsColorPalette.black);

/** How a crop of each colour is drawn. */
export const CropColors = {
  styles: {
    "almost-white": cropStyle(CropsColorPalette["almost-white"]),
    black: blackStyle,
    blue: cropStyle(CropsColorPalette.blue),
    brown: cropStyle(CropsColorPalette.brown),
    "dark-blue": cropStyle(CropsColorPalette["dark-blue"]),
    "dark-brown": cropStyle(CropsColorPalette["dark-brown"]),
    "dark-green": cropStyle(CropsColorPalette["dark-green"]),
    "dark-purple": cropStyle(CropsColorPalette["dark-purple"]),
    "dark-red": cropStyle(CropsColorPalette["dark-red"]),
    "dark-tan": cropStyle(CropsColorPalette["dark-tan"]),
    "dark-yellow": cropStyle(CropsColorPalette["dark-yellow"]),
    green: cropStyle(CropsColorPalette.green),
    gray: blackStyle,
    grey: blackStyle,
    "light-blue": cropStyle(CropsColorPalette["light-blue"]),
    "light-brown": cropStyle(CropsColorPalette["light-brown"]),
    "light-green": cropStyle(CropsColorPalette["light-green"]),
    "light-purple": cropStyle(CropsColorPalette["light-purple"]),
    "light-red": cropStyle(CropsColorPalette["light-red"]),
    "light-tan": cropStyle(CropsColorPalette["light-tan"]),
    "light-yellow": cropStyle(CropsColorPalette["light-yellow"]),
    orange: cropStyle(CropsColorPalette.orange),
    purple: cropStyle(CropsColorPalette.purple),
    red: cropStyle(CropsColorPalette.red),
    "red-orange": cropStyle(CropsColorPalette["red-orange"]),
    "sky-blue": cropStyle(CropsColorPalette["sky-blue"]),
    tan: cropStyle(CropsColorPalette.tan),
    white: cropStyle(CropsColorPalette.white),
    yellow: cropStyle(CropsColorPalette.yellow),
    none: blackStyle,
  },
};

/**
 * The wider type lets any text be looked up, which is why callers check for an own key first.
 */
const stylesById: Record<string, CropStyle> = CropColors.styles;

/** The style of a crop colour; the plain one when it has none. */
export const getCropStylesFromColor = (id?: string | null): CropStyle =>
  (id && Object.hasOwn(stylesById, id) && stylesById[id]) || CropColors.styles.none;

/** The classes of a block in a crop's colour, by which older styles know it as well. */
export const getCropColorClass = (id?: string | null): string => {
  // The class keeps the id as given, even one without a style, while the colours fall back to the
  // plain ones.
  const { background, color } = getCropStylesFromColor(id);
  return `crop-color-${id ?? "none"} ${kitStyleSheet.css({ backgroundColor: background, color })}`;
};
