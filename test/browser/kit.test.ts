/*
 * Tries the kit's modals, toasts, full screen, menus and long lists on a test page in a real
 * browser. Apart from one modal test that launches its own browser, the tests share a single page,
 * and `openSection` loads it anew before each of them with the section named in the hash. The
 * viewport outlives such a load, so a test that changes it has to set it back.
 */
import type { Page } from "playwright-core";
import { beforeAll, beforeEach, describe, expect, it, onTestFinished } from "vitest";
import { launchChromium } from "../chromium.ts";
import { openTestPage } from "./support/openTestPage.ts";

let page: Page;
let address: string;

beforeAll(async () => {
  const opened = await openTestPage("kit");
  ({ page, address } = opened);
  return opened.close;
});

/** Loads the page anew, so that nothing of an earlier test is left on it. */
const openSection = async (section: string) => {
  // Going to an address that differs only in its hash doesn't load the document again. The blank
  // page in between forces it.
  await page.goto("about:blank");
  await page.goto(`${address}#demo/kit?section=${section}`);
  await page.getByRole("region").first().waitFor();
};

const button = (name: string) => page.getByRole("button", { name, exact: true });
const dialog = (name: string) => page.getByRole("dialog", { name });
const focusedText = () => page.locator(":focus").innerText();

/**
 * Turns the wheel and tells whether the page stayed at the top. It expects to start there, and a
 * page that isn't held is left scrolled, so a check that should give false comes last.
 */
const isPageStill = async () => {
  await page.mouse.move(20, 700);
  await page.mouse.wheel(0, 300);
  // The wheel call returns before the scrolling is done.
  await page.waitForTimeout(100);
  return page.evaluate(() => window.scrollY === 0);
};

describe("modals", () => {
  beforeEach(() => openSection("modal"));

  it("hold the page and the focus, and give both back", async () => {
    await button("Edit field").click();
    expect(await isPageStill()).toBe(true);
    // Going backwards from where the dialog puts the focus leads to its last button, and Tab then
    // leads round to the one that closes it. The focus never gets out to the page.
    await page.keyboard.press("Shift+Tab");
    expect(await focusedText()).toBe("Delete");
    await page.keyboard.press("Tab");
    await page.keyboard.press("Enter");
    expect(await dialog("Edit field").isVisible()).toBe(false);
    expect(await focusedText()).toBe("Edit field");
    expect(await isPageStill()).toBe(false);
  });

  it("stay open for Escape and a click beside them", async () => {
    await button("Edit field").click();
    await page.keyboard.press("Escape");
    await page.mouse.click(20, 700);
    expect(await dialog("Edit field").isVisible()).toBe(true);
  });

  it("keep what was typed while a second one is shown", async () => {
    await button("Edit field").click();
    await page.getByLabel("Name").fill("South 40");
    await button("Add crop").click();
    expect(await dialog("Edit field").isVisible()).toBe(false);
    // Escape closes this second dialog, and the first one comes back with its text and with the
    // focus on the button that opened the second.
    await page.keyboard.press("Escape");
    expect(await page.getByLabel("Name").inputValue()).toBe("South 40");
    expect(await focusedText()).toBe("Add crop");
  });

  it("scroll by themselves when taller than the screen", async () => {
    await button("Show loads").click();
    await page.mouse.move(640, 400);
    await page.mouse.wheel(0, 5000);
    await page.getByText("Close", { exact: true }).last().click();
    expect(await dialog("Loads").isVisible()).toBe(false);
  });

  it("are as wide as a phone, and start at its top", async () => {
    await page.setViewportSize({ width: 375, height: 700 });
    await button("Edit field").click();
    expect(await dialog("Edit field").boundingBox()).toMatchObject({ x: 0, y: 0, width: 375 });
    // The tests that follow use the same page and count on this size.
    await page.setViewportSize({ width: 1280, height: 800 });
  });

  it("leave the page where it is when its scroll bar goes", async () => {
    // Playwright hides scroll bars in headless Chromium, so this needs a browser started without
    // that flag.
    const browser = await launchChromium({ ignoreDefaultArgs: ["--hide-scrollbars"] });
    onTestFinished(() => browser.close());
    const desktop = await browser.newPage({ viewport: { width: 1280, height: 400 } });
    await desktop.goto(`${address}#demo/kit?section=modal`);
    const opener = desktop.getByRole("button", { name: "Show loads" });
    await opener.scrollIntoViewIfNeeded();
    const place = await opener.boundingBox();
    // Makes sure the bar takes up room. Otherwise nothing could shift and the comparison would
    // prove nothing.
    expect(await desktop.evaluate(() => document.body.offsetWidth)).toBeLessThan(1280);

    await opener.click();
    await desktop.getByRole("dialog").waitFor();
    // If the width of the bar weren't made up for, centred content would move: by 7.5 pixels for a
    // bar of 15.
    expect(await opener.boundingBox()).toEqual(place);
  });
});

