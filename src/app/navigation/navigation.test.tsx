/*
 * Mounts the navigation against a simulated farm and checks which links its menus show, which one
 * counts as current, and how Back and the drawer behave. Each test sets the address and the trail
 * of crumbs through visit before it renders, because the menus are judged by what the first
 * drawing makes of them. Later moves need a hashchange event sent by hand. Links are compared by
 * their trimmed text and in order, so a moved or renamed entry fails a test too.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { act, screen, waitFor, within } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { fragmentRouter } from "@/lib/fragment-router";
import { History } from "@/lib/history";
import { Navigation } from ".";

const phone = { width: 375 };

/**
 * Sets the three places that tell where the user is: the window's address, the router's fragment
 * and the crumbs. replaceState fires no hashchange, so a menu that is already drawn learns nothing
 * from this call alone.
 */
const visit = (address: string, crumbs: string[] = ["#fields"]) => {
  window.history.replaceState(null, "", `/${address}`);
  // The router's fragment goes without the hash sign: "#fields/12" becomes "fields/12".
  fragmentRouter.fragment = address.slice(1);
  History.crumbs = crumbs;
};

const textOf = ({ textContent }: HTMLElement) => textContent?.trim();
const namesIn = (menu: HTMLElement) => within(menu).getAllByRole("link").map(textOf);
const findBar = () => screen.findByRole("navigation", { name: "Main menu" });

beforeEach(async () => {
  const farm = await openFarm();
  await farm.signIn();
  visit("#fields");
});

const bar = ["Fields", "Map", "Contracts", "Activities", "More…"];
/**
 * Copies the bar before it replaces one name, so the shared list stays whole for the other rows.
 * withBackAt(3) gives Fields, Map, Contracts, Back, More….
 */
const withBackAt = (slot: number) => Object.assign([...bar], { [slot]: "Back" });

// Each row holds an address, the names expected in the bar and the name of the current link, where
// undefined means that no link is current. Back takes the slot of the section it leads to, and the
// last slot for sections that live in the drawer. The rows for marketing mark the border:
// "#marketing/2024" keeps the plain bar, while a query or a further part after it brings Back.
it.each([
  ["#fields", bar, "Fields"],
  ["#fields/1234", withBackAt(0), "Back"],
  ["#activity/some-longer-path", withBackAt(3), "Back"],
  ["#scouting/some-longer-path", withBackAt(4), "Back"],
  ["#equipment", bar, undefined],
  ["#activity?sortcriteria=category&status%5b0%5d=overdue", bar, "Activities"],
  ["#marketing/2024", bar, undefined],
  ["#marketing/2024?tab=a", withBackAt(4), "Back"],
  ["#marketing/2024/x", withBackAt(4), "Back"],
  ["#PRICES/local", bar, undefined],
  ["#prices/futures/x", withBackAt(4), "Back"],
  ["#settings/users", bar, undefined],
  ["#", bar, "More…"],
])("shows at %s the bar %j", async (address, expected, current) => {
  visit(address);
  renderScreen(<Navigation />, phone);
  const menu = await findBar();
  expect(namesIn(menu)).toEqual(expected);
  expect(within(menu).queryAllByRole("link", { current: "page" }).map(textOf)).toEqual(
    current ? [current] : [],
  );
});

// The same activity is open in every row, so only the crumbs decide. A trail that came through a
// field puts Back in slot 0, one from the activities or with nothing before it in slot 3, and an
// empty trail leaves the bar without Back.
it.each([
  [["#fields", "#fields/12", "#activity/34"], withBackAt(0)],
  [["#fields", "#fields/12", "#fields/12/activities", "#activity/34"], withBackAt(0)],
  [["#activity", "#activity/34"], withBackAt(3)],
  [["#activity/34"], withBackAt(3)],
  [[], bar],
])("leads back from an activity after %j", async (crumbs, expected) => {
  visit("#activity/34", crumbs);
  renderScreen(<Navigation />, phone);
  expect(namesIn(await findBar())).toEqual(expected);
});

it("goes back once, and follows the address", async () => {
  // The stub keeps the history from moving, so the address can only change if the click also
  // follows the link's own address. The unchanged hash below shows that it does not.
  const back = vi.spyOn(History, "back").mockReturnValue(undefined);
  visit("#fields/12", ["#fields", "#fields/12"]);
  const { user } = renderScreen(<Navigation />, phone);
  await user.click(await screen.findByRole("link", { name: "Back" }));
  expect(back).toHaveBeenCalledOnce();
  expect(window.location.hash).toBe("#fields/12");

  // The event has to be sent here, inside act, so that the menu has been redrawn before its names
  // are read.
  visit("#map");
  act(() => {
    window.dispatchEvent(new Event("hashchange"));
  });
  expect(namesIn(await findBar())).toEqual(bar);
});

it("opens the drawer with the other sections and closes it again", async () => {
  const { user } = renderScreen(<Navigation />, phone);
  const more = await screen.findByRole("link", { name: "More…" });
  await user.click(more);
  const drawer = screen.getByRole("navigation", { name: "More sections" });
  // The names are polled, since the links need not be there right after the click. The sections of
  // the bar itself are not repeated among them.
  await waitFor(() =>
    expect(namesIn(drawer)).toEqual([
      ...["P&L", "Reports", "Land Costs", "Marketing", "Scouting", "Prices", "Inputs"],
      ...["Equipment", "Storage", "Loads", "Other Expenses", "Other Revenue", "Satellite Imagery"],
    ]),
  );
  await user.click(more);
  // The drawer may take a while to go, so the test waits until its element has left the document.
  await waitFor(() => expect(drawer.isConnected).toBe(false));
});

it("closes the drawer by key, and when the address changes without it", async () => {
  const { user } = renderScreen(<Navigation />, phone);
  const more = await screen.findByRole("link", { name: "More…" });
  await user.click(more);
  // Moves the focus off the link first. Otherwise the check after Escape could not tell whether
  // the focus was brought back.
  await user.tab();
  await user.keyboard("{Escape}");
  expect(document.activeElement).toBe(more);
  expect(more.ariaExpanded).toBe("false");

  await user.click(more);
  // Only the event is sent and the address stays as it was, which must be enough to close the
  // drawer.
  act(() => {
    window.dispatchEvent(new Event("hashchange"));
  });
  expect(more.ariaExpanded).toBe("false");
});

it("lists on a desktop what the farm has", async () => {
  // The farm opened before each test is local to that hook, so this test opens its own to reach
  // the records. The change has to come before the drawing, so that the first answer already
  // carries the features.
  const farm = await openFarm();
  await farm.signIn();
  const [enterprise] = farm.records().list("Enterprise");
  farm.records().update("Enterprise", enterprise?.id, { features: ["equipment"] });
  renderScreen(<Navigation />);
  await screen.findByRole("link", { name: "Equipment" });
  const menu = screen.getByRole("navigation");
  // The names of the groups are list items as well, so "Revenue" and "Expenses" stand among the
  // links. With equipment as the only feature, Storage and Loads are absent.
  expect(within(menu).getAllByRole("listitem").map(textOf)).toEqual([
    ...["Zuvu", "Fields", "Map", "Satellite Imagery", "Scouting", "Equipment", "Reports"],
    "Profit & Loss",
    ...["Revenue", "Marketing", "Contracts", "Market Prices", "Other Revenue"],
    ...["Expenses", "Activities", "Inputs", "Land Costs", "Other Expenses"],
  ]);
});
