/*
 * Adds a product to a newly logged activity in two ways, by keyboard on a wide page and by finger
 * on a narrow one. Both tests start from openInputs, which leaves the form open with a new input,
 * and both reach the dialog for a custom product. The keyboard test also depends on where the
 * focus lands after each step.
 */
import type { Page } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

const openInputs = async (width: number) => {
  const page = await program.visit({ email: "ruth@example.com", width });
  await page.goto("/#activity");
  await page.getByRole("button", { name: "Log activity" }).first().click();
  await page.getByRole("combobox").first().click();
  await page.keyboard.type("Spray");
  await page.keyboard.press("Enter");
  await page.getByRole("button", { name: "Add input" }).click();
  return page;
};

const search = (page: Page) => page.getByRole("combobox", { name: "Input", exact: true });
const editor = (page: Page) => page.getByRole("dialog", { name: "Add Product" });

it("describes a missing chemical by keyboard alone, and goes on with its amount", async () => {
  const page = await openInputs(1280);
  const { keyboard } = page;
  // Presses Tab until the focused element's whole text equals the name. It looks before it
  // presses, so an element that already has the focus is found without a Tab, and after 20 stops
  // it gives up.
  const reach = async (name: string) => {
    for (let stop = 0; stop < 20; stop++) {
      if ((await page.evaluate(() => document.activeElement?.textContent)) === name) return;
      await keyboard.press("Tab");
    }
    throw new Error(`Tab doesn't lead to ${name}`);
  };

  // Nothing is focused beforehand: the new input's search must have taken the focus by itself.
  await keyboard.press("ArrowDown");
  await page.getByText("products used by you").waitFor();
  await reach("Create a custom input");
  await keyboard.press("Enter");
  await editor(page).getByLabel("Type", { exact: true }).focus();
  await keyboard.type("Chemical");
  await reach("Save Chemical");
  await keyboard.press("Enter");
  // The focus is on the first wrong entry.
  await editor(page).getByText("This field is required").first().waitFor();
  await keyboard.type("Ditch Clean");
  await editor(page).getByLabel("Unit Type").focus();
  await keyboard.type("Volume");
  await editor(page).getByLabel("Chemical Type").focus();
  await keyboard.type("Herbicide");
  await reach("Save Chemical");
  await keyboard.press("Enter");
  await editor(page).waitFor({ state: "detached" });
  await page.getByText("Ditch Clean").waitFor();
  // One Tab must lead from the product just created to its amount; the typed number would land
  // elsewhere if the closing dialog lost the focus.
  await keyboard.press("Tab");
  await keyboard.type("1.5");
  expect(await page.getByLabel("Amount").inputValue()).toBe("1.5");
});

it("complains of nothing while a finger is still choosing", async () => {
  const page = await openInputs(375);
  await search(page).tap();
  await page.getByRole("tab", { name: "CHEM" }).tap();
  await page.getByRole("tab", { name: "CHEM", selected: true }).waitFor();
  // count() doesn't wait, so the selected tab is awaited first; by then a complaint about leaving
  // the search would have had its occasion.
  expect(await page.getByText("Input product is a required field").count()).toBe(0);
  await page.getByRole("button", { name: "Create a custom input" }).tap();
  await editor(page).waitFor();
});
