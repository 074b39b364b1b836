/*
 * Checks that an outline of thousands of corners keeps its land when thinned, and that one within
 * the limit comes back untouched.
 */
import { square } from "@test/square";
import type { Position } from "geojson";
import { expect, it } from "vitest";
import { calculateAcreage } from "./acreage";
import { dropFineCorners } from "./dropFineCorners";
import { type Area, getDifference } from "./overlay";

/** A round field as a machine records it on its way around: each place is some inches off. */
const record = (count: number): Area => {
  const ring = Array.from({ length: count }, (_, index): Position => {
    const angle = (2 * Math.PI * index) / count;
    // The wobble reaches 0.000002 degrees, some 0.22 m of latitude, which is above the finest
    // tolerance of 0.05 m. A sine keeps it the same on each run.
    const radius = 0.008 + 0.000002 * Math.sin(index * 7.3);
    return [-93 + radius * Math.cos(angle), 42 + radius * Math.sin(angle)];
  });
  return { type: "Polygon", coordinates: [[...ring, ring[0]]] };
};

it.each([6000, 50_000])("leaves a field of %i corners its land and its shape", (count) => {
  const field = record(count);
  const eased = dropFineCorners(field);
  expect(eased.coordinates.flat().length).toBeLessThan(1000);
  const acres = calculateAcreage(field);
  expect(Math.abs(calculateAcreage(eased) - acres) / acres).toBeLessThan(0.001);
  // Equal acreage could hide land lost on one side and gained on another, so both differences are
  // measured.
  for (const strip of [getDifference(field, eased), getDifference(eased, field)]) {
    expect(calculateAcreage(strip) / acres).toBeLessThan(0.002);
  }
});

it("touches no ordinary outline, nor small parts beside a fine one", () => {
  // Closing the ring makes 901 positions, still within the limit of 1000, so the very same object
  // is returned.
  const ordinary = record(900);
  expect(dropFineCorners(ordinary)).toBe(ordinary);
  const crumb = square(-92, 42, 0.000001).coordinates;
  const { coordinates } = dropFineCorners({
    type: "MultiPolygon",
    coordinates: [record(6000).coordinates as Position[][], crumb],
  });
  expect(coordinates[1]).toEqual(crumb);
});
