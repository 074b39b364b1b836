import type { Geometry, Position } from "geojson";
import { type PictureProjection, projectOnPicture } from "./pictureProjection";

/** The quiet ground that stands in for satellite pictures where no map service is set up. */
export const PlainGround = { color: "#7f8b78", line: "#8b9684" } as const;

const getRings = (geometry?: Geometry): Position[][] => {
  if (geometry?.type === "Polygon") return geometry.coordinates;
  return geometry?.type === "MultiPolygon" ? geometry.coordinates.flat() : [];
};

const drawRing = (projection: PictureProjection, ring: Position[]): string => {
  const points = ring.map((position) =>
    projectOnPicture(projection, position)
      .map((pixel) => pixel.toFixed(1))
      .join(" "),
  );
  return `M${points.join("L")}Z`;
};

/** A picture of the ground with a shape's outline, as a data address. */
export const drawPlainPicture = (projection: PictureProjection, geometry?: Geometry): string => {
  const { width, height } = projection.viewBox;
  const outline = getRings(geometry)
    .map((ring) => drawRing(projection, ring))
    .join("");
  const svg = [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">`,
    `<rect width="100%" height="100%" fill="${PlainGround.color}"/>`,
    `<path d="${outline}" fill="#fff" fill-opacity=".2" stroke="#fff" stroke-width="1.5"/>`,
    "</svg>",
  ];
  return `data:image/svg+xml,${encodeURIComponent(svg.join(""))}`;
};
