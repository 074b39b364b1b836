/*
 * Tries the layer in two ways: as a store, by looking at the keys and properties it holds, and on
 * a real map in a detached element, by looking at the paths Leaflet has drawn. Adding or removing
 * a shape goes through a redraw in both cases, so the drawing tests also show that shapes and
 * handlers survive being taken off and put back.
 */
import type { Point, Polygon } from "geojson";
import { Path, type PathOptions } from "leaflet";
import { describe, expect, it, vi } from "vitest";
import { MapView } from "../MapView";
import { GeoJsonLayer, type Shape, type ShapeProperties, type ShapeSettings } from "./GeoJsonLayer";
import { StripePattern } from "./StripePattern";

const square: Polygon = {
  type: "Polygon",
  coordinates: [
    [
      [0, 0],
      [0, 2],
      [2, 2],
      [2, 0],
      [0, 0],
    ],
  ],
};
/**
 * Passing null gives a shape that isn't drawn yet; the square stands in only when the geometry is
 * left out.
 */
const shape = (properties: ShapeProperties, geometry: Shape["geometry"] = square): Shape => ({
  type: "Feature",
  properties,
  geometry,
});
/**
 * Both coordinates are 1, which is the middle of the square whichever comes first.
 */
const createMap = () =>
  new MapView(document.createElement("div"), { ignoreLocation: true, center: [1, 1], zoom: 5 });

const getKeys = (layer: GeoJsonLayer) => [...layer.features.keys()];
const getPaths = (map: MapView) => {
  const paths: Path[] = [];
  // The map also lists the group that holds the drawings, so only paths are counted.
  map.eachLayer((layer) => layer instanceof Path && paths.push(layer));
  return paths;
};

describe("holding shapes", () => {
  it("replaces a shape of the same id unless told otherwise", () => {
    const layer = new GeoJsonLayer({ feature: shape({ id: 1, color: "red" }) });
    layer.addFeature(shape({ id: 1, color: "blue" }), { replace: false });
    expect(layer.features.get("1")?.properties?.color).toBe("red");
    layer.addFeature(shape({ id: 1, color: "blue" }));
    expect(layer.features.get("1")?.properties?.color).toBe("blue");
  });

  // The field is held as "field 5" and the crop as "5". The third shape has no id to be held by,
  // so the size stays 2.
  it("keeps a field apart from its crop of the same id, and forgets shapes without any", () => {
    const layer = new GeoJsonLayer({ feature: shape({ field: { id: 5 } }) });
    layer.addFeature(shape({ id: 5, field: { id: 5 } })).addFeature(shape({ color: "red" }));
    expect(layer.features.size).toBe(2);
    // The field's key is tried first, then the plain one; the box from 0 to 2 has its centre at 1.
    expect(layer.getCenter(5)).toEqual([1, 1]);
    expect(layer.getCenter(6)).toBeUndefined();
  });

  it("brings and removes the circle of a round field", () => {
    const centroid: Point = { type: "Point", coordinates: [1, 1] };
    const layer = new GeoJsonLayer({ feature: shape({ id: 1, radius: 100, centroid }) });
    expect(getKeys(layer)).toEqual(["1", "1_shadowCircle"]);
    // Without a radius the same id must also lose the circle that was added before.
    layer.addFeature(shape({ id: 1, centroid }));
    expect(getKeys(layer)).toEqual(["1"]);
    layer.addFeature(shape({ id: 1, radius: 100, centroid })).removeFeature(1);
    expect(getKeys(layer)).toEqual([]);
  });

  // No shape is held under "9", so the id is compared with each shape's field instead, and two of
  // three go.
  it("removes all shapes of a field when none has the id itself", () => {
    const layer = new GeoJsonLayer();
    layer.addFeature(shape({ id: 1, field: { id: 9 } }));
    layer.addFeature(shape({ id: 2, field: { id: 9 } }));
    layer.addFeature(shape({ id: 3, field: { id: 8 } })).removeFeature(9);
    expect(getKeys(layer)).toEqual(["3"]);
  });
});

describe("drawing", () => {
  // A stroke is drawn only if some style gives a colour. In the last row the layer's red fill
  // yields to the shape's own blue, while its black line stays.
  it.each<[ShapeSettings, PathOptions]>([
    [{}, { fillColor: "hsl(135, 40%, 30%)", fillOpacity: 0.7, stroke: false }],
    [{ hasOutline: true }, { color: "hsl(135, 40%, 30%)", fillOpacity: 0.7, stroke: true }],
    [{ isOutline: true }, { color: "hsl(135, 40%, 30%)", fillOpacity: 0, stroke: true }],
    [{ style: { color: "black", fillColor: "red" } }, { color: "black", fillColor: "blue" }],
  ])("styles by %o", (settings, style) => {
    const own = settings.style && { fillColor: "blue" };
    const feature = shape({ id: 1, color: "dark-green", style: own });
    const map = createMap().addLayer(new GeoJsonLayer({ ...settings, feature }));
    expect(getPaths(map)[0].options).toMatchObject(style);
  });

  it("skips a crop that isn't drawn yet", () => {
    const map = createMap().addLayer(new GeoJsonLayer({ feature: shape({ id: 1 }, null) }));
    expect(getPaths(map)).toEqual([]);
  });

  it("draws what is added while on a map, with its handlers", () => {
    const click = vi.fn();
    const layer = new GeoJsonLayer({ feature: shape({ id: 1 }) });
    // Handlers are attached as shapes are drawn, so they are set before the layer goes on the map.
    layer.addEvents({ click });
    const map = createMap().addLayer(layer);
    layer.addFeature(shape({ id: 2 }));
    const [, added] = getPaths(map);
    added.fire("click");
    expect(click).toHaveBeenCalledOnce();
  });

  // Dismounting puts the shapes back after the removal has emptied the layer; a plain removal
  // leaves nothing to draw.
  it("can be drawn again after it was dismounted, but not after it was removed", () => {
    const layer = new GeoJsonLayer({ feature: shape({ id: 1 }) });
    const map = createMap().addLayer(layer);
    layer.dismount(map);
    expect(getPaths(map)).toHaveLength(0);
    expect(getPaths(map.addLayer(layer))).toHaveLength(1);
    expect(getPaths(map.removeLayer(layer).addLayer(layer))).toHaveLength(0);
  });

  it("fills with stripes on every map that has the pattern", () => {
    const stripes = { color: "red", spaceColor: "blue", angle: 120, opacity: 1, spaceOpacity: 1 };
    const fillPattern = new StripePattern(stripes);
    const maps = [createMap(), createMap()];
    for (const map of maps) fillPattern.addTo(map);
    maps[0].addLayer(new GeoJsonLayer({ feature: shape({ id: 1, style: { fillPattern } }) }));
    // The fill refers to the pattern as `#id)`, and the id is what is looked up in both maps.
    const id = /#(.*)\)/.exec(getPaths(maps[0])[0].options.fillColor ?? "")?.[1];
    const find = () => maps.map((map) => map.getContainer().querySelectorAll(`#${id}`).length);
    expect(find()).toEqual([1, 1]);
    fillPattern.removeFrom(maps[0]);
    expect(find()).toEqual([0, 1]);
  });
});
