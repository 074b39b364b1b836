/*
 * Checks which overlaps are worth telling, with strips of land along one band of latitude whose
 * widths stand for acres. A case sets one field against the same 200-acre boundary and expects
 * either the message with that field marked, or neither.
 */
import type { Geometry, Polygon } from "geojson";
import { expect, it } from "vitest";
import { findOverlaps } from "./findOverlaps";

/** Of land as high as these shapes. */
const ACRES_PER_DEGREE = 22_930;

/**
 * Turns acres into degrees of longitude: 200 acres are 200 / 22,930, or about 0.0087 degrees. The
 * ring ends on its first point, as GeoJSON demands.
 */
const createStrip = (startAcre: number, acres: number): Polygon => {
  const west = -93.6 + startAcre / ACRES_PER_DEGREE;
  const east = west + acres / ACRES_PER_DEGREE;
  const ring = [
    [west, 41.5],
    [east, 41.5],
    [east, 41.51],
    [west, 41.51],
    [west, 41.5],
  ];
  return { type: "Polygon", coordinates: [ring] };
};

/**
 * Covers acres 0 to 200, so a strip from 199.9 shares 0.1 acres with it.
 */
const shape = createStrip(0, 200);
const small = createStrip(199.9, 50);
const place: Geometry = { type: "Point", coordinates: small.coordinates[0][0] };

// Sharing 0.04 acres is too little even at a fifth of the field. Sharing 0.1 acres counts for 50
// acres (0.2%) but not for 200 (0.05%).
it.each<[string, Geometry | null | undefined, number | undefined, boolean]>([
  ["less than 0.05 acres, even of a tiny field", createStrip(199.96, 0.2), undefined, false],
  ["0.1 acres of a field of 50", small, undefined, true],
  ["0.1 acres of a field of 200", createStrip(199.9, 200), undefined, false],
  ["its own boundary", shape, 7, false],
  ["a mere place", place, undefined, false],
  ["a field that isn't drawn", null, undefined, false],
])("a boundary on %s", (_, geometry, ownId, isTold) => {
  const { message, temporaryFeatures } = findOverlaps(
    shape,
    [{ id: 7, name: "North", geometry }],
    ownId,
  );
  expect(message).toBe(isTold ? "This shape overlaps with an existing boundary" : undefined);
  const marked = { type: "Feature", geometry, properties: { id: 7, name: "North" } };
  expect(temporaryFeatures).toEqual(isTold ? [marked] : undefined);
});
