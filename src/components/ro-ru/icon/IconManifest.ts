import icons from "./icons.json";

export type IconName = keyof typeof icons;

/** The names of all glyphs, in the order in which the gallery shows them. */
export const IconManifest = Object.keys(icons) as IconName[];
