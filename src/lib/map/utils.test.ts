/*
 * Checks the map helpers as their callers see them, through `mapUtils`: measuring, winding,
 * rounding, crossings, framing and picture addresses. Small builders make the shapes, and most
 * expectations follow from a square of 0.01 degrees. The settings are replaced by one object that
 * the tests share and may change, so its token is put back after each test.
 */
import type { Feature, GeoJSON, Geometry, MultiPolygon, Point, Polygon, Position } from "geojson";
import { afterEach, describe, expect, it, vi } from "vitest";
import * as mapUtils from "./utils";

/**
 * `vi.mock` is lifted above the imports, so its factory can only use a value that is lifted as
 * well, which `vi.hoisted` does.
 */
const settings = vi.hoisted(() => ({ mapServiceToken: "token", mapServiceHost: "maps.test" }));
vi.mock("../settings", () => ({ settings }));
afterEach(() => {
  settings.mapServiceToken = "token";
});

const polygon = (...rings: Position[][]): Polygon => ({ type: "Polygon", coordinates: rings });
const multiPolygon = (...parts: Position[][][]): MultiPolygon => ({
  type: "MultiPolygon",
  coordinates: parts,
});
const feature = (geometry: Feature["geometry"]): Feature => ({
  type: "Feature",
  properties: { name: "North" },
  geometry,
});
/**
 * A closed ring, counterclockwise from the southwest corner: five positions, the last equal to the
 * first. Tests that need the other direction reverse a copy.
 */
const box = (west: number, south: number, size: number): Position[] => [
  [west, south],
  [west + size, south],
  [west + size, south + size],
  [west, south + size],
  [west, south],
];
const point: Point = { type: "Point", coordinates: [-93.6, 41.5] };
const square = polygon(box(-93.6, 41.5, 0.01));

describe("calculateAcreage", () => {
  const collection: GeoJSON = {
    type: "FeatureCollection",
    features: [feature(square), feature(square)],
  };
  // `toBe` compares exactly, so the acres must come back already rounded to a tenth. The hole has
  // half the side of the square and takes away a quarter: 229.3 × 0.75 is 171.975, told as 172.
  it.each<[string, GeoJSON | null, number]>([
    ["a square of 0.01 degrees", square, 229.3],
    ["the same wound the other way", polygon([...box(-93.6, 41.5, 0.01)].reverse()), 229.3],
    ["one with a hole", polygon(box(-93.6, 41.5, 0.01), box(-93.597, 41.503, 0.005)), 172],
    ["two parts", multiPolygon(square.coordinates, square.coordinates), 458.6],
    ["a collection, rounded at the end", collection, 458.6],
    ["a point", point, 0],
    ["nothing", null, 0],
  ])("measures %s", (_, shape, acres) => {
    expect(mapUtils.calculateAcreage(shape)).toBe(acres);
  });
});

describe("forceRHR and roundGeometry", () => {
  const counterclockwise = box(0, 0, 1);
  // `reverse` works in place, so it gets a copy; otherwise both names would hold the same
  // clockwise ring.
  const clockwise = [...counterclockwise].reverse();

  it("winds every ring clockwise and leaves its input alone", () => {
    // One ring of each direction: the first has to be turned, the second has to stay as it is.
    const input = feature(polygon(counterclockwise, clockwise));
    expect(mapUtils.forceRHR(input)).toEqual(feature(polygon(clockwise, clockwise)));
    expect(input).toEqual(feature(polygon(counterclockwise, clockwise)));
  });

  it("rounds polygons to 8 decimals, but no points", () => {
    // The ninth decimal goes: -93.123456789 becomes -93.12345679, and 41.000000001 becomes 41. The
    // same position in a point keeps all its decimals.
    const position = [-93.123456789, 41.000000001];
    expect(mapUtils.roundGeometry(feature(polygon([position])))).toEqual(
      feature(polygon([[-93.12345679, 41]])),
    );
    expect(mapUtils.roundGeometry(polygon([]))).toEqual(polygon([]));
    const place: Point = { type: "Point", coordinates: position };
    expect(mapUtils.roundGeometry(place)).toEqual(place);
  });
});

describe("doesNotIntersect", () => {
  // The edges from (0, 0) to (2, 2) and from (2, 0) to (0, 2) cross at (1, 1).
  const bowTie: Position[] = [
    [0, 0],
    [2, 2],
    [2, 0],
    [0, 2],
    [0, 0],
  ];
  // True means that no edges cross. Touching is allowed: a repeated corner makes an edge without
  // length, and the adjoining parts share the side at x = 1. Rings are also compared with each
  // other, as the hole from 3 to 5 leaves an outline that ends at 4. The line across its start
  // meets its first edge at about (1.33, 0).
  it.each<[string, Geometry, boolean]>([
    ["a square", polygon(box(0, 0, 1)), true],
    [
      "a triangle with a repeated corner",
      polygon([
        [0, 0],
        [1, 0],
        [1, 0],
        [0, 1],
        [0, 0],
      ]),
      true,
    ],
    ["a bow tie", polygon(bowTie), false],
    ["a hole inside", polygon(box(0, 0, 4), box(1, 1, 1)), true],
    ["a hole across the outline", polygon(box(0, 0, 4), box(3, 3, 2)), false],
    ["two adjoining parts", multiPolygon([box(0, 0, 1)], [box(1, 0, 1)]), true],
    ["a crossing part", multiPolygon([box(5, 5, 1)], [bowTie]), false],
    ["an open line", { type: "LineString", coordinates: box(0, 0, 1).slice(0, -1) }, true],
    [
      "a line across its start",
      {
        type: "LineString",
        coordinates: [
          [0, 0],
          [2, 0],
          [2, 2],
          [1, -1],
        ],
      },
      false,
    ],
    ["a point", point, true],
  ])("judges %s", (_, geometry, answer) => {
    expect(mapUtils.doesNotIntersect(feature(geometry))).toBe(answer);
  });

  it("finds one crossing among thousands of edges at once", () => {
    const circle = Array.from({ length: 5000 }, (_, at) => {
      const angle = (at * 2 * Math.PI) / 5000;
      return [Math.cos(angle), Math.sin(angle)];
    });
    // Closes the ring with the very same first position; one computed for the full turn could
    // differ by a rounding error.
    const ring = [...circle, circle[0]];
    expect(mapUtils.doesNotIntersect(feature(polygon(ring)))).toBe(true);
    // The order becomes 99, 102, 101, 100, 103, so the edge from 99 to 102 crosses the one from
    // 100 to 103.
    [ring[100], ring[102]] = [ring[102], ring[100]];
    expect(mapUtils.doesNotIntersect(feature(polygon(ring)))).toBe(false);
  });
});

