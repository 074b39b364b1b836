/*
 * Tries the kit's number and date inputs, radio buttons, tables and long menu with real keys,
 * pastes and wheel turns. The tests share one page, which is loaded again before each of them,
 * with the caret put into Price. What the inputs hand on is read from the element labelled
 * "Reported", so a test sees the value as the surrounding form gets it.
 */
import type { Page } from "playwright-core";
import { beforeAll, beforeEach, describe, expect, it } from "vitest";
import { openTestPage } from "./support/openTestPage.ts";

describe("forms and tables of the kit", () => {
  let page: Page;
  let address: string;

  beforeAll(async () => {
    const opened = await openTestPage("kitForms");
    ({ page, address } = opened);
    // Without this the browser wouldn't let the page write to the clipboard, which `paste` does
    // before it presses the keys.
    await page.context().grantPermissions(["clipboard-read", "clipboard-write"]);
    return opened.close;
  });

  beforeEach(async () => {
    await page.goto(address);
    await page.getByLabel("Price").click();
  });

  const reported = () => page.getByLabel("Reported").innerText();
  const paste = async (text: string) => {
    await page.evaluate((copied) => navigator.clipboard.writeText(copied), text);
    await page.keyboard.press("Control+V");
  };

  it("takes a number from the clipboard without the blanks in it, and leaves the caret behind it", async () => {
    await paste("12 500");
    expect(await reported()).toBe("12500 undefined");
    // The dollar amount is refused whole and the 12500 stays. That ".25" then makes 12500.25 shows
    // that the caret still stood at the end.
    await paste("$5");
    await page.keyboard.type(".25");
    expect(await reported()).toBe("12500.25 undefined");
    await page.keyboard.press("Home");
    await page.keyboard.type("34");
    expect(await reported()).toBe("3412500.25 undefined");
  });

  it("reports a typed day once its year is whole", async () => {
    await page.getByLabel("Day").click();
    // These digits fill month 07, day 04 and only 202 of the year, so there is no date yet. The 5
    // completes 2025.
    await page.keyboard.type("0704202");
    expect(await reported()).toBe("undefined");
    await page.keyboard.type("5");
    expect(await reported()).toBe("2025-07-04");

    // The click near the left edge starts over at the month. With slashes, a short month and a
    // short year, "6/15/27" is read after leaving the input as 2027-06-15.
    await page.getByLabel("Day").click({ position: { x: 24, y: 18 } });
    await page.keyboard.type("6/15/27");
    await page.getByLabel("Price").click();
    expect(await reported()).toBe("2027-06-15");
  });

  it("clears a single choice by key, as a click does", async () => {
    const seed = page.getByRole("radio", { name: "Seed" });
    // A plain radio button stays checked when Space is pressed on it again, so the kit has to do
    // the clearing.
    await seed.press("Space");
    expect(await seed.isChecked()).toBe(false);
    await seed.press("Space");
    expect(await seed.isChecked()).toBe(true);
  });

  it("leaves the figures beside a long name in sight", async () => {
    const cost = await page.getByRole("cell", { name: "$52.00" }).boundingBox();
    // The right edge of the cell must lie within the window's 1280. For a cell that isn't drawn
    // the sum is NaN, which fails too.
    expect(Number(cost?.x) + Number(cost?.width)).toBeLessThanOrEqual(1280);
  });

  it("draws the rows of a long table as they are scrolled to, in columns that keep still", async () => {
    const isShown = (name: string) => page.getByRole("cell", { name, exact: true }).isVisible();
    const widthOf = async (name: string) =>
      (await page.getByRole("columnheader", { name }).boundingBox())?.width;

    await page.getByRole("button", { name: "Field" }).click();
    await page.getByRole("cell", { name: "Field 0", exact: true }).waitFor();
    const width = await widthOf("Acres");
    expect(await isShown("Field 4999")).toBe(false);

    await page.evaluate(() => scrollTo(0, document.documentElement.scrollHeight));
    await page.getByRole("cell", { name: "Field 4999", exact: true }).waitFor();
    // Other rows are drawn now, with longer names in them, and the column must keep the width
    // measured before scrolling.
    expect([await isShown("Field 0"), await widthOf("Acres")]).toEqual([false, width]);
  });

  it("reaches every option of a long menu by keys and by the wheel", async () => {
    const chooser = page.getByRole("combobox", { name: "Field" });
    const options = page.getByRole("option");
    await chooser.press("ArrowDown");
    // Only a part of the options is in the document, so End has to reach one that wasn't drawn
    // before.
    expect(await options.count()).toBeLessThan(100);
    await page.keyboard.press("End");
    await page.getByRole("option", { name: "Field 4993", exact: true }).waitFor();
    await page.keyboard.press("Escape");

    await chooser.press("ArrowDown");
    // The wheel acts on what lies under the pointer, which therefore has to be over the menu.
    await options.first().hover();
    const wanted = page.getByRole("option", { name: "Field 2100", exact: true });
    await expect
      .poll(async () => {
        // Each poll turns the wheel once more, until the wanted option gets drawn.
        await page.mouse.wheel(0, 1000);
        return wanted.count();
      })
      .toBe(1);
    await wanted.click();
    await page.getByText("Field 2100", { exact: true }).first().waitFor();
  });
});
