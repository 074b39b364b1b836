/*
 * Checks the prices screens from the outside, by rendering them against a test farm and using them
 * as a person would. A few plain functions for tiles, short names, sorting and price ticks are
 * tested directly first. The screen tests then follow the exchanges, a single contract, the local
 * bids, one buyer, a farm without a postal code and a user without access. Where a choice is
 * saved, the farm's records are read as well, so that the screen's word isn't taken for it.
 */
import { type Farm, openFarm } from "@test/farm";
import { findWindow, renderScreen, untilEditable } from "@test/render";
import { screen, waitFor, within } from "@testing-library/react";
import { beforeEach, expect, it, test } from "vitest";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { fragmentRouter } from "@/lib/fragment-router";
import { tabStorage } from "@/lib/tabStorage";
import { getPriceTicks } from "./chart/getPriceTicks";
// Screens that load late would be slow the first time.
import { LocalPricesIndex } from "./LocalPricesIndex";
import "./local/BuyerDetail";
import "./local/ConfigSelectionModal";
import { abbreviatedCommodity } from "./quotes/abbreviatedCommodity";
import { countTiles } from "./quotes/CommodityCarousel";
import { type ContractSort, sortContracts } from "./quotes/sortContracts";

let farm: Farm;
// A new farm for each test keeps saved filters from leaking into the next one, and the hash is
// cleared because some tests assert on the address.
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  window.location.hash = "";
});

const savedFilters = () => farm.records().list("LocalPricesConfig")[0];
/**
 * Reads the router's fragment first and falls back to the hash of the window when that is empty.
 */
const address = () => fragmentRouter.fragment || window.location.hash.slice(1);

// The widths lie on both sides of a step: one pixel more takes 450 from no tile to two, and 1170
// from seven to eight.
test.each([
  [450, 0],
  [451, 2],
  [650, 2],
  [1170, 7],
  [1171, 8],
])("%i pixels have room for %i tiles", (width, count) => {
  expect(countTiles(width)).toBe(count);
});

it("names the wheats in short", () => {
  // The cast lets a case name just the fields that matter to it.
  const shorten = (commodity: Partial<CommodityFragment>) => {
    const { abbr, shortName } = abbreviatedCommodity(commodity as CommodityFragment);
    return [abbr, shortName];
  };
  // The wheat changes both its abbreviation and its name, while corn below passes through as it
  // is.
  expect(shorten({ abbr: "RW", id: 8367, name: "Hard Red Spring Wheat" })).toEqual([
    "W",
    "HRS Wheat",
  ]);
  expect(shorten({ abbr: "CN", id: 1, name: "Corn" })).toEqual(["CN", "Corn"]);
});

/**
 * Listed neither by date nor by price, so that a sort which does nothing is noticed. One spread is
 * null and another 0, to tell a missing value from a real zero.
 */
const contracts = [
  ["ZCN19", 7, 2019, 3.94, 0.26],
  ["ZCZ18", 12, 2018, 3.68, null],
  ["ZCZ19", 12, 2019, 4.02, 0.34],
  ["ZCH19", 3, 2019, 3.81, 0],
].map(([symbol, month, year, lastPrice, spread]) => ({
  dailyChange: 0,
  lastPrice: Number(lastPrice),
  month: Number(month),
  name: "",
  spread: spread as number | null,
  symbol: String(symbol),
  year: Number(year),
}));

// By name means by date here: December 2018 comes before March 2019, although ZCH19 precedes ZCZ18
// in the alphabet. A null spread sorts below 0. The daily changes are equal, so that row expects
// the order of the input.
test.each<[ContractSort, string]>([
  ["name", "ZCZ18 ZCH19 ZCN19 ZCZ19"],
  ["lastPrice", "ZCZ18 ZCH19 ZCN19 ZCZ19"],
  ["spread", "ZCZ18 ZCH19 ZCN19 ZCZ19"],
  ["dailyChange", "ZCN19 ZCZ18 ZCZ19 ZCH19"],
])("contracts by their %s", (key, expected) => {
  const sorted = (isAscending: boolean) =>
    sortContracts(contracts, key, isAscending).map(({ symbol }) => symbol);
  expect(sorted(true).join(" ")).toBe(expected);
  // Descending has to be the exact mirror of ascending, ties included: with equal daily changes
  // the input comes out back to front.
  expect(sorted(false).reverse().join(" ")).toBe(expected);
});

