import { toRem } from "./toRem";

/** Minimum widths. */
export const Breakpoints = {
  screenXS_min: toRem(1),
  screenSM_min: toRem(480),
  screenMD_min: toRem(800),
  screenLG_min: toRem(1200),
} as const;
