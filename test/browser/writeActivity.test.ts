import type { Page } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

const openForm = async (options?: { width: number }) => {
  const page = await program.visit({ email: "ruth@example.com", ...options });
  await page.goto("/#demo?section=activity");
  await button(page, "Log activity").click();
  await page.getByText("Select an activity type...").waitFor();
  return page;
};

/** By keyboard alone, from the chooser before. */
const typeCrops = async (page: Page, ...fields: string[]) => {
  await page.keyboard.press("Tab");
  await page.keyboard.press("Enter");
  await page.getByRole("textbox", { name: "Type to search" }).waitFor();
  for (const field of fields) {
    await page.keyboard.type(field);
    await page.keyboard.press("Enter");
    await page.getByRole("button", { name: new RegExp(`^Remove ${field}`) }).waitFor();
  }
  await page.keyboard.press("Escape");
};

/** Places on the field: 0 is its west or north end, 1 its east or south end. */
const clickField = async (page: Page, ...places: [x: number, y: number][]) => {
  const field = page.locator('[id^="activity_map"] path[fill-opacity="0"]').first();
  const box = await field.boundingBox();
  if (!box) throw new Error("The field isn't drawn");
  for (const [x, y] of places) {
    await page.mouse.move(box.x + x * box.width, box.y + y * box.height, { steps: 2 });
    await page.mouse.down();
    await page.mouse.up();
  }
};

it("draws the worked half of a crop, which counts at once and can be taken back", async () => {
  const page = await openForm();
  await page.keyboard.type("Spray");
  await page.keyboard.press("Enter");
  await typeCrops(page, "Orchard Forty", "Pond Field");
  await button(page, "Edit area").click();
  const acres = page.getByRole("textbox", { name: "Acreage" }).first();
  await acres.fill("12.5");

  const openMap = async () => {
    await button(page, "Draw the area on a map").first().click();
    await page.locator(".leaflet-container").waitFor();
  };
  await openMap();
  await page.locator(".crosshair-cursor").waitFor();
  expect(await acres.inputValue()).toBe("12.5");
  // A part of it lies beside the field.
  await clickField(page, [0.5, 0], [1.3, 0], [1.3, 1], [0.5, 1]);
  expect(await button(page, "Log activity").last().isDisabled()).toBe(true);
  await clickField(page, [0.5, 0]);
  await button(page, "Done").click();
  const half = await acres.inputValue();
  expect(Number(half) / 38.4).toBeCloseTo(0.5, 1);

  await openMap();
  await button(page, "Clear map").click();
  await expect.poll(() => acres.inputValue()).toBe("38.4");
  await button(page, "Cancel").first().click();
  expect(await acres.inputValue()).toBe(half);
  await acres.fill(".");
  await acres.blur();
  expect(await acres.inputValue()).toBe(half);

  await button(page, "Log activity").last().click();
  await page.getByRole("dialog").waitFor({ state: "detached" });
  const sent = program.requests.flatMap(({ operation, body }) =>
    operation === "createActivity" ? [Object(body).variables.activity] : [],
  );
  expect(sent.map(({ acreage, geometry }) => [acreage, geometry?.type])).toEqual([
    [Number(half), "Polygon"],
    [149.2, undefined],
  ]);
});
