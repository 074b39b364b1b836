/*
 * Drives the marketing screens against a test farm, whose records can be read and changed directly
 * and whose answers can be refused, lost, held or failed by the name of an operation. Before each
 * test the crop year is reset, and a farm is opened and signed in. The tests then act through the
 * screen and compare what is drawn with what is stored and what was requested. Those about faults
 * keep an order: set up the fault, act, wait for its effect, lift it and try again.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen, untilEditable } from "@test/render";
import { openViewport } from "@test/viewport";
import { screen, waitFor, within } from "@testing-library/react";
import type { ReactElement } from "react";
import { beforeEach, describe, expect, it } from "vitest";
import "@/collection/graphql/units/registerEnumerations";
import "@/components/marketing/crop-form/CropForm";
import { selectedCropYear } from "@/hooks/cropYear/selectedCropYear";
import { settleGivenUp } from "@/lib/ajax";
import "./advisor/BrantwickZenthra";
import { MarketedCropDetail } from "./crop/MarketedCropDetail";
import { Dashboard } from "./overview/Dashboard";

/** Its futures are over, so that prices stand still. */
const past = 2020;
/**
 * Read once, so that labels, records and addresses in the tests agree on the year.
 */
const thisYear = new Date().getFullYear();

let farm: Farm;
beforeEach(async () => {
  // The selected year is kept outside the farm, and one test moves it to the past, so opening a
  // farm alone would not reset it.
  selectedCropYear(thisYear);
  farm = await openFarm();
  await farm.signIn();
});

/**
 * Takes only "zenthra_plus" from the first enterprise and keeps its other features. The callers do
 * this before they render, so the screen starts without the programme.
 */
const leaveProgramme = () => {
  const [enterprise] = farm.records().list<{ features: string[] }>("Enterprise");
  const features = enterprise!.features.filter((feature) => feature !== "zenthra_plus");
  farm.records().update("Enterprise", enterprise!.id, { features });
};

/**
 * The viewport is opened before the screen renders, and handed on because findCard needs it to
 * bring a card into sight.
 */
const show = (screenToShow = <Dashboard />) => {
  const viewport = openViewport();
  const rendered = renderScreen(screenToShow);
  return { ...rendered, viewport };
};

const button = (name: string | RegExp) => screen.findByRole("button", { name });
const plans = (values: Record<string, unknown>) => farm.records().list("MarketedCrop", values);
const cornOf = (year: number) => plans({ name: "Corn", year })[0]!.id;

/** The card of a plan, once somebody has scrolled to it. */
const findCard = async (id: number, { viewport }: ReturnType<typeof show>) => {
  // The row is there before its content. Its details are awaited only after the viewport has shown
  // it, and the element is looked up again by then.
  await waitFor(() => expect(document.getElementById(`marketed-crop-${id}-row`)).toBeTruthy());
  await viewport.show();
  const card = document.getElementById(`marketed-crop-${id}-row`)!;
  await within(card).findByText("View details");
  return card;
};

describe("a new plan", () => {
  // Fills in only the amount, as the suggestion brings the rest. Saving is returned as a function,
  // so that a test can set up a fault between filling in and sending.
  const plan = async () => {
    const page = show();
    const { user } = page;
    await user.click(await button(`Plan ${thisYear} Oats Crop`));
    await user.type(await screen.findByLabelText(/Amount/), "300");
    return { ...page, save: async () => user.click(await button("Save")) };
  };

  it("begins with what grows, and stands on the overview once it is stored", async () => {
    const { save } = await plan();
    await save();
    await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
    // An array in toMatchObject must also match in length, so a second plan for oats would fail
    // here.
    expect(plans({ name: "Oats" })).toMatchObject([
      { productionCost: 300, productionCostUnit: "PER_ACRE", year: thisYear },
    ]);
    await waitFor(() => expect(screen.queryByText(`Plan ${thisYear} Oats Crop`)).toBeNull());
  });

  it.each([
    ["refused", () => farm.refuse("CreateMarketedCrop")],
    ["lost", () => farm.loseAnswer("CreateMarketedCrop")],
  ])("is stored once when the first answer was %s", async (_, begin) => {
    const { save, user } = await plan();
    const relent = begin();
    await save();
    // The dialog has to survive the fault and still offer Save, or there would be nothing to try
    // again with.
    await button("Save");
    relent();
    const name = screen.getByLabelText("Name");
    // The name changes between the attempts. A single plan called "Feed oats" then shows both that
    // no second one was added and that the later text was stored.
    await user.clear(name);
    await user.type(name, "Feed oats");
    await save();
    await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull(), { timeout: 5000 });
    // Looked up by commodity, because the plan is no longer called "Oats".
    const [oats] = farm.records().list("Commodity", { name: "Oats" });
    expect(plans({ commodity: oats!.id })).toMatchObject([{ name: "Feed oats" }]);
  });
});

