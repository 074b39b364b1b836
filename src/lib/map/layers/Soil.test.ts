/*
 * Checks how soils are coloured, grouped, listed and selected. Four made-up soils serve all the
 * tests that need data: two of one texture, one of another that is twice as wide, and one without
 * any. Selection is tried on a real map, through the fill opacity of the drawings and the events
 * the layer fires.
 */
import type { Feature, Polygon } from "geojson";
import { Polygon as Drawing } from "leaflet";
import { describe, expect, it, vi } from "vitest";
import { MapView } from "../MapView";
import { Soil } from "./Soil";
import { takeOffLayer } from "./takeOffLayer";

const createSoil = (id: number, name: string, slope?: string, width = 0.01) => {
  const coordinates = [
    [
      [0, 41],
      [0, 41.01],
      [width, 41.01],
      [width, 41],
      [0, 41],
    ],
  ];
  const geometry: Polygon = { type: "Polygon", coordinates };
  return { type: "Feature", geometry, properties: { id, name, slope } } satisfies Feature;
};

/**
 * The second soil measures 462.2 acres and the others 231.1 each, so by texture the shares are 40,
 * 40 and 20 percent.
 */
const soils = [
  createSoil(1, "Clarion silty clay loam, 2 to 6 percent slopes", "2 to 6 percent slopes"),
  createSoil(2, "Sandy loam", undefined, 0.02),
  createSoil(3, "Water"),
  createSoil(4, "Webster silty clay loam, 0 to 2 percent slopes", "0 to 2 percent slopes"),
];
const createLayer = () => new Soil({ geometry: { features: soils } });

describe("Soil", () => {
  // No slope counts as the flattest, and capitals make no difference.
  it.each([
    [undefined, "#a2bbd6"],
    ["0 to 2 percent slopes", "#a2bbd6"],
    ["2 to 6 percent slopes", "#94abc4"],
    ["6 to 12 percent slopes", "#879db3"],
    ["12 to 18 percent slopes", "#76899d"],
    ["18 TO 25 percent slopes", "#677889"],
  ])("shades silty clay loam on %s", (slope, color) => {
    expect(new Soil().getColor({ id: 1, name: "Silty clay loam", slope })).toBe(color);
  });

  it("draws soil without a texture grey", () => {
    expect(new Soil().getColor({ id: 1, name: "Water, loam" })).toBe("#ababab");
  });

  it("groups by texture, and the shares make a whole", () => {
    const layer = createLayer();
    // Adding the same ids again replaces the soils, so nothing is counted twice.
    for (const soil of soils) layer.addFeature(soil);
    const groups = layer.group();
    // Keys are compared by character code, which puts "SL" before "SiCL"; the empty key comes
    // last.
    expect(groups.map(({ name, key, data }) => [name, key, data.length])).toEqual([
      ["Sandy Loam", "SL", 1],
      ["Silty Clay Loam", "SiCL", 2],
      ["Other", "", 1],
    ]);
    expect(groups.reduce((sum, { coverage }) => sum + coverage, 0)).toBeCloseTo(100);
  });

  it("lists the largest soil first and leaves what it was given alone", () => {
    const [largest, second] = createLayer().getProperties();
    expect(largest).toMatchObject({ id: 2, acreage: 462.2, acres: "462.2" });
    // Three soils tie at 231.1 acres and keep the order in which they were added.
    expect(second).toMatchObject({ id: 1, description: "2 to 6 percent slopes" });
    expect(soils[1].properties).toEqual({ id: 2, name: "Sandy loam", slope: undefined });
  });

  it("selects one soil at a time, by a click or from outside", () => {
    const layer = createLayer();
    const onChange = vi.fn();
    // The new selection must already be set when the event fires, as it is read from the target.
    layer.on("layer:changed", ({ target }) => onChange(target.selectedId));
    const map = new MapView(document.createElement("div"), { ignoreLocation: true });
    map.addLayer(layer);
    const drawings =
      layer.layers?.getLayers().filter((drawing) => drawing instanceof Drawing) ?? [];
    const getOpacities = () => drawings.map((drawing) => drawing.options.fillOpacity);

    drawings[1].fire("click");
    expect(getOpacities()).toEqual([0.5, 1, 0.5, 0.5]);
    // Hovering does nothing while another soil is selected.
    drawings[0].fire("mouseover");
    expect(drawings[0].options.color).toBeUndefined();
    // Selecting the same soil again clears the selection.
    layer.highlightFeature(2);
    expect(getOpacities()).toEqual([1, 1, 1, 1]);
    layer.highlightFeature(1);
    layer.highlightFeature(null);
    expect(getOpacities()).toEqual([1, 1, 1, 1]);
    expect(onChange.mock.calls).toEqual([[2], [null], [1], [null]]);

    layer.highlightFeature(1);
    takeOffLayer(map, layer);
    expect(layer.selectedId).toBeNull();
  });
});
