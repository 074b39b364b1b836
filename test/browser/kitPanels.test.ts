/*
 * Tries the kit's popovers, menus, split button, drop-down and hint: how they open, what closes
 * them, where they are placed and where the focus goes. The test page is loaded again before each
 * test. It writes what happened into the element labelled "Events", one after the other, and the
 * tests compare that whole text, so an event that comes twice or not at all shows up.
 */
import type { Page } from "playwright-core";
import { beforeAll, beforeEach, describe, expect, it } from "vitest";
import { openTestPage } from "./support/openTestPage.ts";

/** Real clicks: only they travel on while React already draws, which a scripted click doesn't. */
describe("panels of the kit", () => {
  let page: Page;
  let address: string;

  beforeAll(async () => {
    const opened = await openTestPage("kitPanels");
    ({ page, address } = opened);
    // The test of the high menu measures against this height, and clicks at 900, 500 must fall
    // inside the window but beside the panels.
    await page.setViewportSize({ width: 1280, height: 600 });
    return opened.close;
  });

  beforeEach(async () => {
    await page.goto(address);
    // `isShown` doesn't wait, so the page has to be drawn before a test begins.
    await page.getByText("Lasting").waitFor();
  });

  const click = (text: string) => page.getByText(text, { exact: true }).click();
  // Answers at once, so a panel that closes late counts as still open.
  const isShown = (text: string) => page.getByText(text, { exact: true }).isVisible();
  const events = () => page.getByLabel("Events").innerText();

  it("opens a popover with one click and closes it with the next one, wherever that is", async () => {
    await click("Plain");
    expect(await isShown("Plain panel")).toBe(true);
    await click("Plain panel");
    expect([await isShown("Plain panel"), await events()]).toEqual([false, "closed"]);

    await click("Plain");
    // The click on the trigger must not close the panel and open it again. The events show one
    // "closed" from the round before and one from this.
    await click("Plain");
    expect([await isShown("Plain panel"), await events()]).toEqual([false, "closed closed"]);
  });

  it("leaves a lasting popover open for clicks inside, also on what they remove", async () => {
    await click("Lasting");
    // The clicked element is gone from the panel by the time the click has travelled on, so
    // looking for it inside the panel then would take it for a click outside.
    await click("Vanish");
    expect(await page.getByRole("dialog", { name: "Lasting" }).isVisible()).toBe(true);
    await page.mouse.click(900, 500);
    expect(await page.getByRole("dialog").isVisible()).toBe(false);
  });

  it("runs a row of an overflow menu and closes the menu", async () => {
    await page.getByRole("button", { name: "More options" }).first().click();
    await click("Delete");
    expect([await isShown("Delete"), await events()]).toEqual([false, "delete"]);
  });

  it("keeps a double click on a panel's row from what lies beneath", async () => {
    const beneath = page.getByLabel("Beneath");
    // Aims at a point instead of an element. If the first click closes the panel, the second one
    // lands on whatever lies at that point.
    const dblclick = async (name: string) => {
      const row = await page.getByRole("button", { name, exact: true }).boundingBox();
      if (!row) throw new Error("nothing drawn");
      await page.mouse.dblclick(row.x + row.width / 2, row.y + row.height / 2);
    };
    await page.getByRole("button", { name: "More options" }).first().click();
    await dblclick("Edit");
    await page.getByRole("button", { name: "More options" }).last().click();
    await dblclick("Assign work");
    await click("Question");
    await dblclick("OK");
    // Each row ran once, and the counter beneath got none of the second clicks.
    expect([await events(), await beneath.innerText()]).toEqual(["edit Assign work OK", "0"]);

    // An ordinary click still counts, so the zero above doesn't come from an area that is deaf to
    // clicks.
    await beneath.click({ position: { x: 700, y: 300 } });
    expect(await beneath.innerText()).toBe("1");
  });

  it("places a panel where there is room for it, its arrow beside the trigger", async () => {
    await click("Low");
    const trigger = await page.getByText("Low", { exact: true }).boundingBox();
    const panel = await page.getByRole("dialog").boundingBox();
    if (!trigger || !panel) throw new Error("nothing drawn");
    // The panel opens above its trigger with 8 pixels between: one from 300 with a height of 200
    // belongs to a trigger at 508. The precision of 0 allows less than half a pixel either way.
    expect(panel.y + panel.height + 8).toBeCloseTo(trigger.y, 0);
  });

  it("scrolls a menu that is higher than the window", async () => {
    await click("Crop 1");
    const panel = await page.getByRole("dialog").boundingBox();
    if (!panel) throw new Error("nothing drawn");
    expect(panel.y).toBeGreaterThanOrEqual(0);
    // Both edges lie within the window of 600, so the rest of the rows can only be reached by
    // scrolling inside the menu, as the click on "Crop 40" does.
    expect(panel.y + panel.height).toBeLessThanOrEqual(600);
    await click("Crop 40");
    expect(await events()).toBe("40");
  });

  it("opens by key, closes with Escape and gives the focus back", async () => {
    await page.getByRole("button", { name: "Lasting" }).focus();
    await page.keyboard.press("Enter");
    await page.keyboard.press("ArrowDown");
    expect(await page.locator(":focus").innerText()).toBe("Vanish");
    await page.keyboard.press("Escape");
    expect(await page.getByRole("dialog").isVisible()).toBe(false);
    // Removing the panel would otherwise leave the focus on the body.
    expect(await page.locator(":focus").innerText()).toBe("Lasting");
  });

  it("opens the list of a split button, and closes it with a row or a click beside it", async () => {
    const toggle = page.getByRole("button", { name: "More options" }).last();
    const row = page.getByRole("button", { name: "Assign work" });
    await toggle.click();
    await row.click();
    expect([await row.isVisible(), await events()]).toEqual([false, "Assign work"]);
    await toggle.click();
    expect(await row.isVisible()).toBe(true);
    await page.mouse.click(900, 500);
    expect(await row.isVisible()).toBe(false);

    await toggle.press("Enter");
    // Moves the focus off the toggle, so that Escape is pressed elsewhere and has to bring it
    // back.
    await page.keyboard.press("Tab");
    await page.keyboard.press("Escape");
    expect(await row.isVisible()).toBe(false);
    expect(await toggle.evaluate((button) => button === document.activeElement)).toBe(true);
  });

  it("keeps a drop-down open until a link is followed or a click falls beside it", async () => {
    const panelIsGone = () => page.getByText("Plain text").waitFor({ state: "detached" });
    await click("Alerts");
    // A click on text that isn't a link must leave the panel open, or the link wouldn't be there
    // for the next click.
    await click("Plain text");
    // The click falls on something within the link, so the panel has to recognise the link around
    // it.
    await click("Part of a link");
    await panelIsGone();
    expect(page.url()).toContain("#followed");

    await click("Alerts");
    await page.getByText("Plain text").waitFor();
    await page.mouse.click(900, 500);
    await panelIsGone();
  });

  it("shows a hint while the pointer is over its text", async () => {
    await page.getByText("Hover here").hover();
    await page.getByText("A hint").waitFor();
    // Nothing waits here, so the hint has to be gone as soon as the pointer has left.
    await page.mouse.move(900, 500);
    expect(await isShown("A hint")).toBe(false);
  });
});