it("a plan without fields is stored once when its answer was lost, and a second one needs some", async () => {
  const add = async () => {
    const { unmount, user } = show();
    await user.click(await button("Add marketing crop"));
    const commodity = await screen.findByLabelText("Commodity");
    // Typing into a disabled field has no effect, so the test waits until the commodity can be
    // chosen.
    await waitFor(() => expect(commodity).toHaveProperty("disabled", false));
    await user.type(commodity, "Barley");
    await user.click(await screen.findByRole("option", { name: "Barley" }));
    return { unmount, user };
  };
  const { unmount, user } = await add();
  for (const [label, text] of Object.entries({
    ...{ "Average yield": "70", "Crop acres": "40", Name: "Barley" },
  })) {
    await user.type(screen.getByLabelText(label), text);
  }
  await user.type(screen.getByLabelText(/^Budget price/), "5");
  await user.type(screen.getByLabelText(/Amount/), "300");
  // A function, because the list of requests grows and has to be counted anew each time.
  const readings = () =>
    farm.requests.filter(({ operation }) => operation === "getDashboardMarketedCrops");
  // Counted before saving, so that the wait below can only end with a reading made after this
  // point.
  const before = readings().length;
  const relent = farm.loseAnswer("CreateMarketedCrop");
  await user.click(await button("Save"));
  await untilEditable(farm, "CreateMarketedCrop");
  // The overview is read again, and now has the plan.
  await waitFor(() => expect(readings().length).toBeGreaterThan(before));
  relent();
  // Added to the end of "Barley", which makes "Barley 2" and tells the second attempt from the
  // first.
  await user.type(screen.getByLabelText("Name"), " 2");
  await user.click(await button("Save"));
  await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
  // The acres find the plan under either name, so a leftover "Barley" would show up as a second
  // entry.
  expect(plans({ acresPlanted: 40 })).toMatchObject([{ name: "Barley 2" }]);
  // With two overviews in the document, the search for the one "Add marketing crop" button would
  // find two and fail.
  unmount();

  await add();
  await screen.findByText("There is another plan for Barley. Choose the fields of this one.");
});

