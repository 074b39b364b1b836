/*
 * Puts the layer on a real map without a pointer, then reads shapes and badges back from the page
 * after drawing, after an update and after removal.
 */
import type { Polygon } from "geojson";
import { expect, it } from "vitest";
import { Map as MapView } from "@/lib/map";
import { FieldMapLayers } from "./FieldMapLayers";

/**
 * A triangle 0.01 degrees wide, its ring closed by the first point. From -93.02 it reaches to
 * -93.01, so it doesn't touch the one that begins at -93.
 */
const createLand = (west: number): Polygon => ({
  type: "Polygon",
  coordinates: [
    [
      [west, 42],
      [west, 42.01],
      [west + 0.01, 42.01],
      [west, 42],
    ],
  ],
});

const north = { id: 1, name: "north", geometry: createLand(-93) };
const south = { id: 2, name: "South", geometry: createLand(-93.02) };
/**
 * Without geometry it gets neither a shape nor a badge.
 */
const undrawn = { id: 3, name: "Pasture", geometry: null };
const corn = { id: 1, geometry: north.geometry, commodity: { color: "red" }, field: { id: 1 } };

it("draws the fields with their crops and initials, again when they change, and takes all off", () => {
  const map = new MapView(document.createElement("div"), {
    center: [42, -93],
    zoom: 14,
    ignoreLocation: true,
  });
  const find = (selector: string) => [...map.getContainer().querySelectorAll(selector)];
  const readBadges = () => find(".map-badge").map(({ textContent }) => textContent);

  const layer = new FieldMapLayers({ crops: [corn], fields: [north, undrawn] }).addTo(map);
  expect(readBadges()).toEqual(["N"]);
  expect(find("path")).toHaveLength(2);
  // What lies below can be clicked.
  expect(find(".map-shape, .leaflet-interactive")).toEqual([]);

  // North is the same object but has lost its crop, which is enough to draw it again. Pasture
  // leaves the list and South is new.
  layer.updateCrops({ crops: [], fields: [north, south] });
  expect(readBadges()).toEqual(["N", "S"]);
  expect(find("path")).toHaveLength(2);

  layer.remove();
  expect(find("path, .map-badge")).toEqual([]);
});
