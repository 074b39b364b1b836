/*
 * Walks through the inputs tab in one test: a failed load and its retry, the links for products,
 * and the renaming of a mix in its dialog.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor, within } from "@testing-library/react";
import { expect, it } from "vitest";
import { Inputs } from "./Inputs";
import "@/components/product_recipe/RecipeCrud";

it("lists the farm's own inputs, and changes its mixes", async () => {
  const farm = await openFarm();
  await farm.signIn();
  // Makes the product request fail until `repair` is called, so the retry button has something to
  // recover from.
  const repair = farm.fail("GET /v2.0/api/products");
  const { user } = renderScreen(<Inputs />);
  await screen.findByText("Your inputs could not be loaded");
  repair();
  await user.click(screen.getByRole("button", { name: "Try again" }));
  const blend = await screen.findByRole("link", { name: "Edit Spring blend" });
  expect(blend.getAttribute("href")).toMatch(/^#resources\/products\/\d+$/);
  const add = screen.getByRole("link", { name: "+ Add Custom Chemical" });
  expect(add.getAttribute("href")).toBe("#resources/products?type=chemical");

  // Clicks the name and not the Edit button, to show that the whole row opens the editor.
  await user.click(await screen.findByText("Corn post"));
  const dialog = within(await screen.findByRole("dialog", { name: "Edit Mix" }));
  // Typing appends to the present name, hence "Corn post 2027" below.
  await user.type(dialog.getByLabelText("Name"), " 2027");
  await user.click(dialog.getByRole("button", { name: "Save Mix" }));
  await screen.findByText("Corn post 2027");
  await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
});
