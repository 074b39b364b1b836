/*
 * Drives the scouting notes in a real browser, once by writing a new note on a phone and once by
 * moving the pin of an existing one. The clicks go through the screens, while the results are read
 * from the notes API by requests sent from the same page. Both tests share one running program, so
 * what the first stores is still there for the second. That is why counts and places are compared
 * with values read earlier in the same test and not with fixed ones.
 */
import type { Page, Route } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;

beforeAll(async () => {
  program = await openProgram();
  // Vitest runs a function returned from beforeAll as the teardown, so the program closes after
  // the last test here.
  return program.close;
});

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

const readNotes = (page: Page) =>
  page.evaluate(async () => (await fetch("/v2.0/api/notes")).json()) as Promise<
    { field_id: number; geometry: { coordinates: number[] }; images: unknown[]; notes: string }[]
  >;

/**
 * The name is handed over as an argument because the function runs in the browser, where the
 * test's own variables don't exist. Gives undefined when no field has the name.
 */
const findField = (page: Page, name: string) =>
  page.evaluate(async (name) => {
    const response = await fetch("/v2.0/grain-marketing/graphql", {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body: JSON.stringify({ query: "{ getFields { id name centroid } }" }),
    });
    const { data } = await response.json();
    return data.getFields.find((field: { name: string }) => field.name === name);
  }, name);

/** The farm does as it is asked, and the first answer is lost on the way. */
const loseFirstAnswer = (page: Page, address: string) => {
  // Each call has its own flag, so two addresses each lose one answer. Only a POST uses it up:
  // reading the notes from the same address passes untouched.
  let isLost = false;
  return page.route(address, async (route: Route) => {
    if (isLost || route.request().method() !== "POST") return route.continue();
    isLost = true;
    // The request must reach the server before the abort. Without this line nothing would be
    // stored the first time, and a repeated attempt could not reveal a double note.
    await route.fetch();
    return route.abort();
  });
};

it("writes a note in the field on a phone, on a line that fails, and stores it once", async () => {
  const page = await program.visit({ email: "ruth@example.com", width: 375 });
  await page.goto("/#scouting");
  const { centroid, id } = await findField(page, "Home Quarter");
  const [longitude, latitude] = centroid.coordinates;
  await page.context().grantPermissions(["geolocation"]);
  await page.context().setGeolocation({ latitude, longitude });
  const before = (await readNotes(page)).length;
  await loseFirstAnswer(page, "**/v2.0/files?*");
  await loseFirstAnswer(page, "**/v2.0/api/notes");

  await page.getByRole("link", { name: "Add Note" }).click();
  await page.getByPlaceholder("Write note here...").fill("Fence is down");
  await page.locator("#date").fill(new Date().toISOString().slice(0, 10));
  // The wait has to begin before the click, or the event could pass before anybody listens.
  const [chooser] = await Promise.all([
    page.waitForEvent("filechooser"),
    button(page, "Add files").click(),
  ]);
  await chooser.setFiles(["location", "icon-locate-me"].map((n) => `public/images/map/${n}.png`));

  // The map knows the position as soon as the phone has told it.
  await button(page, "Add Location...").click();
  const mark = page.locator(".leaflet-marker-icon[src*=location]");
  await expect
    .poll(async () => {
      await button(page, "Find my current location").click();
      return mark.isVisible();
    })
    .toBe(true);
  await page.waitForTimeout(400);
  // The middle of the phone's width, 187 of 375. The coordinates checked at the end depend on this
  // tap.
  await page.touchscreen.tap(187, 400);
  await button(page, "Set Location").click();
  await page.getByText("Home Quarter").waitFor();
  await button(page, "Remove icon-locate-me.png").waitFor();
  // A double click adds a second way to store the note twice, next to the lost answer.
  await button(page, "Save").dblclick();

  await page.getByText("Add Note").waitFor();
  await page.mouse.wheel(0, 9000);
  await page.getByRole("link", { name: "Fence is down" }).waitFor();
  const notes = await readNotes(page);
  expect(notes).toHaveLength(before + 1);
  // Relies on the API listing the newest note last.
  expect(notes.at(-1)).toMatchObject({ field_id: id, notes: "Fence is down" });
  expect(notes.at(-1)?.images).toHaveLength(2);
  const [lng, lat] = notes.at(-1)?.geometry.coordinates ?? [];
  // Three digits allow a difference below 0.0005 degrees. If the note is missing, both values are
  // undefined and the check fails.
  expect(lng).toBeCloseTo(longitude, 3);
  expect(lat).toBeCloseTo(latitude, 3);
});

it("moves the place of a note by dragging its pin, and keeps its field", async () => {
  const page = await program.visit({ email: "ruth@example.com" });
  // Older addresses.
  await page.goto("/#notes/add?field_id=7");
  // The old address has to lead to the new one with its query intact.
  await page.waitForURL(/#scouting\/add\?field_id=7$/);
  await page.goto("/#notes");
  await page.getByRole("link", { name: /^Water stands/ }).click();
  await button(page, "Change location").click();
  const pin = page.locator(".leaflet-marker-icon.layer-info");
  await pin.waitFor();
  // Measured before the drag, as isMoved counts from this x.
  const { x, y } = (await pin.boundingBox()) ?? { x: 0, y: 0 };
  await page.mouse.move(x + 10, y + 10);
  await page.mouse.down();
  // The pin is held 10 pixels inside its corner and moved from x + 10 to x + 110, thus by 100. The
  // steps send moves in between, as a hand would.
  await page.mouse.move(x + 110, y + 10, { steps: 5 });
  await page.mouse.up();
  const isMoved = async () => ((await pin.boundingBox())?.x ?? 0) - x;
  // A precision of -1 allows a difference of less than 5 pixels, so 97 passes and 94 doesn't.
  expect(await isMoved()).toBeCloseTo(100, -1);
  const findNote = async () =>
    (await readNotes(page)).filter(({ notes }) => notes?.startsWith("Water stands"))[0];
  // Has to be read before Save, while the server still holds the old place.
  const before = await findNote();
  await button(page, "Set Location").click();
  await button(page, "Save").click();

  await expect.poll(() => page.url()).toMatch(/#scouting$/);
  const after = await findNote();
  expect(after.field_id).toBe(before.field_id);
  // A drag to the right is a move to the east: the longitude grows and the latitude stays.
  expect(after.geometry.coordinates[0]).toBeGreaterThan(before.geometry.coordinates[0]);
  expect(after.geometry.coordinates[1]).toBeCloseTo(before.geometry.coordinates[1], 5);
});
