/*
 * Checks the pixel colours, legend ticks, addresses and bounds of the two kinds of raster layer.
 * The colour tests pass plain pixel arrays straight to a layer's colorizer, without a map or a
 * loaded image.
 */
import { describe, expect, it } from "vitest";
import type { Colorizer } from "./Colorizer";
import { Wdrvi } from "./Wdrvi";
import { Yield, type YieldRecord } from "./Yield";

/**
 * One point serves as both corners, as the vigour tests don't look at the bounds.
 */
const corner = { lat: 0, lng: 0 };
const createYield = (details: Partial<YieldRecord["details"]> = {}) =>
  new Yield({ details: { top_left: [-93, 42], bottom_right: [-92, 41], ...details } });
const createWdrvi = (min?: number, max?: number) =>
  new Wdrvi({
    bounds: { top_left: corner, bottom_right: corner },
    layer: { details: { adjusted_min: min, adjusted_max: max } },
  });

/**
 * Rendering changes the array in place; the copy into a plain one lets `toEqual` compare it with a
 * literal.
 */
const colorize = (colorizer: Colorizer, ...pixel: number[]) => [
  ...colorizer.render({ data: new Uint8ClampedArray(pixel) }).data,
];
/** As the pixel whose 24 bits hold the value. */
const encode = (value: number) => [value >> 16, value & 255, (value >> 8) & 255, 200];

describe("the colours of yields", () => {
  // Only red counts here, so the 5s change nothing. A value of 0 still gets a colour but turns
  // transparent, other values turn opaque, and a pixel that came transparent is left untouched.
  it.each([
    ["no data", [0, 5, 5, 255], [204, 64, 51, 0]],
    ["the lowest yield", [1, 5, 5, 100], [204, 64, 51, 255]],
    ["a middling one", [127, 0, 0, 255], [254, 224, 103, 255]],
    ["the highest", [255, 0, 0, 255], [46, 107, 61, 255]],
    ["nothing at all", [127, 1, 2, 0], [127, 1, 2, 0]],
  ])("show %s", (_, pixel, color) => {
    expect(colorize(createYield().getColorizer(), ...pixel)).toEqual(color);
  });
});

describe("the colours of plant vigour", () => {
  // 1000 is encoded as red 0, green 232 and blue 3, since 3 * 256 + 232 = 1000. Values beyond the
  // limits take the end colours, and the alpha of 200 stays.
  it.each([
    [0, [227, 105, 76, 200]],
    [1000, [227, 105, 76, 200]],
    [2000, [255, 236, 149, 200]],
    [3000, [65, 162, 89, 200]],
    [9_000_000, [65, 162, 89, 200]],
  ])("show %d between 1000 and 3000", (value, color) => {
    expect(colorize(createWdrvi(1000, 3000).getColorizer(), ...encode(value))).toEqual(color);
  });

  it("reads blue as the middle byte", () => {
    const colorizer = createWdrvi().getColorizer();
    // 1 * 65536 + 3 * 256 + 2 = 66306.
    expect(colorizer.getRawValue({ r: 1, g: 2, b: 3 })).toBe(66306);
    expect(colorizer.getRawValue("#010203")).toBe(66306);
  });
});

describe("a yield map", () => {
  // The second row shows that rounding comes last: steps of 2.04 from 0.4 reach 6.52, which
  // becomes 7.
  it.each([
    [100, 200, ["100", "120", "140", "160", "180", "200"]],
    [0.4, 10.6, ["0", "2", "4", "7", "9", "11"]],
    [null, null, ["–", "–", "–", "–", "–", "–"]],
  ])("from %s to %s has ticks", (min, max, ticks) => {
    const layer = createYield({ min_interpolated_yield: min, max_interpolated_yield: max });
    expect(layer.getLegend().ticks).toEqual(ticks);
  });

  it.each([
    ["https://files.test/rasters/1.png?size=2#a", "/rasters/1.png"],
    ["https://a//evil.test/x", "/evil.test/x"],
    [null, ""],
  ])("at %s is fetched from the page's host", (url, path) => {
    expect(createYield({ url }).getURL()).toBe(path);
  });

  it("covers the land between its corners", () => {
    // Corners go in with the longitude first and come out with the latitude first, the southern
    // one leading.
    expect(createYield().getImageBounds()).toEqual([
      [41, -93],
      [42, -92],
    ]);
  });
});
