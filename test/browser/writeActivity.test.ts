/*
 * Drives the activity form in a real browser against the built program and its sample farm. The
 * program and browser are started once for all tests here, while each test gets a page of its own
 * from `openForm`, signed in as the same person. The tests act through the page as a user does, by
 * keys, mouse and accessible names, and two of them then read the recorded requests to see what
 * was sent. That record is shared and keeps growing, so the order of the tests matters to whatever
 * `sentActivities` returns.
 */
import type { Page } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;

// Vitest runs the function returned here once all tests of the file are through, which closes the
// browser first and then the server.
beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

/**
 * Without `exact`, Playwright matches part of a name and ignores case, so a longer name that
 * contains this one would match too.
 */
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

/**
 * Without a width the page gets the 1280 pixels of `visit`. Callers type at once without clicking
 * anything, so this returns only when the chooser for the type shows its prompt.
 */
const openForm = async (width?: number) => {
  const page = await program.visit({ email: "ruth@example.com", width });
  await page.goto("/#activity");
  await button(page, "Log activity").press("Enter");
  await page.getByText("Select an activity type...").waitFor();
  return page;
};

/** By keyboard alone, from the chooser before. */
const typeCrops = async (page: Page, ...fields: string[]) => {
  await page.keyboard.press("Tab");
  await page.keyboard.press("Enter");
  // Typing starts only once the list is there, or the first letters could be lost.
  await page.getByText("Select all").first().waitFor();
  for (const field of fields) {
    await page.keyboard.type(field);
    await page.keyboard.press("Enter");
    // The choice has to be taken in before the next name is typed. The pattern fixes only the
    // start of the button's name, so more may follow the field's name.
    await page.getByRole("button", { name: new RegExp(`^Remove ${field}`) }).waitFor();
  }
  await page.keyboard.press("Escape");
};

/** Places on the field: 0 is its west or north end, 1 its east or south end. */
const clickField = async (page: Page, ...places: [x: number, y: number][]) => {
  const field = page.locator('[id^="activity_map"] path[fill-opacity="0"]').first();
  // Screen coordinates grow to the east and south, so shares count from the north-west corner. A
  // share above 1 lies outside: x = 1.3 is 30% of the field's width beyond its east end.
  const box = await field.boundingBox();
  if (!box) throw new Error("The field isn't drawn");
  for (const [x, y] of places) {
    await page.mouse.move(box.x + x * box.width, box.y + y * box.height, { steps: 2 });
    await page.mouse.down();
    await page.mouse.up();
  }
};

/**
 * Returns what all tests have sent so far, oldest first. Other operations yield an empty array,
 * which `flatMap` drops.
 */
const sentActivities = () =>
  program.requests.flatMap(({ operation, body }) =>
    operation === "createActivity" ? [Object(body).variables.activity] : [],
  );

it("stands still when the first crop is chosen", async () => {
  const page = await openForm();
  await page.keyboard.type("Spray");
  await page.keyboard.press("Enter");
  const cost = page.getByText("Operational cost");
  await cost.waitFor();
  const findStatus = async () => (await page.getByLabel("Status").boundingBox())?.y;
  const before = await findStatus();
  await typeCrops(page, "Pond Field");
  // The cost leaves the form after a crop is chosen. Measuring before it has gone would miss the
  // jump this test looks for.
  await cost.waitFor({ state: "detached" });
  expect(await findStatus()).toBe(before);
});

