/*
 * Takes one crop through the map of its form: a polygon that reaches beyond the field, its
 * removal, a circle, a refused save and a repeated one. The acres in the form tell how the drawing
 * went, and the requests that the program has recorded tell what was sent.
 */
import type { Page } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

const readAcres = async (page: Page) =>
  Number(await page.getByRole("textbox", { name: "Crop area" }).inputValue());
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const takeTool = (page: Page, title: string) =>
  page.getByRole("button", { name: title, exact: true }).click();

/** Places on the field: 0 is its west or north end, 1 its east or south end. */
const clickField = async (page: Page, ...places: [x: number, y: number][]) => {
  // The fully transparent path serves as the field's outline, and places are scaled to its box.
  // With a left edge of 100 and a width of 200, x = 0.5 is clicked at 200 and x = 1.5 at 400,
  // beside the field.
  const box = await page.locator('#crop_map path[fill-opacity="0"]').first().boundingBox();
  if (!box) throw new Error("The field isn't drawn");
  for (const [x, y] of places) {
    await page.mouse.move(box.x + x * box.width, box.y + y * box.height, { steps: 2 });
    await page.mouse.down();
    await page.mouse.up();
  }
};

/**
 * One entry for each CreateFieldCrop request, in the order of sending, refused ones included.
 */
const sentCrops = () =>
  program.requests.flatMap(({ operation, body }) =>
    operation === "CreateFieldCrop" ? [Object(body).variables.crops] : [],
  );

it("draws a crop on its field, clips it, clears it, and saves a circle", async () => {
  const page = await program.visit({ email: "ruth@example.com" });
  await page.goto("/#demo/kit?section=crop");
  await button(page, "Add crop").click();
  await page.getByRole("combobox", { name: "Field", exact: true }).fill("Orchard Forty");
  await page.keyboard.press("Enter");
  await page.getByRole("combobox", { name: "Commodity" }).fill("Oats");
  await page.keyboard.press("Enter");
  const whole = await readAcres(page);

  await button(page, "Draw crop area on map").click();
  await page.locator("#crop_map.crosshair-cursor").waitFor();
  // Half of it lies beside the field.
  await clickField(page, [0.5, 0], [1.5, 0], [1.5, 1], [0.5, 1]);
  // Four corners are set but the shape is still open; the next click, on the first corner, closes
  // it.
  expect(await button(page, "Save crop").isDisabled()).toBe(true);
  await clickField(page, [0.5, 0]);
  await page.getByText("Crop area is restricted to the crop's field").waitFor();
  for (const name of ["Save crop", "Draw crop area on map"]) {
    expect(await button(page, name).isDisabled()).toBe(true);
  }
  // The shape spans 0.5 to 1.5 of the width, so clipping leaves about half of the field. The limit
  // of 0.6 only tells when the new area has come in.
  await expect.poll(() => readAcres(page), { timeout: 4000 }).toBeLessThan(0.6 * whole);
  const half = await readAcres(page);
  // One decimal digit allows a difference of less than 0.05.
  expect(half / whole).toBeCloseTo(0.5, 1);

  await takeTool(page, "Remove shape");
  await clickField(page, [0.75, 0.5]);
  await page.getByTitle("Draw circle").waitFor();
  // Removing the shape leaves the acres as they were.
  expect(await readAcres(page)).toBe(half);

  await clickField(page, [0.25, 0.25]);
  await page.getByText("Finish drawing before you save").waitFor();
  await takeTool(page, "Draw circle");
  expect(await button(page, "Save crop").isDisabled()).toBe(false);
  // From the centre to a quarter of the height above it: on a square field that is π × 0.25²,
  // about 0.2 of the area, and so below 0.25.
  await clickField(page, [0.5, 0.5], [0.5, 0.25]);
  await expect.poll(() => readAcres(page)).toBeLessThan(0.25 * whole);
  const relent = program.refuse("CreateFieldCrop");
  await button(page, "Save crop").click();
  await page.getByText("An unexpected error occurred").waitFor();
  expect(await readAcres(page)).toBeLessThan(0.25 * whole);

  relent();
  await button(page, "Save crop").dblclick();
  await page.getByRole("dialog").waitFor({ state: "detached" });
  // The first entry is the refused try and is skipped. The second must hold the crop, and an empty
  // rest proves that the double click sent just one request.
  const [, [crop], ...more] = sentCrops();
  expect(more).toEqual([]);
  expect(crop.geometricCircumference.properties.radius).toBeGreaterThan(100);
  expect(crop.geometry.type).toBe("Polygon");
});
