/*
 * Follows one user without write access through the commodities page: the shortened list, a
 * search, and the full list. The steps build on each other, since the section must not be expanded
 * before the search is cleared.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { expect, it } from "vitest";
import { CommoditiesSettingsPage } from "./CommoditiesSettingsPage";

it("shows the first commodities of a long list, all on demand, and all that a search finds", async () => {
  const farm = await openFarm();
  await farm.signIn("contributor");
  const { user } = renderScreen(<CommoditiesSettingsPage />);
  const all = await screen.findByRole("button", { name: /^Show all \d+$/ });
  const [own, standard] = screen.getAllByRole("list");
  // Reads the names afresh at each call. The two list elements can be kept from the start because
  // a section keeps its `ul` even when it is empty.
  const names = (list = standard) =>
    [...(list?.querySelectorAll("strong") ?? [])].map(({ textContent }) => textContent);
  expect(names()).toHaveLength(10);
  expect(names(own)).toContain("Corn (CN)");
  expect(screen.queryByRole("button", { name: /Edit|Add/ })).toBeNull();

  await user.type(screen.getByPlaceholderText("Type to search …"), " WHEAT ");
  // `getByText` throws on several matches, so exactly one of the two sections has to be empty.
  await waitFor(() =>
    expect(screen.getByText("No matching commodities where found.")).toBeTruthy(),
  );
  expect(names().every((name) => name?.toLowerCase().includes("wheat"))).toBe(true);
  await user.click(screen.getByAltText("clear search"));
  // Clearing the search shortens the list again, so the button returns with the same count as
  // before.
  await user.click(await screen.findByRole("button", { name: all.textContent ?? "" }));
  expect(names().length).toBeGreaterThan(20);
  expect(screen.queryByRole("button", { name: /Show all/ })).toBeNull();
});