it("marks round prices, none twice", () => {
  // The ticks are a tenth apart and stay within the range, so 4.40 and 5.00 are missing. Rounding
  // to two digits keeps tiny floating-point differences out of the comparison.
  expect(getPriceTicks([4.4912, 4.95]).map((price) => price.toFixed(2))).toEqual([
    "4.50",
    "4.60",
    "4.70",
    "4.80",
    "4.90",
  ]);
  // A range this narrow holds no whole cent, and so gets no tick at all.
  expect(getPriceTicks([0.6425, 0.6475])).toEqual([]);
  expect(getPriceTicks([])).toEqual([]);
});

it("shows a crop's prices and contracts, and another's on demand", async () => {
  const { user } = renderScreen(<LocalPricesIndex view="FUTURES" />);
  await screen.findByText(/^Corn is at \$\d/);
  await screen.findByRole("heading", { name: "Corn futures" });
  await screen.findByText(/^Last updated at \d+:\d\d[ap]m$/);
  // Checked before anything is clicked, as this is the range a new user starts with.
  expect((await screen.findByRole("tab", { name: "30 days" })).ariaSelected).toBe("true");

  await user.click(screen.getByRole("combobox", { name: "Commodity" }));
  // The choice lists the wheat by its short name, whereas the heading that follows has the full
  // one.
  await user.click(await screen.findByText(/^HRS Wheat · \$/));
  await screen.findByRole("heading", { name: "Hard Red Spring Wheat futures" });
  await user.click(await screen.findByRole("tab", { name: "Candlesticks" }));
  await user.click(screen.getByRole("tab", { name: "90 days" }));
  // The range is kept for each kind of chart: "90" was picked under the candlesticks, so nothing
  // is stored for the line.
  expect(["view", "candlestick", "line"].map(tabStorage.read)).toEqual(["candlestick", "90", null]);
});

it("says that prices can't be read, and reads them again", async () => {
  const relent = farm.fail("getCommodityQuotes");
  const { user } = renderScreen(<LocalPricesIndex view="FUTURES" />);
  await screen.findByText("The prices could not be loaded");
  // The failure lasts until it is lifted, so this has to come before the click, or the second
  // reading would fail, too.
  relent();
  await user.click(screen.getByRole("button", { name: "Try again" }));
  await screen.findByText(/^Corn is at \$\d/);
});

it("leads from a contract to the others of its crop, and from an unknown one to the quotes", async () => {
  // Next year's contracts are used so that the test doesn't expire with the calendar: run in 2030,
  // it gives "31" and the symbol ZCN31.
  const year = String(new Date().getFullYear() + 1).slice(2);
  const symbol = `ZCN${year}`;
  const { unmount, user } = renderScreen(
    <LocalPricesIndex symbol={symbol} view="FUTURES_CONTRACT" />,
  );
  await screen.findByRole("heading", { name: "Corn Futures" });
  const select = await screen.findByLabelText("Contract");
  expect(select).toHaveProperty("value", symbol);
  await user.selectOptions(select, `ZCK${year}`);
  await waitFor(() => expect(address()).toBe(`prices/futures/contract/ZCK${year}`));
  // The first page has to go before the second is rendered, or both would be in the document.
  unmount();

  // No such contract exists, so the page is left for the list of prices.
  renderScreen(<LocalPricesIndex symbol="ZCX99" view="FUTURES_CONTRACT" />);
  await waitFor(() => expect(address()).toBe("prices"));
});