it("tells the same of a crop on its card, its page, its tables and in the year's sums", async () => {
  leaveProgramme();
  selectedCropYear(past);
  const [corn] = farm.records().list("Commodity", { name: "Corn" });
  const visit = farm.visit();
  // These numbers carry the whole test: 100 acres at 200 bushels make a crop of 20,000, and 100
  // acres at 600 make a cost of 60,000.
  const { id } = visit.create("MarketedCrop", {
    ...{ acresPlanted: 100, averageYield: 200, commodity: corn!.id, harvestBasis: -0.25 },
    ...{ name: "Corn", productionCost: 600, productionCostUnit: "PER_ACRE", year: past },
  });
  const booked = { contractDate: "2020-05-04", marketedCrop: id, underlying: "ZCZ20" };
  visit.create("CashContract", {
    ...{ ...booked, basis: -0.2, contractPrice: 4.5, contractType: "CASH", quantity: 6000 },
  });
  // The expiry lies far ahead, so that the futures and the option have not run out when the test
  // runs.
  const running = { ...booked, expirationDate: "2099-12-14" };
  visit.create("FuturesContract", {
    ...{ ...running, contractPrice: 4.6, contractType: "SHORT_FUTURES", quantity: 5000 },
  });
  visit.create("OptionsContract", {
    ...{ ...running, contractType: "LONG_PUT", premium: 0.1, quantity: 3000, strikePrice: 4.4 },
  });

  const page = show();
  const card = await findCard(id, page);
  // 6,000 of the 20,000 bushels are sold, which is 30%, and 14,000 or 70% are left. The price is
  // 4.50 with a basis of -0.20, so 4.30.
  for (const text of ["70%", "30%", "14,000", "20,000", "$4.30"]) {
    expect(within(card).getByText(text)).toBeDefined();
  }
  // 6,000 bushels at 4.30, and what the crop has cost.
  await screen.findByText("$25,800.00", undefined, { timeout: 3000 });
  // 25,800 less the cost of 60,000 is -34,200.
  await screen.findByText("-$34,200.00", undefined, { timeout: 5000 });
  // Each screen is removed before the next is drawn, since both show some of the same texts and a
  // search for a single one would find two.
  page.unmount();

  const { unmount } = renderScreen(
    <MarketedCropDetail marketedCropId={id} view="DASHBOARD" year={past} />,
  );
  const shares = await screen.findAllByText(/%/);
  // The first two shares are those of the card. The three with amounts add up to 20,000 bushels:
  // 8,000 are hedged, 5,000 by the futures and 3,000 by the put, and the two of 6,000 are what is
  // sold and what is neither sold nor hedged.
  expect(shares.map(({ textContent }) => textContent)).toEqual([
    "70%",
    "30%",
    "30% · 6,000",
    "40% · 8,000",
    "30% · 6,000",
  ]);
  for (const text of ["$25,800", "$4.30", "$78"]) expect(screen.getByText(text)).toBeDefined();
  unmount();

  renderScreen(<MarketedCropDetail marketedCropId={id} view="CONTRACTS" year={past} />);
  // Futures and options are measured apart, each against the whole crop: 5,000 of 20,000 is 25%,
  // and 3,000 is 15%.
  await screen.findByText("25% of total production hedged");
  await screen.findByText("Total 5,000");
  await screen.findByText("15% of total production hedged");
  await screen.findByText("Total 3,000");
});

describe("a plan that is to go", () => {
  // Goes as far as the open dialog and leaves the word untyped, so that each test decides what is
  // typed and how the request is answered.
  const askToDelete = async () => {
    const page = show();
    const id = cornOf(thisYear);
    const card = await findCard(id, page);
    await page.user.click(within(card).getByRole("button", { name: "More options" }));
    await page.user.click(await button("Delete crop"));
    const confirm = await button("Delete this crop and all associated data");
    return { ...page, confirm, id, word: screen.getByLabelText("Confirmation") };
  };

  it("goes with its contracts after the typed word, and the crop can be planned again", async () => {
    const { confirm, id, user, word } = await askToDelete();
    // Only capitals count: "delete" leaves the button disabled.
    await user.type(word, "delete");
    expect(confirm).toHaveProperty("disabled", true);
    await user.clear(word);
    await user.type(word, "DELETE");
    const relent = farm.refuse("DeleteMarketedCrop");
    await user.click(confirm);
    // The request must have been made before the records are compared, or the plan would be there
    // simply because nothing had happened yet.
    await waitFor(() => expect(farm.requests.at(-1)?.operation).toBe("DeleteMarketedCrop"));
    expect(plans({ id })).toHaveLength(1);

    relent();
    // A click on a disabled button does nothing, so the second attempt waits until the first is
    // over.
    await waitFor(() => expect(confirm).toHaveProperty("disabled", false));
    // This fault is not lifted. The suggestion to plan corn has to come back, and the dialog to
    // close, although the answer to the deletion was lost.
    farm.loseAnswer("DeleteMarketedCrop");
    await user.click(confirm);
    await button(`Plan ${thisYear} Corn Crop`);
    expect(screen.queryByRole("dialog")).toBeNull();
    expect(farm.records().list("CashContract", { marketedCrop: id })).toEqual([]);
  });

  it("stays when the user cancels before the answer", async () => {
    const { confirm, id, user, word } = await askToDelete();
    await user.type(word, "DELETE");
    // Holding the request leaves time to cancel while it is still under way.
    const arrive = farm.hold("DeleteMarketedCrop");
    await user.click(confirm);
    await waitFor(() => expect(farm.requests.at(-1)?.operation).toBe("DeleteMarketedCrop"));
    await user.click(await button("Cancel"));
    await settleGivenUp();
    arrive();
    // A deletion that doesn't happen leaves nothing to wait for, so a short pause gives a late one
    // time to show in the records.
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(plans({ id })).toHaveLength(1);
  });
});