describe("framing", () => {
  it("fits a geometry into a picture", () => {
    const { zoom, center, bounds } = mapUtils.fitBounds(square, 256, 256);
    // With tiles of 256 pixels, the square is about 117 pixels wide and 156 high at zoom 14. One
    // step closer it would be 311 high, too much for 256.
    expect(zoom).toBe(14);
    expect(center.lat).toBeCloseTo(41.505);
    expect(center.lng).toBeCloseTo(-93.595);
    expect(bounds.top_left.lat).toBeCloseTo(41.51);
    expect(bounds.bottom_right.lng).toBeCloseTo(-93.59);
  });

  it("frames a point at the closest zoom", () => {
    const place = { lat: 41.5, lng: -93.6 };
    // A point has no extent to fit, so the zoom stops at 17 and both corners fall on the center.
    expect(mapUtils.fitBounds(point, 150, 150)).toEqual({
      zoom: 17,
      center: place,
      bounds: { top_left: place, bottom_right: place },
    });
  });

  it("refuses sizes that are no numbers, the height first", () => {
    // Both sizes are wrong here, so the message shows which one is checked first.
    expect(() => mapUtils.fitBounds(point, "abc", "def")).toThrow("Invalid height: def");
    expect(() => mapUtils.fitBounds(point, "abc", 150)).toThrow("Invalid width: abc");
  });

  it("gives bounds in four decimals around everything that has a place", () => {
    const shapes = [feature(point), feature(polygon(box(-93.123456, 41.123456, 1)))];
    // The order is west, south, east, north. The point gives the west edge, -93.6, and the box
    // gives the other three, rounded from 41.123456, -92.123456 and 42.123456.
    expect(mapUtils.getMaxBounds(shapes).toBBoxString()).toBe("-93.6,41.1235,-92.1235,42.1235");
    // An empty list gives bounds that report themselves as invalid, not an error.
    expect(mapUtils.getMaxBounds([]).isValid()).toBe(false);
    expect(mapUtils.getBoundsFromGeometry([point, square]).getCenter()).toMatchObject({
      lat: 41.5,
    });
  });

  it("centres on the mean of the corners", () => {
    // The closing position must not count twice: the mean of all five would be 0.8, that of the
    // four corners is 1.
    expect(mapUtils.getCenter(feature(polygon(box(0, 0, 2)))).geometry.coordinates).toEqual([1, 1]);
  });
});

describe("picture addresses", () => {
  it("names the place, the size and the token", () => {
    const url = mapUtils.getThumbnail(point);
    // The address holds zoom 16 where `fitBounds` gives a point 17, one step less.
    expect(url).toBe(
      "//maps.test/styles/v1/mapbox/satellite-v9/static/-93.6,41.5,16/150x150?access_token=token",
    );
    // Reading the address adds that step again: at zoom 17 the world is 256 × 2^17 pixels wide,
    // and divided by 2π this gives the pixels per radian. Width and height stay texts.
    expect(mapUtils.parseMapboxUrlForMetadata(url)).toEqual({
      center: [-93.6, 41.5],
      scale: (256 / (2 * Math.PI)) * 2 ** 17,
      viewBox: { width: "150", height: "150" },
    });
  });

  it("takes zoom 14 when a shape can't be fitted", () => {
    // The fallback zoom 14 is also lowered by one in the address, hence 13.
    expect(mapUtils.getThumbnail(square, { width: 0, height: 0 })).toContain(",13/0x0?");
  });

  it("gives the tiles when no place is named, and nothing for a map of layers only", () => {
    // The braces stay in the address as placeholders for whoever loads the tiles.
    expect(mapUtils.getImageUrl({ type: "sat_label" })).toBe(
      "https://maps.test/styles/v1/mapbox/satellite-streets-v11/tiles/{z}/{x}/{y}?access_token=token",
    );
    expect(mapUtils.getImageUrl({ type: "layer_only", lat: 0, lng: 0, zoom: 0 })).toBe("");
  });

  it("draws plain ground without a map service", () => {
    settings.mapServiceToken = "";
    const url = mapUtils.getThumbnail(square);
    // The drawn picture ends in the same center, zoom and size as a service address, so the same
    // parser can read it. The zoom is 12 because the square, 156 pixels high at 14, needs 13 to
    // fit into 150, less the one step.
    expect(url).toMatch(/^data:image\/svg\+xml,.*-93\.595,41\.50\d*,12\/150x150$/);
    expect(mapUtils.parseMapboxUrlForMetadata(url).viewBox).toEqual({
      width: "150",
      height: "150",
    });
    expect(mapUtils.getImageUrl({ type: "sat_label" })).toBe("");
  });
});
