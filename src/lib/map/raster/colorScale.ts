import { type Rgb, toRgb } from "@/lib/colors";
import { fromHcl, mixHcl, toHcl } from "./hcl";

export type ColorScale = (value: number) => Rgb;

const clamp = (value: number, least: number, most: number) =>
  Math.max(least, Math.min(most, value));

/** Blends between the colours of the nearest stops; values beyond the ends take the end's colour. */
export const createRamp = (stops: number[], colors: string[]): ColorScale => {
  const ends = colors.map((color) => toHcl(toRgb(color)));
  return (value) => {
    const passed = stops.filter((stop) => stop < value).length;
    const next = clamp(passed, 1, stops.length - 1);
    const [from, to] = [stops[next - 1], stops[next]];
    const share = to > from ? clamp((value - from) / (to - from), 0, 1) : 0;
    return fromHcl(mixHcl(ends[next - 1], ends[next], share));
  };
};

/** One colour for each of as many equal bands. */
export const createBands = (stops: number[], colors: string[]): ColorScale => {
  const bands = colors.map(toRgb);
  const [first, last] = [stops[0], stops[stops.length - 1]];
  return (value) => {
    const band = Math.floor(((value - first) / (last - first)) * bands.length);
    return bands[clamp(band, 0, bands.length - 1)];
  };
};
