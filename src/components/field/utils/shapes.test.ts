/*
 * Checks the map helpers that this folder offers, on rectangles small enough to work out by hand.
 * Shapes are mostly compared by acreage or by id and colour, not by coordinates, since clipping
 * and Leaflet may round or reorder points. The helpers run against the real map library, so the
 * expected values also pin down how its parts behave together.
 */
import type { Geometry, Polygon } from "geojson";
import { Polygon as Drawing } from "leaflet";
import { describe, expect, it } from "vitest";
import { GeoJsonLayer, Map as MapView, mapUtils } from "@/lib/map";
import {
  getCropGeoJSON,
  getCropLayer,
  getFeature,
  getIconPath,
  getLargestIntersection,
  getLayerCollection,
  getSnappedLayerData,
  hasOverlap,
} from ".";

/** A rectangle at 41.5 north, measured in hundredths of a degree. */
const box = (west: number, south: number, width: number, height: number): Polygon => {
  // A west of 5 and a width of 1 give -92.95 to -92.94.
  const [w, e] = [west, west + width].map((x) => -93 + x / 100);
  const [s, n] = [south, south + height].map((y) => 41.5 + y / 100);
  return {
    type: "Polygon",
    coordinates: [
      [
        [w, s],
        [w, n],
        [e, n],
        [e, s],
        [w, s],
      ],
    ],
  };
};
/**
 * The crop and its commodity share an id, which keeps the expected values short.
 */
const crop = (id: number, geometry: Geometry | null, color = "red") => ({
  id,
  geometry,
  commodity: { id, color },
  field: { id: 100 },
});

describe("hasOverlap", () => {
  /** About 40 and 100 acres. */
  const [small, large] = [box(0, 0, 0.4177, 0.4177), box(0, 0, 0.6605, 0.6605)];
  // The overlap is measured against the smaller shape: 5 of 40 acres is 0.125, above 0.1, though 5
  // of 100 would be only 0.05. It must exceed the threshold, as 4 of 40 is exactly 0.1 and doesn't
  // count.
  it.each([
    [5, 0.001, true],
    [5, 0.1, true],
    [5, 0.3, false],
    [4, 0.1, false],
    [0, 0.001, false],
  ])("of %d acres at %d is %s", (acres, threshold, answer) => {
    // The answers above hold only for these two areas, so they are checked first.
    expect([small, large].map(mapUtils.calculateAcreage)).toEqual([40, 100]);
    expect(hasOverlap(acres, small, large, threshold)).toBe(answer);
  });
});

describe("getLargestIntersection", () => {
  const first = crop(1, box(0, 0, 1, 1));
  const second = crop(2, box(5, 0, 1, 1));
  // Runs from 0.9 to 5.2, so it shares 0.1 with the first crop and 0.2 with the second.
  const third = crop(3, box(0.9, 0, 4.3, 1));
  const undrawn = crop(4, null);

  it("finds the pair that shares the most, whatever isn't drawn", () => {
    const largest = getLargestIntersection([undrawn, first, second, third]);
    // The pair keeps the order of the input, which decides whose colour comes first in the
    // stripes.
    expect(largest?.crops).toEqual([second, third]);
    expect(largest?.acreage).toBe(mapUtils.calculateAcreage(box(5, 0, 0.2, 1)));
  });

  // Crops side by side share an edge but no area. The sliver is 0.03 of a crop's width, so it
  // falls below a threshold of 0.05 and passes one of 0.001.
  it.each([
    ["crops apart", [first, second], 0.05, null],
    ["crops side by side", [first, crop(2, box(1, 0, 1, 1))], 0.05, null],
    ["a sliver", [first, crop(2, box(0.97, 0, 1, 1))], 0.05, null],
    ["a sliver, asked for", [first, crop(2, box(0.97, 0, 1, 1))], 0.001, 6.9],
  ])("judges %s", (_, crops, threshold, acreage) => {
    expect(getLargestIntersection(crops, threshold)?.acreage ?? null).toBe(acreage);
  });
});

describe("getSnappedLayerData", () => {
  const field = box(0, 0, 1, 1);
  // GeoJSON puts the longitude first, Leaflet the latitude.
  const draw = (geometry: Polygon) =>
    new Drawing(geometry.coordinates[0].map(([lng, lat]) => [lat, lng]));
  const snap = (geometry: Polygon, parent: Geometry | null = field) =>
    getSnappedLayerData(7, draw(geometry), "Stay inside", parent);

  // The hair is 0.00001 hundredths of a degree past the east side, less than a centimetre. A point
  // has no area to clip to, so it restricts nothing.
  it.each([
    ["inside the field", box(0.1, 0.1, 0.5, 0.5), field],
    ["a hair outside", box(0.5, 0.1, 0.50001, 0.5), field],
    ["in a field that is only a point", box(0, 0, 1, 1), { type: "Point", coordinates: [0, 0] }],
  ] as [string, Polygon, Geometry][])("leaves a shape %s whole", (_, shape, parent) => {
    const { geometry, layer, message, temporaryFeatures } = snap(shape, parent);
    expect(mapUtils.calculateAcreage(geometry)).toBe(mapUtils.calculateAcreage(shape));
    // A clipped shape would come back as a GeoJsonLayer instead.
    expect(layer).toBeInstanceOf(Drawing);
    expect([message, temporaryFeatures]).toEqual([undefined, undefined]);
  });

  it("clips a shape to its field and shows what was cut off", () => {
    // The shape runs from 0.5 to 1.5 and the field ends at 1, so the western half remains, as
    // large as any box of 0.5 by 1 at this latitude.
    const { geometry, layer, message, temporaryFeatures } = snap(box(0.5, 0, 1, 1));
    expect(mapUtils.calculateAcreage(geometry)).toBe(mapUtils.calculateAcreage(box(0, 0, 0.5, 1)));
    expect(layer).toBeInstanceOf(GeoJsonLayer);
    expect(message).toBe("Stay inside");
    // The piece outside carries nothing but the temporary id, so it can be told from the field's
    // own shapes.
    expect(temporaryFeatures?.map(({ properties }) => properties)).toEqual([
      { id: "_tempLayerId" },
    ]);
  });

  it("keeps nothing of a shape elsewhere", () => {
    expect(snap(box(5, 5, 1, 1))).toMatchObject({ geometry: null, layer: null });
  });
});

