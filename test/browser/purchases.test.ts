/*
 * Logs purchases through the form, mostly by keyboard, and checks them in the product list and in
 * a product's own page. The helpers rely on the focus: typeLine begins in a row's product search
 * and moves on with Tab, and choose works on whichever list is focused. The other tests press and
 * tap by coordinates, since they are about layout that moves between press and release or under a
 * finger.
 */
import type { Page } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { lastYear, openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

/**
 * Changes products behind the form's back. The fetch runs inside the page, so the relative path
 * and the cookies are those of the signed-in user.
 */
const sendProduct = (page: Page, method: string, path: string, product?: object) =>
  page.evaluate(
    async ([method, path, body]) => {
      const headers = { "Content-Type": "application/json" };
      const response = await fetch(`/v2.0/api/products${path}`, { body, headers, method });
      // Object() turns a null answer into an empty object, so reading a property of the result
      // doesn't throw.
      return Object(await response.json());
    },
    [method, path, product && JSON.stringify(product)] as const,
  );

/** Opens the list that has the focus, and goes down to an option. */
const choose = async (page: Page, name: string) => {
  await page.keyboard.press("ArrowDown");
  // The word boundary keeps "ton" from matching an option that begins with a longer word, such as
  // "tons".
  const wanted = page.getByRole("option", { name: new RegExp(`^${name}\\b`) }).last();
  const id = await wanted.getAttribute("id");
  for (let step = 0; step < 12; step++) {
    // The focus stays on the field while the arrows move through the options;
    // aria-activedescendant holds the id of the one currently marked.
    const current = await page.evaluate(() =>
      document.activeElement?.getAttribute("aria-activedescendant"),
    );
    if (current === id) return page.keyboard.press("Enter");
    await page.keyboard.press("ArrowDown");
  }
  throw new Error(`The arrow keys don't lead to ${name}`);
};

interface Line {
  product: string;
  amount: string;
  cost: string;
  /** Seed comes in the bags of its crop. */
  unit?: string;
}

/** Fills the row whose search for a product has the focus, by keyboard alone. */
const typeLine = async (page: Page, { amount, cost, product, unit }: Line) => {
  const { keyboard } = page;
  await keyboard.type(product);
  await page.getByRole("option", { name: product }).first().waitFor();
  await keyboard.press("Enter");
  await keyboard.press("Tab");
  await keyboard.type(amount);
  await keyboard.press("Tab");
  // The unit comes between amount and cost. A row without one passes over it with the Tab below
  // and keeps the unit already set.
  if (unit) await choose(page, unit);
  await keyboard.press("Tab");
  await keyboard.type(cost);
  await keyboard.press("Tab");
  await choose(page, "/ unit");
};

const cellsOf = (page: Page, name: string) =>
  page
    .getByRole("row", { name: new RegExp(`^${name}`) })
    .getByRole("cell")
    .allInnerTexts();

it("logs seed in bags, nitrogen by the ton and a herbicide by the jug, which has gone", async () => {
  const page = await program.visit({ cropYear: lastYear, email: "ruth@example.com" });
  await page.goto("/#products");
  await page.getByText("Tasselshield").waitFor();
  const jug = await sendProduct(page, "POST", "", {
    chemical_type: "herbicide",
    name: "Fencerow jug",
    type: "chemical",
    unit_type: "volume",
  });

  const { keyboard } = page;
  await button(page, "Log new purchase").press("Enter");
  await page.getByLabel("Purchase date").waitFor();
  // Digits alone suffice, as the date field moves from month to day to year; the list shows them
  // later as 03/02/2026.
  await keyboard.type("03022026");
  await page.getByLabel("Vendor (optional)").focus();
  await keyboard.type("Elm Street Supply");
  await keyboard.press("Tab");
  await typeLine(page, { product: "H105-31", amount: "40", cost: "285.55" });
  await button(page, "Add input").press("Enter");
  await typeLine(page, { product: "UAN 28%", amount: "24.37", cost: "361.37", unit: "ton" });
  await button(page, "Add input").press("Enter");
  await typeLine(page, { product: "Fencerow", amount: "5", cost: "48.2", unit: "gallon" });
  // The jug is deleted after its row is filled in, so the form still offers a product that the
  // server no longer has.
  await sendProduct(page, "DELETE", `/${jug.id}`);
  await button(page, "Log purchases").press("Enter");

  await page.getByText("This input is no longer available.").waitFor();
  await page.getByText(/^Logged: H105-31, UAN 28%\./).waitFor();
  // The two logged rows have left the form, and the refused one stays with its amount.
  expect(await page.getByLabel("Amount").count()).toBe(1);
  await page.getByRole("dialog").locator("button", { hasText: "Close" }).press("Enter");
  const sent = program.requests.filter(({ operation }) => operation === "createProductPurchase");
  // Three rows make three requests, so the refusal led to no second attempt for the others.
  expect(sent).toHaveLength(3);

  // After a reload the list can't rest on what the form kept in memory.
  await page.reload();
  await page.getByText("UAN 28%").waitFor();
  // 24.37 tons at $361.37 make 8,806.5869, shown as $8,806.59. The product's own page below rounds
  // further, to 24.4 and $8,807.
  expect((await cellsOf(page, "UAN 28%")).slice(-2)).toEqual(["$361.37", "$8,806.59"]);
  expect((await cellsOf(page, "H105-31")).slice(-2)).toEqual(["$285.55", "$11,422.00"]);
  expect(await page.getByText("Fencerow").count()).toBe(0);

  await page.getByRole("row", { name: /^UAN 28%/ }).press("Enter");
  await page.getByText("1 purchase", { exact: true }).waitFor();
  expect(await cellsOf(page, "03/02/2026")).toEqual([
    "03/02/2026",
    "Elm Street Supply",
    "24.4\nton",
    "$361.37",
    "$8,807",
    "Edit",
  ]);
  await page.goBack();
  await page.getByText("Tasselshield").waitFor();
});

it("counts the first press on a button that a message moves, and says what a grey one waits for", async () => {
  const page = await program.visit({ email: "ruth@example.com" });
  await page.goto("/#products");
  await button(page, "Log new purchase").click();
  const focusedLabel = () =>
    page.evaluate(
      () => document.querySelector<HTMLInputElement>(":focus")?.labels?.[0]?.textContent,
    );
  // Presses with a pause between down and up. Going down takes the focus from a field, whose
  // message may then push the button away before the release; the press has to count all the same.
  // Playwright's own click would also wait for a disabled button to become enabled.
  const press = async (name: string) => {
    const place = await button(page, name).boundingBox();
    // Its upper edge, which the message leaves first.
    await page.mouse.move(Number(place?.x) + 20, Number(place?.y) + 4);
    await page.mouse.down();
    await page.waitForTimeout(50);
    await page.mouse.up();
  };

  // Cost gets the focus and stays empty, so leaving it brings up its message.
  await page.getByLabel("Cost").click();
  await press("Add input");
  await page.getByText("Cost is a required field").waitFor();
  // A second cost field shows that the press did add a row.
  expect(await page.getByLabel("Cost").count()).toBe(2);

  expect(await button(page, "Log purchases").isDisabled()).toBe(true);
  // The mouse works in coordinates of the window, so the button has to be in view before its place
  // is measured.
  await button(page, "Log purchases").scrollIntoViewIfNeeded();
  await press("Log purchases");
  await page.getByText("Purchase date is a required field").waitFor();
  expect(await focusedLabel()).toBe("Purchase date");
  // Enter in another field tries to send the form too, and must lead back to the first missing
  // entry.
  await page.getByLabel("Vendor (optional)").press("Enter");
  expect(await focusedLabel()).toBe("Purchase date");
});

it("keeps still under the finger that opens the list of products", async () => {
  const page = await program.visit({ email: "ruth@example.com", width: 375 });
  await page.goto("/#products");
  await button(page, "Log new purchase").tap();
  const place = await page.getByRole("combobox", { name: "Input" }).boundingBox();
  // A tap by coordinates lands just inside the left edge, without the scrolling that a locator's
  // tap may do first.
  await page.touchscreen.tap(Number(place?.x) + 1, Number(place?.y) + 8);
  await page.getByRole("option").first().waitFor();
  // The list might open and then close or shift again, so the test looks once more after half a
  // second.
  await page.waitForTimeout(500);
  expect(await page.getByText("Search for a product…").isVisible()).toBe(true);
});
