/**
 * Turns pixels into rem, 16 to one: 14 gives "0.875rem".
 */
export const baseRem = 16;

export const toRem = (px: number): string => `${px / baseRem}rem`;
