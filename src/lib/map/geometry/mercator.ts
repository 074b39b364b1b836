export const toRadians = (degrees: number): number => (degrees * Math.PI) / 180;

/** The height of a latitude on a spherical Mercator map of scale 1. */
export const toMercator = (latitude: number): number =>
  Math.log(Math.tan(Math.PI / 4 + toRadians(latitude) / 2));
