/*
 * Drives the storage list as a user would, on a test farm whose storage collections are filled
 * before each test. Some expectations read the screen and others the farm's own records, so a
 * change has to arrive in both. The tests go through filtering by crop, renaming and deleting a
 * group, a failed reading and the limits of two roles.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import { storageCollections } from "@/collection/primeStorage";
import { InventoryWrapper } from "./list/InventoryWrapper";

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  // Fetched after signing in and before drawing, so the list starts with its records at hand.
  await Promise.all(storageCollections.map((collection) => collection.fetch()));
});

/**
 * Reads the group names in the order shown; it throws when there are none, which waitFor takes as
 * a reason to try again.
 */
const headings = () => screen.getAllByRole("heading", { level: 2 }).map((each) => each.textContent);
/**
 * Counts in the farm's records and not on the screen, to prove that the change was saved.
 */
const binsOf = (group: string) => farm.records().list("Bin", { group }).length;

it("shows groups, and what one crop takes of them", async () => {
  const { user } = renderScreen(<InventoryWrapper />);
  await screen.findByText("Storage available");
  expect(headings()).toEqual(["Home Place", "North Farm", "Ungrouped"]);
  screen.getByText("4 bins, 144,000 bu capacity");
  screen.getByText("210,000 bu");

  await user.click(screen.getByRole("button", { name: /^All crops/ }));
  await user.click(screen.getByRole("button", { name: /^Soybeans/ }));
  // Compares every link on the page, so no bin with another crop may remain.
  expect(screen.getAllByRole("link").map((link) => link.textContent)).toEqual([
    expect.stringMatching(/^Bin 10.* bu Soybeans$/),
    expect.stringMatching(/^North 2.* bu Soybeans$/),
  ]);
  // Groups in which no bin holds the crop disappear, here "Ungrouped".
  expect(headings()).toEqual(["Home Place", "North Farm"]);
  screen.getByText("1 bin, 18,000 bu capacity");
  // The same figure as before the choice: filtering narrows the groups but not this total.
  screen.getByText("210,000 bu");
  // Takes the choice back, as the tests that follow count on seeing all groups.
  await user.click(screen.getByRole("button", { name: /^Soybeans/ }));
  await user.click(screen.getByRole("button", { name: /^All crops/ }));
});

it("renames a group once every bin has moved, and dissolves it", async () => {
  const { user } = renderScreen(<InventoryWrapper />);
  const [menu] = await screen.findAllByRole("button", { name: "More options" });
  await user.click(menu!);
  await user.click(screen.getByText('Rename "Home Place"'));
  const [bin] = farm.records().list("Bin", { group: "Home Place" });
  // Saving fails for one bin of the group only, so the renaming gets stuck halfway.
  const recover = farm.fail(`PUT /v2.0/api/bins/${bin?.id}`);
  await user.keyboard("Yard{Enter}");
  // The three other bins have moved, and the failed one still belongs to the old group.
  await waitFor(() => expect(binsOf("Yard")).toBe(3));
  await waitFor(() => expect(headings()).toContain("Yard"));
  // The field stays open with the new name, so that the user can save again.
  expect(screen.getByLabelText<HTMLInputElement>("Name of the group").value).toBe("Yard");

  recover();
  await user.click(screen.getByRole("button", { name: "Save" }));
  // Only when the last bin has moved does "Home Place" disappear. Names are in alphabetical order,
  // with "Ungrouped" last.
  await waitFor(() => expect(headings()).toEqual(["North Farm", "Yard", "Ungrouped"]));

  // The menus stand in the order of the groups, so the second one belongs to "Yard".
  await user.click(screen.getAllByRole("button", { name: "More options" })[1]!);
  await user.click(screen.getByText("Delete group"));
  await user.click(screen.getByRole("button", { name: "DELETE" }));
  await waitFor(() => expect(headings()).toEqual(["North Farm", "Ungrouped"]));
  expect(binsOf("Yard")).toBe(0);
});

it("says when bins could not be read, and tries again", async () => {
  const recover = farm.disconnect("GET /v2.0/api/bins");
  // Makes the failure known before the list is drawn. The rejection is expected and swallowed
  // here, or it would end the test.
  await storageCollections[0]?.fetch().catch(() => {});
  const { user } = renderScreen(<InventoryWrapper />);
  await screen.findByText(/could not be loaded/);
  recover();
  await user.click(screen.getByRole("button", { name: "Try again" }));
  await waitFor(() => expect(screen.queryByText(/could not be loaded/)).toBeNull());
});

it.each([
  ["contributor", "Storage available"],
  ["service_provider", "You do not have access to this feature."],
] as const)("shows a %s no more than they may do", async (role, text) => {
  // Replaces the default sign-in, under which the collections were already fetched.
  await farm.signIn(role);
  renderScreen(<InventoryWrapper />);
  await screen.findByText(text);
  // The text awaited above shows that the page is drawn; before that, a missing button would prove
  // nothing.
  expect(screen.queryByText("Add storage")).toBeNull();
  expect(screen.queryByRole("button", { name: "More options" })).toBeNull();
});
