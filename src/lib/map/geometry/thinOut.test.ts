/*
 * Thins a circle of 30,000 corners next to a tiny square, then a shape that needs no thinning.
 */
import { square } from "@test/square";
import { expect, it } from "vitest";
import { calculateAcreage } from "./acreage";
import type { Area } from "./overlay";
import { thinOut } from "./thinOut";

it("leaves fewer corners and the same land, without what is too small to see", () => {
  const ring = Array.from({ length: 30_000 }, (_, index) => {
    const angle = (2 * Math.PI * index) / 30_000;
    return [-93 + 0.008 * Math.cos(angle), 42 + 0.008 * Math.sin(angle)];
  });
  const round = [[...ring, ring[0]]];
  const field: Area = {
    type: "MultiPolygon",
    coordinates: [round, square(-92, 42, 0.00001).coordinates],
  };
  const thin = thinOut(field);
  // Just over 30,000 positions make a step of 31, which keeps 968 corners and the closing one. The
  // square keeps too few for a ring and goes.
  expect(thin.coordinates).toEqual([[expect.objectContaining({ length: 969 })]]);
  expect(Math.abs(calculateAcreage(thin) - calculateAcreage(field))).toBeLessThan(0.1);

  const plain = square(-93, 42);
  expect(thinOut(plain)).toBe(plain);
});
