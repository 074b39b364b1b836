import { toRem } from "./toRem";

/** The widths from which on a layout of this size holds. */
export const Breakpoints = {
  screenXS_min: toRem(1),
  screenSM_min: toRem(480),
  screenMD_min: toRem(800),
  screenLG_min: toRem(1200),
} as const;
