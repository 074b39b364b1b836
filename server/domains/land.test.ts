/*
 * Tests what the server tells about land over HTTP: outlines of fields in a view, pictures of the
 * ground beneath them, and the crops of past years. The outlines and crops are held against the
 * farm's own records, and the pictures against positions worked out here from an outline's corner.
 * Requests that make no sense have to end in status 400.
 */
import type { Feature, Polygon } from "geojson";
import { expect, it } from "vitest";
import { getIntersection } from "@/lib/map/geometry/overlay";
import { openFarm } from "../../test/farm.ts";
import type { FieldRecord } from "./fields/fieldRules.ts";

const open = async () => {
  const farm = await openFarm();
  await farm.signIn();
  const [pivot] = farm.records().list<FieldRecord>("Field", { name: "South Pivot" });
  return { farm, pivot };
};

/**
 * Takes the edges in degrees. The ring ends on the corner it began with, as GeoJSON demands of a
 * polygon.
 */
const view = (west: number, south: number, east: number, north: number) => {
  const ring = [
    [east, north],
    [west, north],
    [west, south],
    [east, south],
    [east, north],
  ];
  return JSON.stringify({ type: "Polygon", coordinates: [ring] });
};

const findOutlines = async (geometry: string): Promise<Feature<Polygon>[]> =>
  (await fetch(`/v2.0/clus?geometry=${geometry}`)).json();

it("knows the outlines of the farm's own land, and of the land around it", async () => {
  const { pivot } = await open();
  const outlines = await findOutlines(view(-93.52, 41.96, -93.47, 41.99));
  expect(outlines.map(({ geometry }) => geometry)).toContainEqual(pivot.geometry);
  // A set drops repeated ids, so equal sizes mean that no id occurs twice.
  expect(new Set(outlines.map(({ properties }) => properties?.id)).size).toBe(outlines.length);
  for (const [index, outline] of outlines.entries()) {
    // Looking only at the outlines further on compares each pair once and no outline with itself.
    const others = outlines.slice(index + 1);
    expect(others.some((other) => getIntersection(outline, other))).toBe(false);
  }
});

it("knows land anywhere, and the same land at every call", async () => {
  await open();
  const [narrow, wide] = await Promise.all([
    findOutlines(view(-98.59, 39.83, -98.58, 39.84)),
    findOutlines(view(-98.62, 39.81, -98.55, 39.86)),
  ]);
  expect(narrow.length).toBeGreaterThan(0);
  // Every outline of the narrow view has to return unchanged in the wide one around it, so
  // outlines may not be cut off or numbered by the view.
  expect(wide).toEqual(expect.arrayContaining(narrow));
});

it("lets the browser keep outlines, and sends none for half a country", async () => {
  await open();
  const near = await fetch(`/v2.0/clus?geometry=${view(-93.5, 41.9, -93.4, 42)}`);
  // One day, in seconds, and only in the browser's own cache.
  expect(near.headers.get("Cache-Control")).toBe("private, max-age=86400");
  // In turn: a view 40 degrees wide, a latitude that doesn't exist, broken JSON and no geometry.
  const far = [view(-120, 30, -80, 48), view(-93.5, 41.9, -93.4, 420), "{", ""];
  for (const geometry of far) {
    expect((await fetch(`/v2.0/clus?geometry=${geometry}`)).status).toBe(400);
  }
});

it("draws the ground under the outlines, square by square", async () => {
  await open();
  const [corner] = (await findOutlines(view(-93.46, 42.02, -93.45, 42.03))).map(
    ({ geometry }) => geometry.coordinates[0][0],
  );
  // The width of the whole world in pixels at zoom 14, with squares of 512 pixels.
  const world = 512 * 2 ** 14;
  // The Web Mercator projection. At the equator the logarithm is 0, which puts the point halfway
  // down the map.
  const height = Math.log(Math.tan(Math.PI / 4 + (corner[1] * Math.PI) / 360));
  const pixels = [((corner[0] + 180) / 360) * world, ((1 - height / Math.PI) / 2) * world];
  const [x, y] = pixels.map((pixel) => Math.floor(pixel / 512));
  const ground = await fetch(`/v2.0/ground/14/${x}/${y}`);
  expect(ground.headers.get("Content-Type")).toBe("image/svg+xml");
  // What is left after whole squares is the place within the square: pixel 1300 lies in square 2,
  // at 276.0.
  const start = pixels.map((pixel) => (pixel % 512).toFixed(1)).join(" ");
  expect(await ground.text()).toContain(`M${start}L`);
  // This picture is centred on the corner, so the corner must lie at half of 450 by 250.
  const around = await fetch(`/v2.0/ground/${corner},16/450x250`);
  expect(await around.text()).toContain("M225.0 125.0L");

  // Values like 1e300, -1 and 0.5 are numbers but no squares, so being a number isn't enough. Zoom
  // 3 is refused even where the path is well formed.
  for (const tile of [
    `${corner},16/9e9x9`,
    "a,b,c/9x9",
    "1,2,3/450x250",
    "3/1/2",
    "a/b/c",
    "15/1e300/1",
    "15/-1/1",
    "15/0.5/1",
  ]) {
    expect((await fetch(`/v2.0/ground/${tile}`)).status).toBe(400);
  }
});

it("tells what grew on a field as the farm's own records do", async () => {
  const { farm, pivot } = await open();
  const geometry = encodeURIComponent(JSON.stringify(pivot.geometry));
  const seen = await (await fetch(`/v2.0/cdl?geometry=${geometry}`)).json();
  const lastYear = new Date().getFullYear() - 1;
  // The crop written down for last year has to be the first entry of the answer, where the
  // commodity stands in a list.
  const [crop] = farm.records().list("Crop", { cropYear: lastYear, field: pivot.id });
  expect(seen[0]).toMatchObject({ commodity_id: [crop.commodity], year: lastYear });
});
