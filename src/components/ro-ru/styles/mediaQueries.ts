/** The widths at which layouts change: a phone has up to 480 px, a narrow screen up to 1000 px. */
export const phone = "@media (max-width: 30em)";
export const narrow = "@media (max-width: 62.5em)";
export const wide = "@media (min-width: 62.5625em)";