it("shows a toast above a sheet over the whole window, until its cross is clicked", async () => {
  await openSection("toast");
  await button("Error").click();
  // Changes the section in place, because `openSection` would load the page anew and lose the
  // toast.
  await page.evaluate(() => {
    window.location.hash = "#demo/kit?section=fullscreen";
  });
  await button("Open sheet").click();
  // Playwright refuses to click what another element covers, so the click itself shows that the
  // toast lies above the sheet.
  await page.getByRole("alert").getByRole("button", { name: "Close" }).click();
  expect(await page.getByRole("alert").count()).toBe(0);
  await button("Close sheet").click();
});

it("fills the device's screen and leaves it again", async () => {
  await openSection("fullscreen");
  expect(await page.getByRole("heading", { name: "North 40" }).count()).toBe(0);
  await button("Fill the screen").click();
  await page.getByRole("heading", { name: "North 40" }).waitFor();
  await button("Close").click();
  await page.getByRole("heading", { name: "North 40" }).waitFor({ state: "detached" });
});

it("picks from menus with one click each", async () => {
  await openSection("dropdown");
  await button("Acres").click();
  await button("Planting date").click();
  expect(await page.getByRole("dialog").count()).toBe(0);
  // The trigger now bears the name of the picked row, and no panel is left open.
  expect(await button("Planting date").isVisible()).toBe(true);
});

it("scrolls up a long list of mixed heights without a jump, and keeps the item used last", async () => {
  await openSection("table");
  await button("Show 8,000 cards").click();
  await button("More options").first().focus();
  // The browser's own scroll anchoring would hide a jump, so it is turned off and the list has to
  // keep still by itself.
  await page.addStyleTag({ content: "html, body { overflow-anchor: none }" });
  await page.evaluate(() => window.scrollTo(0, 300_000));
  await page.waitForTimeout(300);

  // Which cards are drawn changes with each step, so one card is followed by its index and not by
  // its place among them.
  const position = await page.locator("[data-index]").nth(14).getAttribute("data-index");
  const card = page.locator(`[data-index="${position}"]`);
  const getTop = async () => (await card.boundingBox())?.y ?? 0;
  for (let step = 0; step < 8; step++) {
    const before = await getTop();
    await page.evaluate(() => window.scrollBy(0, -80));
    await page.waitForTimeout(50);
    // Scrolling up by 80 moves the card down by 80: from 400 to 480 leaves 0. Less than 2 pixels
    // are allowed for rounding.
    expect(Math.abs((await getTop()) - before - 80)).toBeLessThan(2);
  }
  // The button focused at the start is far above the window by now, yet its card must still be in
  // the document to keep the focus.
  expect(await page.locator(":focus").getAttribute("aria-label")).toBe("More options");
});

it("scrolls a long table as far as the wheel turns, and keeps the focus near a deleted row", async () => {
  await openSection("table");
  await button("Show 5,000 fields").click();
  await page.mouse.move(640, 400);
  for (let turn = 0; turn < 6; turn++) {
    await page.mouse.wheel(0, 500);
    await page.waitForTimeout(50);
  }
  // Six turns of 500 make 3000. A list that corrects its position against the wheel would fall
  // short.
  expect(await page.evaluate(() => window.scrollY)).toBeGreaterThan(2900);

  const row = page.locator("tbody[data-index]").nth(20);
  await row.getByRole("button").click();
  await page.keyboard.press("ArrowDown");
  // The focused row names what it deletes, so "Delete Field 7" leaves "Field 7" to wait for.
  const name = (await page.locator(":focus").innerText()).replace("Delete ", "");
  await page.keyboard.press("Enter");
  await page.getByText(name, { exact: true }).waitFor({ state: "detached" });
  // When the focused element is removed the browser drops the focus to the body, so the table has
  // to pass it on to another row.
  expect(await page.locator("tr:focus, tr :focus").count()).toBe(1);
});
