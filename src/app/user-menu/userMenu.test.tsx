/*
 * Tests the user menu and its icon against a test farm with real clicks. They cover which links a
 * role and a debug flag bring, how the icon falls back to initials, and how the menu closes and
 * signs out.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { act, fireEvent, screen, waitFor } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { restClient } from "@/collection/graphql/clients";
import { UserMenu } from ".";
import { UserIcon } from "./UserIcon";

// Vitest hoists this above the imports, so the modules under test load with the stub.
vi.mock("@/lib/storage", () => ({ storage: { clear: async () => {} } }));

const links = [
  ...["Account Settings", "Zuvu Settings", "Manage Users", "Manage Activity Types"],
  ...["Data", "Connections", "Debug Page"],
];

// The last row has a flag that is set but is no object with enabled true, so the debug link must
// stay away.
it.each([
  ["admin", { enabled: true }, links],
  ["marketing_advisor", { enabled: false }, ["Account Settings", "Data", "Connections"]],
  ["marketing_advisor", "on", ["Account Settings", "Data", "Connections"]],
] as const)("offers %s with the debug flag %j the links %j", async (role, debug, expected) => {
  const farm = await openFarm();
  await farm.signIn(role);
  const { user } = renderScreen(<UserMenu />, { flags: { debug } });
  await user.click(await screen.findByRole("button", { name: "User menu", pressed: false }));
  expect(screen.getByRole("button", { name: "User menu", pressed: true })).toBeDefined();
  // Compares the whole list, so an extra link or another order fails too.
  expect(screen.getAllByRole("listitem").map(({ textContent }) => textContent)).toEqual(expected);
});

it("falls back to initials without a picture, or one that doesn't load", async () => {
  const farm = await openFarm();
  const visitor = renderScreen(<UserIcon />);
  // Nobody is signed in, so getName falls back to "User" and "Name".
  await screen.findByText("U N");
  visitor.unmount();
  // Empties the client's cache, so the second render doesn't start from what was kept for the
  // visitor.
  await restClient.clearStore();

  const [admin] = farm.records().list("Person", { role: "admin" });
  farm.records().update("Person", admin?.id, { icon: "abc" });
  await farm.signIn();
  renderScreen(<UserIcon />);
  // The test fires the error itself. The alternative text is found while the image stands, the
  // plain text only after the fallback.
  fireEvent.error(await screen.findByAltText("R H"));
  expect(screen.getByText("R H")).toBeDefined();
});

it("closes when the address changes, and signs out", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const { user } = renderScreen(<UserMenu />);
  const icon = await screen.findByRole("button", { name: "User menu" });
  await user.click(icon);
  expect(screen.getByRole("heading", { name: "Ruth Halvorsen" })).toBeDefined();
  act(() => {
    window.dispatchEvent(new Event("hashchange"));
  });
  // The menu stays mounted through its closing phase, hence the wait.
  await waitFor(() => expect(screen.queryByText("Sign out")).toBeNull());

  // The page would be loaded anew after it.
  farm.hold("GET /v2.0/users/logout");
  await user.click(icon);
  await user.click(screen.getByRole("button", { name: "Sign out" }));
  await waitFor(() =>
    expect(farm.requests.map(({ operation }) => operation)).toContain("GET /v2.0/users/logout"),
  );
});