it("a crop without a plan and a recommended one can be taken out of sight", async () => {
  const { user } = show();
  const removeFrom = async (name: string) => {
    const plan = await button(`Plan ${thisYear} ${name} Crop`);
    // More than one suggestion can offer "Remove", so it is looked for beside the button of this
    // crop.
    await user.click(within(plan.parentElement!).getByText("Remove"));
    await waitFor(() => expect(screen.queryByText(`Plan ${thisYear} ${name} Crop`)).toBeNull());
  };
  await removeFrom("Soft Red Winter Wheat");
  // Hiding the recommended wheat is stored as an advisor preference that is switched off. Oats,
  // which has no recommendation, goes through DismissPartialMarketedCrop instead.
  expect(farm.records().list("AdvisorPreference")).toMatchObject([{ enabled: false }]);
  const relent = farm.refuse("DismissPartialMarketedCrop");
  const plan = await button(`Plan ${thisYear} Oats Crop`);
  await user.click(within(plan.parentElement!).getByText("Remove"));
  await waitFor(() => expect(farm.requests.at(-1)?.operation).toBe("DismissPartialMarketedCrop"));
  relent();
  // Begins by finding the button for oats again, so it also shows that the refused attempt left
  // the suggestion in place.
  await removeFrom("Oats");
});

it("a contract is switched off, and back after a refusal", async () => {
  const id = cornOf(thisYear);
  const { user } = renderScreen(
    <MarketedCropDetail marketedCropId={id} view="CONTRACTS" year={thisYear} />,
  );
  // Reads the record on each call, so that the position of the switch can be compared with what is
  // stored at that moment.
  const isEnabled = () =>
    farm.records().list("FuturesContract", { contractType: "SHORT_FUTURES", marketedCrop: id })[0]
      ?.enabled;
  const row = (await screen.findByText("Short Futures")).closest("tr")!;
  const toggle = within(row).getByRole<HTMLInputElement>("switch");
  const relent = farm.refuse("EditFuturesContract");
  await user.click(toggle);
  await waitFor(() => expect(farm.requests.at(-1)?.operation).toBe("EditFuturesContract"));
  // After the refusal the switch has to agree with the record again, which is still enabled.
  await waitFor(() => expect(toggle.checked).toBe(true));
  expect(isEnabled()).toBe(true);
  relent();
  await user.click(toggle);
  await waitFor(() => expect(isEnabled()).toBe(false));
  expect(toggle.checked).toBe(false);
  // What is counted out is in no sum.
  const futures = row.closest("section")!;
  await within(futures).findByText("Total 0");
  await within(futures).findByText("0% of total production hedged");
});

describe("the partner programme", () => {
  const flags = {
    "zuvu-advisor-config": {
      ...{ disallowedCommentaryTypes: ["RSSEntry"], id: "BRANTWICK", isEnabled: true },
      ...{ name: "Brantwick", nav: { tabTitle: "Zenthra Plus" }, programName: "Zenthra Plus" },
      urls: { customerManagement: "https://advisor.example.com" },
    },
  };

  it("advises its farms, without the podcast where it has none", async () => {
    renderScreen(<Dashboard view="BrantwickZenthra" />, { flags });
    await screen.findByText("Corn Recommendation");
    expect(screen.getByAltText("Zenthra Plus")).toBeDefined();
    expect(screen.getByText("Daily Flash")).toBeDefined();
    // The flags disallow "RSSEntry", so the feed must not even be requested. Hiding it after
    // loading would fail here.
    expect(farm.requests.map(({ operation }) => operation)).not.toContain("getRssFeedEntry");
  });

  it("keeps its notice while its commentary can't be read", async () => {
    // Set up before rendering, because the commentary is requested as soon as the tab is shown.
    const relent = farm.fail("getAdvisorCommentaries");
    const { user } = renderScreen(<Dashboard view="BrantwickZenthra" />, { flags });
    await screen.findByText("The commentary could not be loaded");
    expect(screen.getByText(/Past performance is no guarantee/)).toBeDefined();
    relent();
    await user.click(screen.getByRole("button", { name: "Try again" }));
    await screen.findByText("Corn Recommendation");
  });

  it("leaves no trace on other farms", async () => {
    leaveProgramme();
    const page = show();
    // The card is awaited first, since the checks below look for what is absent and would pass on
    // a page that is still empty.
    const card = await findCard(cornOf(thisYear), page);
    expect(within(card).getByText("Market Price")).toBeDefined();
    expect(screen.queryByText("Overview")).toBeNull();
    expect(screen.queryByText(/Zenthra|Recommended/i)).toBeNull();
    const asked = farm.requests.filter(({ operation }) => /Advisor|Rss/.test(operation));
    expect(asked).toEqual([]);
  });
});