it("logs planting on three fields with seed, a mix, people and machines by keyboard alone", async () => {
  const page = await openForm();
  const { keyboard } = page;
  const press = async (...keys: string[]) => {
    for (const key of keys) await keyboard.press(key);
  };
  const reach = async (name: string | RegExp) => {
    // A name may belong to a labelled field or to a button, and the last match in the dialog
    // counts.
    const wanted = page
      .getByRole("dialog")
      .getByLabel(name)
      .or(button(page, String(name)))
      .last();
    // Focus is checked before each Tab, so nothing is pressed if it is there already. The limit
    // turns an unreachable control into an error instead of an endless loop.
    for (let stop = 0; stop < 30; stop++) {
      if (await wanted.evaluate((element) => element === document.activeElement)) return;
      await press("Tab");
    }
    throw new Error(`Tab doesn't lead to ${name}`);
  };

  await keyboard.type("Plant");
  await press("Enter");
  await typeCrops(page, "Pond Field", "Home Quarter", "Schoolhouse");
  await reach("Add input");
  await press("Enter");
  await keyboard.type("H108");
  // Enter takes the option in focus, so the wanted seed must be listed first.
  await page.getByRole("option", { name: /H108-27/ }).waitFor();
  await press("Enter", "Tab");
  await keyboard.type("33.5");
  await reach("Rate");
  await press("ArrowDown", "Enter");
  await reach("Add mix");
  await press("Enter");
  await keyboard.type("Corn post");
  await press("Enter");
  await reach("Completed by (optional)");
  for (const person of ["Marcus", "Tyler"]) {
    await keyboard.type(person);
    await press("Enter");
  }
  await reach("Equipment & implements (optional)");
  await press("ArrowDown", "Enter", "ArrowDown", "Enter");
  await reach("Log activity");
  await press("Enter");
  await page.getByRole("dialog").waitFor({ state: "detached" });

  const sent = sentActivities();
  // Three chosen fields make three requests, one for each crop. The count is exact because the
  // test before this one submits nothing.
  expect(sent).toHaveLength(3);
  for (const { implements: machines, inputs, people, tractors } of sent) {
    // Inputs are the seed and what the mix brings. The two machines picked from one list may be
    // sent as implements or as tractors, so only their sum is checked.
    expect([inputs.length, people.length, machines.length + tractors.length]).toEqual([4, 2, 2]);
  }
});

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
  // Opening the map alone must not replace the acreage typed by hand.
  expect(await acres.inputValue()).toBe("12.5");
  // The map stays where it is, though its end can't be seen.
  await page.locator(".leaflet-container").evaluate((map: HTMLElement) => {
    map.style.scrollMarginBottom = "-40px";
    map.scrollIntoView({ block: "end" });
  });
  // A part of it lies beside the field.
  await clickField(page, [0.5, 0], [1.3, 0], [1.3, 1], [0.5, 1]);
  // An outline that isn't closed yet blocks logging. The next click, on the first corner again,
  // closes it.
  expect(await button(page, "Log activity").last().isDisabled()).toBe(true);
  await clickField(page, [0.5, 0]);
  await button(page, "Done").click();
  const half = await acres.inputValue();
  // The outline covers the field's east half, and what lies beyond the field must not count. One
  // digit of precision allows less than 0.05 either way, so of 38.4 acres about 17.3 to 21.1 pass.
  expect(Number(half) / 38.4).toBeCloseTo(0.5, 1);

  await openMap();
  await button(page, "Clear map").click();
  // Clearing gives back the acreage of the whole crop, and Cancel then has to restore the drawn
  // half.
  await expect.poll(() => acres.inputValue()).toBe("38.4");
  await button(page, "Cancel").first().click();
  expect(await acres.inputValue()).toBe(half);
  // A lone point is no number, so leaving the input brings back the last valid acreage.
  await acres.fill(".");
  await acres.blur();
  expect(await acres.inputValue()).toBe(half);

  await button(page, "Log activity").last().click();
  await page.getByRole("dialog").waitFor({ state: "detached" });
  // Earlier tests may have logged activities, so only the last two belong here. They come in the
  // order of choosing, and the undrawn crop goes without a geometry.
  const sent = sentActivities().slice(-2);
  expect(sent.map(({ acreage, geometry }) => [acreage, geometry?.type])).toEqual([
    [Number(half), "Polygon"],
    [149.2, undefined],
  ]);
});

it("shows all fields and all of the chooser on a phone", async () => {
  const page = await openForm(375);
  await page.getByLabel("Choose on the map").click();
  const land = page.locator("#crop-selection-map");
  const shapes = land.locator("path");
  await shapes.first().waitFor();
  const isCutOff = await land.evaluate((map) => {
    const frame = map.getBoundingClientRect();
    return [...map.querySelectorAll("path")]
      .map((path) => path.getBoundingClientRect())
      .some(
        ({ left, right, bottom }) =>
          left < frame.left || right > frame.right || bottom > frame.bottom,
      );
  });
  expect(isCutOff).toBe(false);

  const list = land.getByRole("heading", { name: "Select Field Crops" });
  // Clicks one shape after another until the list is there or gone, as asked. The event goes
  // straight to the shape, so another one lying on top can't catch it.
  const pressUntilList = async (isShown: boolean) => {
    for (const shape of await shapes.all()) {
      await shape.dispatchEvent("click");
      if ((await list.count()) === Number(isShown)) return;
    }
  };
  await pressUntilList(true);
  expect(await list.count()).toBe(1);
  await shapes.first().dispatchEvent("click");
  expect(await list.count()).toBe(0);

  await button(page, "Done").click();
  await page.locator(".chosen-crop__dropdown-indicator").click();
  await page.getByPlaceholder("Type to search").fill("Seed Plot");
  await page.getByText("Seed Plot", { exact: true }).waitFor();
  expect(await page.getByText("Draw shape").count()).toBe(0);
  await page.getByPlaceholder("Type to search").fill("");
  await page.getByText("Select all").first().waitFor();
  const close = await button(page, "Close").last().boundingBox();
  // The window is 800 pixels high. If the button is missing the sum is NaN, which isn't less than
  // 800, so the test fails then too.
  expect(Number(close?.y) + Number(close?.height)).toBeLessThan(800);
});
