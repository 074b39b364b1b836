/*
 * Checks the order in which a map's opening place is chosen: a placed address, then the fields,
 * then the town, then the default. Each case gives one input and the text expected for it.
 */
import { expect, it } from "vitest";
import { DEFAULT_COORDINATES, getLocation } from "./getLocation";

const latlng = "40,-90";
/**
 * Positions are longitude first, as in GeoJSON, while the expected texts are latitude first.
 */
const fieldsAt = (...positions: [number, number][]) =>
  positions.map((coordinates) => ({ centroid: { type: "Point", coordinates } as const }));
/**
 * The last two lie about 0.031 degrees apart, below the limit of about 0.042, and the first is far
 * from both. So the neighbour counts are 1, 2, 2, and the second field wins as the first with the
 * highest.
 */
const group = fieldsAt(
  [-86.42280880491407, 40.26140193476836],
  [-85.99902983680181, 40.89065517499369],
  [-85.97464252224222, 40.871015864705306],
);

it.each([
  ["the address", { enterprise: { address: "1 Main St", latlng }, fields: group }, latlng],
  [
    "the fields, when the address isn't placed",
    { enterprise: { address: "1 Main St" }, fields: group },
    "40.89065517499369,-85.99902983680181",
  ],
  [
    "the densest group of fields",
    { enterprise: { city: "Ames", latlng }, fields: group },
    "40.89065517499369,-85.99902983680181",
  ],
  ["the first of scattered fields", { fields: fieldsAt([-86.5, 40.25], [-87, 41]) }, "40.25,-86.5"],
  [
    "the town, when no field has a place",
    { enterprise: { city: "Ames", latlng }, fields: [{ centroid: null }] },
    latlng,
  ],
  [
    "the town, when the fields lie at 0,0",
    { enterprise: { postalCode: "50010", latlng }, fields: fieldsAt([0.7, 0.4]) },
    latlng,
  ],
  ["the Midwest", { enterprise: { latlng } }, DEFAULT_COORDINATES],
  [
    "the Midwest, when the town isn't placed",
    { enterprise: { city: "Ames" } },
    DEFAULT_COORDINATES,
  ],
])("opens the map at %s", (_, input, place) => {
  expect(getLocation(input)).toBe(place);
});
