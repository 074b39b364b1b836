/*
 * Tests soil surveys, pictures and yield maps as a signed-in person gets them, and the growth
 * curve behind the pictures directly. Fields are taken from the sample farm or created with shapes
 * that strain the survey: far apart, or with thousands of corners. Expected values are ranges
 * rather than exact figures where the land is simulated.
 */
import { expect, it } from "vitest";
import { calculateAcreage } from "@/lib/map/geometry/acreage";
import { openFarm } from "../../test/farm.ts";
import { ask } from "../../test/requests.ts";
import { getGrowth } from "../simulation/land/vigour.ts";

const getLayers = async (field: number, type: string) => {
  const { data } = await ask(
    `{ getFieldLayers(field: ${field}, type: "${type}") { date details geometry } }`,
  );
  return data.getFieldLayers;
};

it("surveys the soils of any field, also of a new one", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const [{ geometry, acreage }] = farm.records().list("Field", { name: "Pond Field" });
  // Takes over the shape of an existing field but has no layer stored for it, so its survey has to
  // be worked out on request.
  const { id } = farm.records().create("Field", { name: "New", geometry });
  const [{ geometry: soils }] = await getLayers(id, "soil.ssurgo");
  // The soils together must cover the field, with neither gaps nor overlaps worth more than 0.3
  // acres.
  expect(Math.abs(calculateAcreage(soils) - Number(acreage))).toBeLessThan(0.3);
  expect(soils.features[0].properties.name).toMatch(/ loam, \d+ to \d+ percent slopes/);
});

it("surveys no field whose parts lie counties apart, whatever acres were typed", async () => {
  const farm = await openFarm();
  await farm.signIn();
  // Three corners, then the first again to close the ring.
  const square = (west: number) => [
    [west, 42],
    [west + 0.001, 42],
    [west + 0.001, 42.001],
    [west, 42],
  ];
  // The parts are tiny but lie 13 degrees of longitude apart, so the area is small while the box
  // around them is huge.
  const geometry = { type: "MultiPolygon", coordinates: [[square(-93)], [square(-80)]] };
  const { id } = farm.records().create("Field", { name: "Wide", acreage: 5, geometry });
  const [{ geometry: soils }] = await getLayers(id, "soil.ssurgo");
  // The layer itself is still listed; it just holds no soils.
  expect(soils.features).toEqual([]);
});

it("surveys a scribbled field without keeping everybody waiting", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const ring = Array.from({ length: 8000 }, (_, index) => {
    // The radius swings between 0.006 and 0.01 degrees from corner to corner, which makes the
    // outline a dense zigzag of 8000 points.
    const [angle, radius] = [(2 * Math.PI * index) / 8000, 0.008 + 0.002 * Math.sin(index * 1.7)];
    return [-93.45 + radius * Math.cos(angle), 42.02 + radius * Math.sin(angle)];
  });
  const geometry = { type: "Polygon", coordinates: [[...ring, ring[0]]] };
  const { id } = farm.records().create("Field", { name: "Scribble", geometry });
  const [{ geometry: soils }] = await getLayers(id, "soil.ssurgo");
  // No time is measured here: a survey that takes too long fails by the test runner's own time
  // limit.
  expect(soils.features.length).toBeGreaterThan(5);
});

it.each([
  ["satellite.leaf", "contributor", 200],
  ["satellite.leaf", "service_provider", 403],
  ["yield.512", "service_provider", 200],
] as const)("shows a picture of %s to a %s: %i", async (type, role, status) => {
  const farm = await openFarm();
  await farm.signIn(role);
  // Read past the rights, so that the layer's id is known even for a role that is told of no such
  // layer.
  const [stored] = farm.records().list<{ field: number }>("FieldLayer", { type });
  const [layer] = await getLayers(stored.field, type);
  const address = layer?.details.images?.NDVI.url ?? layer?.details.url;
  // Without a layer the address is put together by hand, to prove that the picture is refused too
  // and not merely left unmentioned.
  const response = await fetch(address ?? `/v2.0/field_layers/${stored.id}/NDVI`);
  expect(response.status).toBe(status);
  expect(Boolean(layer)).toBe(status === 200);
  if (status !== 200) return;
  expect(response.headers.get("Content-Type")).toBe("image/png");
  // The second to fourth bytes of a PNG file spell its name.
  const start = Buffer.from(await response.arrayBuffer()).subarray(1, 4);
  expect(start.toString()).toBe("PNG");
});

it.each([
  ["Corn", "2025-04-20", 0, 0.1],
  ["Corn", "2025-07-20", 0.88, 1],
  ["Oats", "2025-07-20", 0, 0.2],
  ["Alfalfa", "2024-02-29", 0, 0.2],
  [undefined, "2025-07-20", 0.3, 0.5],
])("sees %s grow: %s", (crop, date, least, most) => {
  // The last two columns are the bounds. A field without a known crop is expected to show middling
  // growth, and a leap day must work as a date.
  expect(getGrowth(crop, date)).toBeGreaterThanOrEqual(least);
  expect(getGrowth(crop, date)).toBeLessThanOrEqual(most);
});

it("tells the ends of a yield map around its average", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const [{ field }] = farm.records().list<{ field: number }>("FieldLayer", { type: "yield.512" });
  const [{ details }] = await getLayers(field, "yield.512");
  const { avg_interpolated_yield: average } = details;
  expect(details.min_interpolated_yield).toBeLessThan(average);
  expect(details.max_interpolated_yield).toBeGreaterThan(average);
});
