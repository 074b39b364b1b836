/*
 * Parses the geometry parameter of a request as JSON and hands it on only as one of three shapes.
 */
import type { Geometry } from "geojson";
import type { RestCall } from "../domain.ts";
import { invalid } from "../refusal.ts";
import { isShape } from "./fields/shapes.ts";

/** The place or the land that an address asks about. */
export const readGeometry = ({ query }: RestCall): Geometry => {
  let geometry: unknown;
  try {
    geometry = JSON.parse(query.get("geometry") ?? "");
  } catch {
    throw invalid({ geometry: "malformed" });
  }
  // Text that parses but is none of these shapes is refused as invalid, not malformed.
  if (isShape(geometry, ["Point", "Polygon", "MultiPolygon"])) return geometry;
  throw invalid({ geometry: "invalid" });
};
