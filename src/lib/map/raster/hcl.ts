/*
 * Converts colours between RGB and hue, chroma and lightness, so that ramps can blend them evenly
 * to the eye. `toHcl` goes from bytes through linear light and L*a*b*, `mixHcl` blends there, and
 * `fromHcl` takes the same steps back.
 */
import type { Rgb } from "@/lib/colors";

/** Hue in degrees (nothing for greys), chroma and lightness, of CIE L*a*b* under D65 light. */
export type Hcl = readonly [hue: number, chroma: number, lightness: number];

const WHITE = [0.95047, 1, 1.08883];

const toLinear = (channel: number) => {
  const part = channel / 255;
  return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
};

const fromLinear = (part: number) => {
  const channel = part <= 0.0031308 ? 12.92 * part : 1.055 * part ** (1 / 2.4) - 0.055;
  // A blend may fall outside what RGB can show, so channels are cut to 0 to 255.
  return Math.max(0, Math.min(255, Math.round(255 * channel)));
};

/**
 * Near black a straight line replaces the cube root; `fromLab` undoes both parts, and its limit is
 * the cube root of this one.
 */
const toLab = (part: number) => (part > 0.008856 ? Math.cbrt(part) : 7.787037 * part + 4 / 29);
const fromLab = (part: number) => (part > 0.206893 ? part ** 3 : (part - 4 / 29) / 7.787037);

export const toHcl = (rgb: Rgb): Hcl => {
  const [red, green, blue] = rgb.map(toLinear);
  const x = toLab((0.4124564 * red + 0.3575761 * green + 0.1804375 * blue) / WHITE[0]);
  const y = toLab((0.2126729 * red + 0.7151522 * green + 0.072175 * blue) / WHITE[1]);
  const z = toLab((0.0193339 * red + 0.119192 * green + 0.9503041 * blue) / WHITE[2]);
  const [a, b] = [500 * (x - y), 200 * (y - z)];
  const chroma = Math.hypot(a, b);
  // The angle of a nearly grey colour is mere rounding noise, so it gets no hue.
  const hue = chroma < 0.01 ? Number.NaN : (Math.atan2(b, a) * 180) / Math.PI;
  return [hue, chroma, 116 * y - 16];
};

export const fromHcl = ([hue, chroma, lightness]: Hcl): Rgb => {
  const angle = ((Number.isNaN(hue) ? 0 : hue) * Math.PI) / 180;
  const level = (lightness + 16) / 116;
  const x = WHITE[0] * fromLab(level + (chroma * Math.cos(angle)) / 500);
  const y = WHITE[1] * fromLab(level);
  const z = WHITE[2] * fromLab(level - (chroma * Math.sin(angle)) / 200);
  return [
    fromLinear(3.2404542 * x - 1.5371385 * y - 0.4985314 * z),
    fromLinear(-0.969266 * x + 1.8760108 * y + 0.041556 * z),
    fromLinear(0.0556434 * x - 0.2040259 * y + 1.0572252 * z),
  ];
};

/** The colour a share of the way between two; the hue takes the shorter way round. */
export const mixHcl = (from: Hcl, to: Hcl, share: number): Hcl => {
  // A grey borrows the other colour's hue, so the blend doesn't pass through foreign ones.
  const fromHue = Number.isNaN(from[0]) ? to[0] : from[0];
  const turn = (Number.isNaN(to[0]) ? fromHue : to[0]) - fromHue;
  // From -170 to 170 the turn is 340, which becomes -20, so halfway lies at -180.
  const shorter = turn - 360 * Math.round(turn / 360);
  const mix = (start: number, end: number) => start + (end - start) * share;
  return [fromHue + shorter * share, mix(from[1], to[1]), mix(from[2], to[2])];
};
