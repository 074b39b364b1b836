/*
 * Takes a new user from sign-up to stored fields and asks the server directly what it holds.
 * `startFarm` answers the survey and leaves the map at the town, with the help of `findTown`; from
 * there one test draws a field corner by corner, and the other picks known outlines with
 * `pickOutline`. The first test also makes saves fail, be refused or lose their answer, then
 * checks that a single field and a single crop result. Both tests share one program but sign up
 * with different emails.
 */
import { isDeepStrictEqual } from "node:util";
import type { Page } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

/**
 * Fills in the order in which the labels are written, so the last one keeps the focus.
 */
const fill = async (page: Page, values: Record<string, string>) => {
  for (const [label, text] of Object.entries(values)) {
    await page.getByLabel(label, { exact: true }).fill(text);
  }
};

const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).click();

const graphql = "/v2.0/grain-marketing/graphql";
/** What the server holds of the farm. */
const readFarm = async (page: Page) => {
  const query = `{
    fields: getFields { name acreage geometry }
    crops: getFieldCrops { cropYear commodity { name } field { name } }
  }`;
  // `page.request` shares its cookies with the page, so the server answers for the user who is
  // signed in there.
  return (await (await page.request.post(graphql, { data: { query } })).json()).data;
};

/** Signs up, answers the survey and finds the farm's town on the map. */
const startFarm = async (page: Page, email: string) => {
  await page.goto("/#signup");
  await fill(page, { "First name": "Nora", "Last name": "Lind", "Postal code": "50010" });
  // Email stands last because the Enter that follows goes to the input filled last.
  await fill(page, { "Phone number": "515-555-0199", Password: "planting7", Email: email });
  await page.keyboard.press("Enter");
  await page.getByLabel("I want to use Graindel Zuvu for my").selectOption("FARMER");
  await page.getByLabel("The number of acres I farm is:").fill("640");
  await page.getByLabel(/^Seeing the profit/).check();
  await press(page, "Next");

  await press(page, "Get Started");
  await page.getByText("Zoom in to locate your field").waitFor();
  await findTown(page);
};

/**
 * Ends only when the map offers shapes, which it doesn't while it asks to zoom in. The phone test
 * calls this again to return after zooming out.
 */
const findTown = async (page: Page) => {
  await page.getByLabel(/^Type an address/).fill("nevada");
  await page.getByText("Nevada, Iowa 50201, United States").click();
  await page.getByText("Select a shape or draw your own").waitFor();
};

/**
 * Places are pixels of the window. The pointer travels there first, so the map sees it move before
 * the button goes down.
 */
const click = async (page: Page, ...places: [x: number, y: number][]) => {
  for (const [x, y] of places) {
    await page.mouse.move(x, y, { steps: 2 });
    await page.mouse.click(x, y);
  }
};

/** A known outline that isn't picked yet and lies free under the pointer. */
const findOutline = (page: Page) =>
  page.evaluate(() => {
    // A white fill marks the outlines that can still be picked, so a second call finds another
    // one.
    const outlines = document.querySelectorAll<SVGPathElement>("path.map-shape[fill=white]");
    const middles = [...outlines].map((outline) => {
      // A box at left 100 and top 200, 40 wide and 20 high, has its middle at 120, 210.
      const { left, top, width, height } = outline.getBoundingClientRect();
      return { outline, x: left + width / 2, y: top + height / 2 };
    });
    // The middle of the box can lie outside a bent outline, beneath a control or outside the
    // window. Then another element or null is found there, and the outline is passed over.
    const free = middles.find(({ outline, x, y }) => document.elementFromPoint(x, y) === outline);
    return free && ([free.x, free.y] as [number, number]);
  });

/**
 * Clicks only once two looks in a row find the same point, since a map that still moves would
 * slide away from under the click. Looks that give nothing, 120/210, 118/210 and 118/210 count as
 * false, false, false and true. The first look can't succeed, as there is no earlier place to
 * compare it with.
 */
const pickOutline = async (page: Page) => {
  let place: [x: number, y: number] | undefined;
  const hasComeToRest = async () => {
    const earlier = place;
    place = await findOutline(page);
    return place !== undefined && isDeepStrictEqual(earlier, place);
  };
  await expect.poll(hasComeToRest, { interval: 200, timeout: 10_000 }).toBe(true);
  if (place) await click(page, place);
};

const readNotice = (page: Page, text: string) => page.getByRole("alert").getByText(text).waitFor();
const closeNotice = (page: Page) => page.getByRole("alert").getByLabel("Close").click();

/** The server does what it is asked, but the page never hears of it. Once. */
const loseAnswer = async (page: Page, operation: string) => {
  let isLost = false;
  await page.route(`**${graphql}`, async (route) => {
    const isMeant = route.request().postDataJSON().operationName === operation;
    // `fallback` hands the request to routes set up earlier, and at last to the network. The first
    // test sets up two of these, and the later one sees each request first.
    if (isLost || !isMeant) return route.fallback();
    // Set before the request is awaited, so that a repeated one arriving meanwhile goes through.
    isLost = true;
    // The request really reaches the server here. Only then does the abort look like a broken
    // connection to the page.
    await route.fetch();
    return route.abort();
  });
};

