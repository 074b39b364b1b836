/** Distances between and inside blocks. */
export const Spacing = {
  xxxxsmall: "0.063rem",
  xxxsmall: "0.125rem",
  xxsmall: "0.25rem",
  xsmall: "0.5rem",
  small: "0.75rem",
  minor: "0.875rem",
  regular: "1rem",
  medium: "1.25rem",
  large: "1.5rem",
  xlarge: "1.75rem",
  xxlarge: "2rem",
  xxxlarge: "3rem",
} as const;

/**
 * Taken from the keys, so that a step added to or removed from Spacing changes the allowed names
 * too.
 */
export type SpacingName = keyof typeof Spacing;