it("lists what buyers around the farm pay, and keeps the choice for everybody", async () => {
  const { user } = renderScreen(<LocalPricesIndex view="LOCAL" />);
  await screen.findByRole("heading", { name: "Spot bids in your area" });
  // The sentence is spread over several elements, so it is looked for in the text of the whole
  // document and not by one element.
  const bar = (text: string) =>
    waitFor(() => expect(document.body.textContent).toContain(`Showing data for ${text} (Edit)`));
  await bar("4 buyers across 1 county");

  // Two choices in quick succession: the later one must be what is shown and what is saved, even
  // if the first save is still on its way.
  await user.selectOptions(screen.getByLabelText("Commodity"), "Soybeans");
  await user.selectOptions(screen.getByLabelText("Commodity"), "Oats");
  await bar("2 buyers across 1 county");
  await waitFor(() => expect(savedFilters()).toMatchObject({ commodity: 101 }));

  await user.click(screen.getByRole("button", { name: "Edit" }));
  const dialog = within(await findWindow());
  await user.click(dialog.getByLabelText("Select counties in your pricing area"));
  await user.click(await screen.findByText("Boone, IA"));
  await user.click(dialog.getByLabelText("Harvest Bids"));
  // Saving is refused until relent is called, which lets one dialog go through a failure and then
  // a success.
  const relent = farm.refuse("SetMarketingConfig");
  // The crops chosen above were saved by the same mutation. With the log emptied, it holds just
  // what is sent from here on.
  farm.requests.length = 0;
  await user.click(dialog.getByRole("button", { name: "Save" }));
  await untilEditable(farm, "SetMarketingConfig");
  relent();
  // The dialog is still open after the refusal and has kept the county, so saving again needs no
  // new input.
  await dialog.findByText("Boone, IA");
  await user.click(dialog.getByRole("button", { name: "Save" }));
  await screen.findByRole("heading", { name: "Harvest bids in your area" });
  await bar("2 buyers across 2 counties");
  // The crop is still 101, though the dialog sent just the bids and the counties: saving an area
  // must not wipe out the rest. Boone has joined the county that was there before.
  expect(savedFilters()).toMatchObject({
    bidType: "NEW_CROP",
    commodity: 101,
    counties: ["19169", "19015"],
  });
});

it("shows all that one buyer pays, and leads back from an unknown one", async () => {
  const { unmount } = renderScreen(<LocalPricesIndex buyerId={2} view="LOCAL" />);
  await screen.findByRole("heading", { name: /^Brantwick/ });
  // The crops are the headings of the third level, one for each group, so this also checks that no
  // crop is listed twice.
  const crops = screen.getAllByRole("heading", { level: 3 }).map(({ textContent }) => textContent);
  expect(crops).toEqual(["Corn", "Soybeans", "Soft Red Winter Wheat"]);
  unmount();
  // The two ids take different ways to the same end: 4711 is a number for which no bids are found,
  // while NaN, which the route makes of an id that isn't a number, is no record id.
  for (const buyerId of [4711, Number.NaN]) {
    // Set in each round, as the second would otherwise begin at the address where the first ended
    // and pass without being led anywhere.
    window.location.hash = "prices/local/buyers/4711";
    const { unmount } = renderScreen(<LocalPricesIndex buyerId={buyerId} view="LOCAL" />);
    await waitFor(() => expect(address()).toBe("prices/local"));
    unmount();
  }
});

it("asks a farm without a place where it is", async () => {
  const [{ id }] = farm.records().list("Enterprise");
  // An empty postal code is enough to get the question in place of the bids.
  farm.records().update("Enterprise", id, { postalCode: "" });
  const { user } = renderScreen(<LocalPricesIndex view="LOCAL" />);
  await screen.findByRole("heading", { name: "Where is your farm located?" });
  await user.type(screen.getByLabelText("Postal Code"), "50201");
  await user.click(screen.getByRole("button", { name: "Save" }));
  // The bids appear in the same rendered screen, so the saved code has to reach it without a
  // reload.
  await screen.findByRole("heading", { name: "Spot bids in your area" });
});

it("tells people without the right", async () => {
  // Replaces the user signed in before the test.
  await farm.signIn("service_provider");
  renderScreen(<LocalPricesIndex view="LOCAL" />);
  await screen.findByText("You do not have access to this feature.");
  expect(screen.queryByRole("tab")).toBeNull();
  // Hiding the screen isn't enough; the bids must not have been asked for either.
  expect(farm.requests.map(({ operation }) => operation)).not.toContain("getBidsByCounty");
});
