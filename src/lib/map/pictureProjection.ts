import type { Position } from "geojson";
import { toMercator, toRadians } from "./geometry/mercator";

/** How a static picture shows the earth. */
export interface PictureProjection {
  center: [longitude: number, latitude: number];
  /** Pixels per radian. */
  scale: number;
  /** As written in the address; 0 when it names no size. */
  viewBox: { width: string | number; height: string | number };
}

/** Reads the projection of a static picture from its address. */
export const parseMapboxUrlForMetadata = (url: string): PictureProjection => {
  const [place = "", size = ""] = url.split("/").slice(-2);
  const [longitude, latitude, zoom] = place.split(",").map(Number);
  const [, width, height] = /(\d+)x(\d+)/.exec(size) ?? [0, 0, 0];
  return {
    center: [longitude, latitude],
    // The service's zoom counts 512 px tiles.
    scale: (256 / (2 * Math.PI)) * 2 ** (zoom + 1),
    viewBox: { width, height },
  };
};

/** Where a position falls on the picture, in pixels from its top left corner. */
export const projectOnPicture = (
  { center, scale, viewBox }: PictureProjection,
  [longitude, latitude]: Position,
): [x: number, y: number] => [
  Number(viewBox.width) / 2 + scale * toRadians(longitude - center[0]),
  Number(viewBox.height) / 2 + scale * (toMercator(center[1]) - toMercator(latitude)),
];
