/*
 * Finds the texture words in a soil's name, shortens them to a key and looks up the key's colour.
 * Shading is a separate step that takes a colour and a slope text. A key without a colour of its
 * own, such as the empty one of a name without texture words, gets grey.
 */
import { uniqBy } from "lodash-es";
import { toHex, toRgb } from "@/lib/colors";

const colorsByKey: Record<string, string> = {
  C: "#f85757",
  SiC: "#a591c0",
  SiCL: "#91a8c0",
  CL: "#da9660",
  SC: "#f87d57",
  SiL: "#91c096",
  L: "#afda5c",
  SCL: "#91a8c0",
  SL: "#f8d013",
  Si: "#48c8ed",
  LS: "#ffe270",
  S: "#f8f013",
};
const UNKNOWN_TEXTURE_COLOR = "#999";

const letters: Record<string, string> = { clay: "C", silt: "Si", sand: "S", loam: "L" };

const withoutEnding = (word: string) => word.replace(/y$/, "");

/** The words for a soil's texture: of "Clarion silty clay loam, 2 to 5 percent slopes" the middle ones. */
export const getTextureWords = (name: string): string[] => {
  const [soil] = name.split(",");
  // Compared without the final y, "sandy" and "sand" count as one word, and the first is kept.
  return uniqBy(soil.match(/(?:silt|loam|sand)y?|clay/gi) ?? [], withoutEnding);
};

/** As soil scientists shorten it: SiCL for silty clay loam. */
export const getTextureKey = (name: string): string =>
  getTextureWords(name)
    .map((word) => letters[word.toLowerCase().slice(0, 4)])
    .join("");

export const getTextureColor = (key: string): string => colorsByKey[key] ?? UNKNOWN_TEXTURE_COLOR;

const STEP = 0.7;

const darken = (color: string, amount: number): string => {
  const [red, green, blue] = toRgb(color);
  const factor = STEP ** amount;
  return toHex([red * factor, green * factor, blue * factor]);
};

const brighten = (color: string, amount: number): string => {
  // Faint channels start from 30, as dividing a tiny number hardly lightens it; 0 stays 0.
  const lift = (channel: number) => (channel > 0 && channel < 30 ? 30 : channel) / STEP ** amount;
  const [red, green, blue] = toRgb(color);
  return toHex([lift(red), lift(green), lift(blue)]);
};

/** Steeper soil is drawn darker. */
export const shadeBySlope = (color: string, slope?: string | null): string => {
  const [, from, to] = /(\d+)\s*to\s*(\d+)/i.exec(slope ?? "") ?? [0, 0, 0];
  const average = (Number(from) + Number(to)) / 2;
  // "2 to 5" averages 3.5, goes down to the even 2 and gives -3/16, so it brightens; averages from
  // 6 up darken. Without a range the average is 0.
  const shade = (average - (average % 2) - 5) / 16;
  return shade > 0 ? darken(color, shade) : brighten(color, -shade);
};