it("draws a farm's first field, and stores it once however often a save fails", async () => {
  const page = await program.visit();
  await startFarm(page, "nora@example.com");
  await press(page, "Free form");
  await page.getByText("Click a corner of your field to start drawing").waitFor();
  // With the two corners further down this makes a rectangle of 200 by 150 pixels, which the click
  // on the first corner closes.
  await click(page, [500, 200], [700, 200]);
  await page.getByText("Good work! Click to add another point").waitFor();
  await click(page, [700, 350], [500, 350]);
  await page.getByText("Keep it up! Click your original point to finish").waitFor();
  await click(page, [500, 200]);

  await page.getByLabel("What do you call this field?").fill("Home Eighty");
  await page.getByLabel(/^What will you harvest/).fill("corn");
  await page.keyboard.press("Enter");
  const save = () => press(page, "Save My Field");

  const mend = program.fail("createField");
  await save();
  await readNotice(page, "There was an internal server error.");
  await closeNotice(page);
  mend();
  // The page could hide a half-finished save, so the server itself is asked.
  expect((await readFarm(page)).fields).toEqual([]);

  // A lost answer is asked for again by itself.
  await loseAnswer(page, "createField");
  // The field is stored by this save but its crop is turned down, which leaves the next save with
  // a field that already exists.
  const accept = program.refuse("CreateFieldCrop");
  await save();
  await readNotice(page, "An unexpected error occurred");
  await closeNotice(page);
  accept();

  // The new name must reach the field stored before. Creating another one would leave "Home
  // Eighty" beside "Home 80".
  await page.getByLabel("What do you call this field?").fill("Home 80");
  await loseAnswer(page, "CreateFieldCrop");
  await save();

  await page.getByText('Great job adding "Home 80" as your first field.').waitFor();
  const { fields, crops } = await readFarm(page);
  // An array given to `toMatchObject` must also agree in length, so this allows exactly one field,
  // whatever other properties it has.
  expect(fields).toMatchObject([{ name: "Home 80" }]);
  const cropYear = new Date().getFullYear();
  expect(crops).toEqual([{ cropYear, commodity: { name: "Corn" }, field: { name: "Home 80" } }]);

  await page
    .getByText(/ ac ● \d+-\d+% slopes/)
    .first()
    .waitFor();
  await page
    .getByRole("listitem")
    .filter({ hasText: `${cropYear - 1}` })
    .waitFor();
  await page.locator(".recharts-line").first().waitFor();
  // The closing map and the opening report save at the same moment.
  const readConfig = async () => (await page.request.get("/v2.0/config")).json();
  // Both values must stand in the same answer, which shows that neither save wiped out the other.
  await expect
    .poll(readConfig, { timeout: 10_000 })
    .toMatchObject({ did_onboarding: true, map_bounds: { zoom: 16 } });

  await press(page, "Go to Fields");
  await page.getByText("1 field, ").first().waitFor();
  await page.getByText("Home 80").waitFor();
});

it("picks outlines on a phone, tells of an overlap, and goes on to another field", async () => {
  const page = await program.visit({ width: 375 });
  await startFarm(page, "ida@example.com");
  await pickOutline(page);
  await press(page, "Edit Shape");
  await press(page, "Back");
  // Neither picking nor drawing leaves its own limit behind.
  const zoomOut = async () => {
    // Each poll zooms out one step further, until the map asks to zoom in again.
    await page.getByTitle("Zoom out").click();
    return page.getByText("Zoom in to locate your field").isVisible();
  };
  await expect.poll(zoomOut, { interval: 400, timeout: 10_000 }).toBe(true);
  // The map goes nowhere else while it zooms.
  await page.waitForTimeout(400);
  await findTown(page);

  await pickOutline(page);
  await page.getByLabel("What do you call this field?").fill("Creek");
  // Picked while the form is open, this outline joins the same field instead of starting another.
  await pickOutline(page);
  await press(page, "Save My Field");
  await page.getByText('Great job adding "Creek" as your first field.').waitFor();
  const { geometry } = (await readFarm(page)).fields[0];
  // The coordinates of a `MultiPolygon` hold one entry for each polygon, here one for each picked
  // outline.
  expect([geometry.type, geometry.coordinates.length]).toEqual(["MultiPolygon", 2]);

  await press(page, "Go to Fields");
  await press(page, "Add field");
  await page.getByText("Add Manually").click();
  await page.getByText("Select a shape or draw your own").waitFor();
  await press(page, "More options");
  await page.getByText("Draw square").click();
  await click(page, [80, 120], [300, 400]);
  await readNotice(page, "This shape overlaps with an existing boundary");
  // `count` looks once without waiting, so this holds for the moment the notice is up. The `fill`
  // after it waits until the form appears.
  expect(await page.getByLabel("What do you call this field?").count()).toBe(0);
  await page.getByLabel("What do you call this field?").fill("Whole Bend");
  // As easily happens with a swipe on the map.
  await page.goBack();
  // Staying must keep both the shape and the typed name, which the message after saving repeats.
  await press(page, "Keep Editing");
  await press(page, "Save My Field");
  await page.getByText(`You've successfully added the field "Whole Bend"`).waitFor();

  await press(page, "Add another field");
  await page.getByText("Select a shape or draw your own").waitFor();
  // The second round must start without the form of the field just saved.
  expect(await page.getByText("Save My Field").count()).toBe(0);
  // Nothing has changed since, so nothing is asked.
  await press(page, "Exit Field Adding");
  await page.getByText("2 fields, ").first().waitFor();
});