describe("features", () => {
  const properties = { centroid: { type: "Point", coordinates: [0, 0] }, radius: 5 };
  const circle = { type: "Feature", geometry: box(0, 0, 1, 1), properties } as const;

  // The circle's centroid and radius must survive, as the id is added to the stored properties and
  // doesn't replace them. With no shape at all, the result is still a feature, with a null
  // geometry.
  it("keeps a stored circle and adds the id", () => {
    expect(getFeature({ geometricCircumference: circle, id: 4 })).toEqual({
      ...circle,
      properties: { ...properties, id: 4 },
    });
    expect(getFeature({ id: 4 })).toEqual({
      type: "Feature",
      geometry: null,
      properties: { id: 4 },
    });
  });

  // A given colour wins over the commodity's, and a field with neither is gray. The field's id
  // sits under a property of its own, while a crop's id stands at the top.
  it("takes the given colour, the commodity's, or gray", () => {
    const field = { id: 100, geometry: null, geometricCircumference: circle };
    const getProperties = (options: Parameters<typeof getCropGeoJSON>[0]) =>
      getCropGeoJSON(options).properties;
    expect(getProperties({ crop: crop(1, null) })).toMatchObject({ id: 1, color: "red" });
    expect(getProperties({ crop: crop(1, null), color: "white" })).toMatchObject({
      color: "white",
    });
    expect(getProperties({ field })).toEqual({ ...properties, color: "gray", field: { id: 100 } });
  });

  // Only the point leads to a picture of its place. A line and a missing geometry both fall back
  // to the same image.
  it("pictures any field with a place", () => {
    const line: Geometry = { type: "LineString", coordinates: [] };
    expect(getIconPath({ geometry: line })).toBe("/images/fields/unknown.png");
    expect(getIconPath({ geometry: null })).toBe("/images/fields/unknown.png");
    expect(getIconPath({ geometry: { type: "Point", coordinates: [1, 2] } })).toContain(
      "/1,2,16/150x150",
    );
  });
});

describe("getCropLayer", () => {
  const field = { id: 100, geometry: box(0, 0, 3, 1) };
  // The first two share the land from 0.5 to 1. The third stands apart, and the fourth isn't
  // drawn.
  const crops = [
    crop(1, box(0, 0, 1, 1), "red"),
    crop(2, box(0.5, 0, 1, 1), "blue"),
    crop(3, box(2, 0, 1, 1), "green"),
    crop(4, null),
  ];
  // The field's feature has no id at the top of its properties, so it is listed by name. Without a
  // layer the list is empty.
  const getShapes = (options: Parameters<typeof getCropLayer>[0]) =>
    [...(getCropLayer({ field, ...options }).layer?.features.values() ?? [])].map(
      ({ properties }) => [properties?.id ?? "field", properties?.color],
    );

  // The order is that of drawing. Crops outside the shared pair come first, then what each of the
  // pair has for itself, then the stripes. These have no colour of their own, as a pattern in
  // their style fills them.
  it("draws the crops, and the shared land in stripes", () => {
    expect(getShapes({ fieldCrops: crops })).toEqual([
      ["field", "gray"],
      [3, "green"],
      [4, "red"],
      [1, "red"],
      [2, "blue"],
      ["intersectionLayer", undefined],
    ]);
    expect(getCropLayer({ field, fieldCrops: crops }).pattern).toBeDefined();
  });

  // The inner crop lies wholly inside the first, so nothing is left of it once the shared land is
  // taken away, and it shows only in the stripes.
  it("leaves out a crop that has no land of its own", () => {
    const inner = crop(2, box(0.2, 0.2, 0.5, 0.5));
    expect(getShapes({ fieldCrops: [crops[0], inner] }).map(([id]) => id)).toEqual([
      "field",
      1,
      "intersectionLayer",
    ]);
  });

  // A highlighted crop or a given colour ends the drawing before the other crops are added, so
  // neither they nor any stripes appear.
  it.each([
    [
      "one crop on a white field",
      { color: "white", highlightCrop: crops[1] },
      [
        ["field", "white"],
        [2, "blue"],
      ],
    ],
    ["the field in a commodity's colour", { color: "tan", fieldCrops: crops }, [["field", "tan"]]],
    ["nothing without a field", { field: null, fieldCrops: crops }, []],
  ])("draws %s", (_, options, shapes) => {
    expect(getShapes(options)).toEqual(shapes);
  });
});

// The second call gets the first one's result, and must reuse that very layer, drop shape 1 and
// put the layer back on the map. A crop without a geometry still gets its entry, under its id as a
// string.
it("replaces the shapes of a locked collection", () => {
  const map = new MapView(document.createElement("div"), { ignoreLocation: true });
  const first = getLayerCollection(null, [getCropGeoJSON({ crop: crop(1, box(0, 0, 1, 1)) })], map);
  const second = getLayerCollection(first, [getCropGeoJSON({ crop: crop(2, null) })], map);
  expect(second).toBe(first);
  expect([...second.features.keys()]).toEqual(["2"]);
  expect(map.hasLayer(second)).toBe(true);
});
