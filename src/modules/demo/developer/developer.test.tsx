/*
 * Renders the demo page for a signed-in user of a test farm, with the fragment router running. The
 * tests cover the release flag, the choice of the tab, the browser stores and the choosers for
 * units and rates. Each starts at the address "demo" and hands its flags to the render helper, so
 * it passes the same check as the page in use.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor, within } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import { fragmentRouter } from "@/lib/fragment-router";
import { Index } from "./Index";

const flags = { debug: { enabled: true } };

beforeEach(async () => {
  const farm = await openFarm();
  await farm.signIn();
  fragmentRouter.start();
  window.location.hash = "demo";
});

// Only an explicit false leads to another address. A missing flag and a flag without enabled leave
// it alone, yet none of the three may show a heading.
it.each([
  { debug: { enabled: false }, leadsTo: "#fields" },
  { debug: undefined, leadsTo: "#demo" },
  { debug: {}, leadsTo: "#demo" },
])("stays hidden with the flag $debug", async ({ debug, leadsTo }) => {
  renderScreen(<Index />, { flags: { debug } });
  await waitFor(() => expect(window.location.hash).toBe(leadsTo));
  await waitFor(() => expect(screen.queryByRole("heading")).toBeNull());
});

it("opens at the scratch page, and shows nothing for an unknown tab", async () => {
  const { rerender } = renderScreen(<Index />, { flags });
  expect(await screen.findByRole("heading", { name: "Scratch page" })).toBeDefined();
  rerender(<Index tab="nonsense" />);
  // The scratch page's heading has gone and no other demo has come, so the one left belongs to the
  // frame around the tabs.
  expect(screen.getAllByRole("heading")).toHaveLength(1);
});

it("keeps a value in the browser's own stores until it is cleared", async () => {
  const { user } = renderScreen(<Index tab="session" />, { flags });
  for (const store of ["localStorage", "sessionStorage"]) {
    // The text sits in a paragraph whose parent also holds the button. Searching within that
    // parent keeps the buttons of the other rows out, which bear the same names.
    const row = (await screen.findByText(new RegExp(store))).parentElement!;
    await user.click(await within(row).findByRole("button", { name: "Add to storage" }));
    // The button is called "Clear" only after the value has been read back from the store, so
    // finding it also proves the write.
    await user.click(await within(row).findByRole("button", { name: "Clear" }));
    expect(await within(row).findByText("No")).toBeDefined();
  }
});

it("tries the units and rates that fit, and forgets them with their kind", async () => {
  const { user } = renderScreen(<Index tab="editProduct" />, { flags });
  const demo = async (name: string) =>
    within((await screen.findByRole("heading", { name })).parentElement!);
  const units = await demo("ProductUnitChooser");
  const unit = units.getByRole("combobox", { name: "Unit" });
  await units.findByRole("button", { name: "Seed" });
  // The kind buttons show that the products have arrived, but the box may still be waiting for its
  // units.
  await waitFor(() => expect(unit).toHaveProperty("disabled", false));
  await user.click(unit);
  await user.click((await units.findAllByRole("option"))[0]!);
  expect(units.queryByText("(null)")).toBeNull();
  // Clear takes away the product here, and the unit goes with it, which brings "(null)" back.
  await user.click(units.getByRole("button", { name: "Clear" }));
  expect(units.getByText("(null)")).toBeDefined();

  const rates = await demo("RateChooser");
  await user.click(rates.getByRole("combobox", { name: "Rate" }));
  await user.click(await rates.findByRole("option", { name: "/ ac" }));
  expect(rates.getByText("PER_ACRE")).toBeDefined();
  // PER_ACRE belongs to the activity rates only, so the switch has to forget it.
  await user.click(rates.getByRole("button", { name: "Purchase Input rates" }));
  expect(rates.getByText("(null)")).toBeDefined();
});
