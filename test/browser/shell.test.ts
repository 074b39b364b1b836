/*
 * Checks what surrounds the pages: the menu and drawer, the alerts, the user's menu, the banner,
 * the crop year's arrows and the alerts that pop up. Each test opens its own page at the window
 * width it needs, on one program shared by all of them. Some tests change an answer of the server
 * on its way to the page, to get a long address, a banner or a fresh alert that the starting data
 * needn't contain. Those routes are set before the first navigation, so that they catch the first
 * request too.
 */
import type { Page } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;
const email = "ruth@example.com";

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

const link = (page: Page, name: string) => page.getByRole("link", { name, exact: true });
/** Waits until the menu marks the section as the open one. */
const findSection = (page: Page, name: string) =>
  page.locator("[aria-current=page]").filter({ hasText: name }).waitFor();
const readHash = (page: Page) => page.evaluate(() => location.hash);

it("leads a phone's user through the bar and the drawer, and back", async () => {
  const page = await program.visit({ width: 375, email });
  await page.goto("/");
  await findSection(page, "Fields");
  await link(page, "More…").click();
  await link(page, "Scouting").click();
  await expect.poll(() => readHash(page)).toBe("#scouting");
  // The link must be gone altogether, which shows that choosing a section has shut the drawer.
  await link(page, "Reports").waitFor({ state: "detached" });

  await page.goto("/#scouting/add");
  await link(page, "Back").click();
  await expect.poll(() => readHash(page)).toBe("#scouting");
  expect(await link(page, "More…").isVisible()).toBe(true);
});

it("takes a dismissed alert off every screen, and closes the user's menu with the next page", async () => {
  const page = await program.visit({ email });
  await page.goto("/#scouting");
  await page.getByRole("button", { name: "Alerts" }).click();
  const dismiss = page.getByRole("button", { name: "Dismiss", exact: true });
  await dismiss.first().click();
  // The number rests on the program's starting data: four are left after one was dismissed. The
  // page with all alerts must show the same four, not bring the fifth back.
  await expect.poll(() => dismiss.count()).toBe(4);
  await page.getByRole("link", { name: "View all alerts" }).click();
  await page.getByRole("heading", { name: "Alerts", level: 1 }).waitFor();
  expect(await dismiss.count()).toBe(4);

  await page.getByRole("button", { name: "User menu" }).click();
  await link(page, "Connections").click();
  await expect.poll(() => readHash(page)).toBe("#settings/connections");
  // This button stands for the whole menu, which must not stay open over the new page.
  await page.getByRole("button", { name: "Sign out" }).waitFor({ state: "detached" });
});

it("keeps the user's menu inside a phone's window, however long the mail address", async () => {
  const page = await program.visit({ width: 375, email });
  await page.route("/v2.0/users/me", async (route) => {
    const response = await route.fetch();
    const user = await response.json();
    // Only the address is replaced, the rest of the user stays real. Twelve times five letters and
    // the ending make 72 characters.
    await route.fulfill({ json: { ...user, email: `${"ruth.".repeat(12)}@example.com` } });
  });
  await page.goto("/#map");
  await page.getByRole("button", { name: "User menu" }).click();
  const panel = await page.getByRole("button", { name: "Sign out" }).boundingBox();
  // A panel too wide for the window would begin left of its edge, with a negative x. With no box
  // at all the value is undefined, which fails as well.
  expect(panel?.x).toBeGreaterThan(0);
});

it("keeps a closed banner closed after a reload", async () => {
  const page = await program.visit({ email });
  const announcement = {
    id: "news",
    message: "**Land costs** are here.",
    dismissKey: "sawLandCosts",
  };
  await page.route("/release-flags.json", (route) =>
    route.fulfill({ json: { "announcement-banner": announcement } }),
  );
  await page.goto("/#reports");
  const banner = page.getByText("are here.");
  await banner.waitFor();
  // Listens before the click, since the answer could otherwise arrive unnoticed.
  const saved = page.waitForResponse(
    (answer) => answer.request().method() === "POST" && /config/.test(answer.url()),
  );
  await page.getByRole("complementary").getByRole("button", { name: "Close" }).click();
  await banner.waitFor({ state: "detached" });
  // A reload during the request could cancel it, and then the server would not know that the
  // banner was closed.
  await saved;

  // The banner waits for what the farm knows of closed ones.
  const known = page.waitForResponse(
    (answer) => answer.request().method() === "GET" && /config/.test(answer.url()),
  );
  await page.reload();
  await findSection(page, "Reports");
  await known;
  // A banner that is merely late would also count as zero. Half a second after the answer gives a
  // wrong one time to show up.
  await page.waitForTimeout(500);
  expect(await banner.count()).toBe(0);
});

it.each(["marketing", "products", "fields"])(
  "shows both arrows of the crop year on the smallest phone at #%s",
  async (address) => {
    const page = await program.visit({ width: 320, email });
    await page.goto(`/#${address}`);
    const box = await page.getByRole("button", { name: "Next year" }).boundingBox();
    // The right edge counts: a button of 36 pixels at x 280 ends at 316 and passes, at x 290 it
    // ends at 326 and fails. A missing box gives null, which fails too.
    expect(box && box.x + box.width).toBeLessThan(320);
  },
);

it("lets a new alert pop up above the button that saves a form, not over it", async () => {
  const page = await program.visit({ width: 1100, email });
  await page.route("**/graphql", async (route) => {
    // Different queries share this address, so the right one is found by its name in the body. A
    // request without a body goes straight on.
    if (!route.request().postData()?.includes('"getUserNotifications"')) return route.continue();
    const response = await route.fetch();
    const { data } = await response.json();
    // Stays for long, as the test may be slow.
    const created = new Date(Date.now() + 60_000).toISOString();
    // The first real alert serves as the model and becomes the only one, with nothing but its time
    // changed.
    const notifications = [{ ...data.notifications[0], created }];
    await route.fulfill({ response, json: { data: { notifications } } });
  });
  await page.goto("/#land_costs/add");
  // The alert has to be there before the button is tested, or there would be nothing that could
  // cover it.
  await page.getByRole("region", { name: "New alerts" }).getByRole("article").waitFor();
  const save = page.getByRole("button", { name: "Save agreement" });
  await save.evaluate((button) => button.scrollIntoView({ block: "center" }));
  const isUncovered = () =>
    save.evaluate((button) => {
      const { height, width, x, y } = button.getBoundingClientRect();
      // Asks which element lies on top at the button's middle. Text or an icon inside the button
      // counts as the button; an alert over it doesn't, nor does a point outside the window, which
      // gives null.
      return button.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    });
  await expect.poll(isUncovered).toBe(true);
});
