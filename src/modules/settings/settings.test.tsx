/*
 * Tests which tab an address leads to, which tabs are listed and how a phone moves between them.
 * The address cases go through the real router with the app's display replaced by a spy, so no
 * page is rendered. The other tests render the page itself for a signed-in user.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, within } from "@testing-library/react";
import { beforeAll, describe, expect, it, vi } from "vitest";
import { AppInstance as App } from "@/layout/display";
import { EventChannel } from "@/lib/channel";
import { fragmentRouter } from "@/lib/fragment-router";
import { View } from "@/model/base";
import { init } from ".";
import { SettingsPage } from "./SettingsPage";
import "./accounts/ExpenseAndRevenue";

// Each row gives the address asked for, the address it ends at, the tab and, where there is one,
// the rest passed on as subroute.
describe("the address", () => {
  const display = vi.spyOn(App, "display").mockImplementation(() => new View());

  beforeAll(() => {
    fragmentRouter.start();
    init("settings");
    EventChannel.getChannel("app").fire("ready");
  });

  it.each([
    ["settings", "settings/personal", "personal"],
    ["settings/", "settings/personal", "personal"],
    ["settings/users/", "settings/users/", "users"],
    ["settings/users/7/notes", "settings/users/7/notes", "users", "7/notes"],
    ["settings/integrations", "settings/connections", "connections"],
    ["settings/data_integrations", "settings/connections", "connections"],
    ["settings/import/yield", "settings/data", "data", "yieldData"],
    ["settings/import", "settings/personal", "personal"],
    ["settings/notifications", "settings/alerts", "alerts"],
    ["settings/toString", "settings/personal", "personal"],
    ["settings/connections/cnhi?a=1", "settings/connections/cnhi?a=1", "connections", "cnhi"],
  ])("%s leads to %s", (address, place, activeRoute, subroute = undefined) => {
    // Leaves the settings first, so that no case starts from the address where the last one ended.
    // Without the trigger option this step does not ask for a route to be run.
    fragmentRouter.navigate("fields");
    fragmentRouter.navigate(address, { trigger: true });
    // For "settings/import/yield" the address becomes "settings/data", while "yieldData" reaches
    // the page as the subroute. "toString" falls back to the personal tab, as isTabId accepts own
    // keys and not inherited ones.
    expect(fragmentRouter.fragment).toBe(place);
    expect(display).toHaveBeenLastCalledWith(SettingsPage, {
      activeRoute,
      screenName: "Settings",
      subroute,
    });
  });
});

it("lists the tabs, and keeps those that the user may not open closed", async () => {
  const farm = await openFarm();
  await farm.signIn("contributor");
  renderScreen(<SettingsPage activeRoute="activities" />);
  await screen.findByText("You do not have access to this feature.");
  const nav = within(screen.getByRole("navigation", { name: "Settings" }));
  // Nine of the ten tabs: the accounts are left out through listedFor, whereas Activities stays
  // listed although its content is refused.
  expect(nav.getAllByRole("link")).toHaveLength(9);
  expect(nav.queryByRole("link", { name: /Accounts/ })).toBeNull();
  expect(nav.getByRole("link", { current: "page" }).textContent).toBe("Activities");
});

it("lets a phone choose another tab from a list, in place of the present one", async () => {
  const farm = await openFarm();
  await farm.signIn();
  // The stub keeps the router where it is, so the test sees the request to move and not its
  // outcome.
  const navigate = vi.spyOn(fragmentRouter, "navigate").mockReturnValue(true);
  const { user } = renderScreen(<SettingsPage activeRoute="expense_and_revenue" />, { width: 375 });
  await screen.findByText("Expense & Revenue Accounts");
  await user.click(screen.getByRole("combobox", { name: "Settings" }));
  await user.click(await screen.findByRole("option", { name: "Commodities" }));
  // With replace the new tab takes the place of the old one in the browser's history.
  expect(navigate).toHaveBeenCalledWith("settings/commodities", { replace: true, trigger: true });
});
