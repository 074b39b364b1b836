/**
 * The widths at which layouts change, for scripts and styles alike. They are told in em, so that a
 * larger font in the browser's settings leads to the layout for less room.
 */
export const screenWidths = {
  phone: "(max-width: 30em)",
  largeText: "(max-width: 16em)",
  /** Up to 1000 px with the usual font: the menu stands at the foot of the page. */
  narrow: "(max-width: 62.5em)",
  wide: "not all and (max-width: 62.5em)",
} as const;
