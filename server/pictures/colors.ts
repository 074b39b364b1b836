/**
 * Blends two colors channel by channel into whole numbers; a share outside 0 to 1 counts as the
 * nearer end.
 */
export type Color = readonly [red: number, green: number, blue: number];

/** The first color at 0, the second at 1. */
export const mix = (from: Color, to: Color, share: number): Color => {
  const part = Math.min(1, Math.max(0, share));
  return [
    Math.round(from[0] + (to[0] - from[0]) * part),
    Math.round(from[1] + (to[1] - from[1]) * part),
    Math.round(from[2] + (to[2] - from[2]) * part),
  ];
};