it("people who may not see marketing get no crops, and nothing is asked for", async () => {
  // Replaces the sign-in made before each test with a role that may not read marketing.
  await farm.signIn("contributor");
  renderScreen(<Dashboard />);
  await screen.findByText("You do not have access to this feature.");
  expect(farm.requests.map(({ operation }) => operation)).not.toContain(
    "getDashboardMarketedCrops",
  );
});

it("asks where the farm is before it tells of prices", async () => {
  const [enterprise] = farm.records().list("Enterprise");
  // Cleared before the screen renders, so that the question comes up at once. After saving, the
  // same screen must go on to the crops without being opened again.
  farm.records().update("Enterprise", enterprise!.id, { postalCode: null });
  const { user } = show();
  await screen.findByText("Where is your farm located?");
  await user.type(screen.getByLabelText("Postal Code"), "50010");
  await user.click(await button("Save"));
  await button(`Plan ${thisYear} Oats Crop`);
});

describe("the address of a crop", () => {
  // The tests start from made-up addresses such as "a", so that a redirect shows as a change and
  // its absence as the same letter.
  const openAt = (address: string, page: ReactElement) => {
    window.location.hash = address;
    renderScreen(page);
  };
  const address = () => window.location.hash;

  it("with another year, or a tab that the crop doesn't have, leads to its overview", async () => {
    const id = cornOf(thisYear);
    openAt("a", <MarketedCropDetail marketedCropId={id} view="DASHBOARD" year={past} />);
    await waitFor(() => expect(address()).toBe(`#marketing/${thisYear}/${id}`));
    const planned = plans({ name: "Corn", year: thisYear + 1 })[0]!.id;
    // With a harvest price set, next year's corn has no contracts tab, and its address falls back
    // to the crop itself.
    farm.records().update("MarketedCrop", planned, { harvestPrice: 4 });
    openAt(
      "b",
      <MarketedCropDetail marketedCropId={planned} view="CONTRACTS" year={thisYear + 1} />,
    );
    await waitFor(() => expect(address()).toBe(`#marketing/${thisYear + 1}/${planned}`));
  });

  it("leads to the positions that it has, also at a budget price", async () => {
    const id = plans({ name: "Soybeans", year: thisYear })[0]!.id;
    // A harvest price is set here too, but these soybeans have contracts. The tab therefore stays
    // open to switch them on and off, and only adding new ones is gone.
    const budget = { disableExchangePricing: true, harvestPrice: 9 };
    farm.records().update("MarketedCrop", id, budget);
    openAt("d", <MarketedCropDetail marketedCropId={id} view="CONTRACTS" year={thisYear} />);
    expect(await screen.findAllByRole("switch", { name: "Include" })).not.toEqual([]);
    expect(screen.queryByRole("button", { name: "+ Add new" })).toBeNull();
    expect(address()).toBe("#d");
  });

  // 5 stands for a number that no crop has, NaN for an address whose crop was no number. Both end
  // in the notice and leave the address alone.
  it.each([5, Number.NaN])("of no crop (%s) says so", async (id) => {
    openAt("c", <MarketedCropDetail marketedCropId={id} view="DASHBOARD" year={thisYear} />);
    await screen.findByText("This crop doesn't exist");
    expect(address()).toBe("#c");
  });
});
