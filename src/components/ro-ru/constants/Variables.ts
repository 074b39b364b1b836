import { baseRem } from "./toRem";

export const Variables = {
  baseRem,
  /** Read by the responsive grid: lengths in rem, breakpoints in em. */
  gridTheme: {
    gridSize: 12,
    gutterWidth: 1.25,
    outerMargin: 1,
    mediaQuery: "only screen",
    container: { sm: 39, md: 59, lg: 72.5 },
    breakpoints: { xs: 0, sm: 40, md: 60, lg: 75 },
  },
} as const;
