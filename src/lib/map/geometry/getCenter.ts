import centroid from "@turf/centroid";
import type { Feature, Point } from "geojson";

/** The mean of a shape's corners. */
export const getCenter = (feature: Feature): Feature<Point> => centroid(feature);
