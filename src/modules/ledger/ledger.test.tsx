/*
 * Runs the ledger page against a test farm and checks both what the screen shows and what is
 * stored. Each test creates its own accounts and entries through the helpers, then renders the
 * page and acts as a user would. The plain imports load the modules of the lazily loaded dialogs
 * before the tests begin.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor, within } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import "@/collection/graphql/units/registerEnumerations";
import "@/components/finance/log";
import { selectedCropYear } from "@/hooks/cropYear/selectedCropYear";
import type { AccountValues, EntryValues } from "../../../server/domains/ledger.ts";
import "./LedgerFilterModal";
import { LedgerPage } from "./LedgerPage";

let farm: Farm;
/** Before the sample farm's own records. */
const year = 2015;

// The year is set and the user signed in before a test renders anything, as the page reads the
// year and the permissions at once.
beforeEach(async () => {
  selectedCropYear(year);
  farm = await openFarm();
  await farm.signIn();
});

/**
 * Returns the id, which log needs to attach entries to the account.
 */
const createAccount = (name: string, values: Partial<AccountValues> = {}) =>
  farm.visit().create("FinancialAccount", { accountType: "EXPENSE", name, ...values }).id;

/**
 * An overhead entry of the test year unless values say otherwise; they are spread last and so
 * override the defaults.
 */
const log = (account: number, date: string, amount: number, values: Partial<EntryValues> = {}) =>
  farm.visit().create("FinancialAccountTransaction", {
    ...{ account, allocateType: "UNALLOCATED", amount, cropYear: year, date },
    ...values,
  }).id;

const open = () => renderScreen(<LedgerPage accountType="EXPENSE" screenName="Other Expenses" />);
/**
 * Counts in the farm's records rather than on the screen, so a test can tell a deletion that
 * happened from one that merely looks so.
 */
const countStored = () =>
  farm.records().list("FinancialAccountTransaction", { cropYear: year }).length;
/**
 * The value and the label are joined without a space in the text content, hence expectations such
 * as "0 of 0Records".
 */
const records = () => screen.getByText("Records").parentElement?.textContent;

it("logs the first entry of a year", async () => {
  createAccount("Fences");
  const { user } = open();
  await screen.findByText("You haven’t logged any Expense yet");
  expect(records()).toBe("0 of 0Records");
  // Two buttons bear this name while the ledger is empty, the page's and the blank slate's; the
  // index takes the second.
  await user.click(screen.getAllByRole("button", { name: "Log Expense" })[1]);
  const dialog = within(await screen.findByRole("dialog", { name: `Log ${year} expense` }));
  await user.click(dialog.getAllByRole("combobox")[0]);
  await user.click(await dialog.findByText("Fences"));
  await user.type(dialog.getByLabelText("Date"), `${year}-04-01`);
  await user.type(dialog.getByLabelText("Amount"), "12.5");
  await user.click(dialog.getByLabelText("Entire business (overhead)"));
  await user.click(dialog.getByRole("button", { name: "Log expense" }));
  expect(await screen.findByRole("cell", { name: "$12.50" })).toBeTruthy();
  expect(records()).toBe("1 of 1Records");
});

it("deletes the selected entries, also those that a search hides", async () => {
  const fences = createAccount("Fences");
  const fuel = createAccount("Fuel");
  log(fences, "2015-03-01", 1000);
  log(fences, "2015-04-01", 500);
  log(fuel, "2015-05-01", 20);
  const { user } = open();
  // Ticked before the search, so that this entry is selected and hidden at the moment of deletion.
  await user.click(await screen.findByRole("checkbox", { name: /^Select Fuel/ }));
  await user.type(screen.getByRole("textbox"), "fences");
  await waitFor(() => expect(records()).toBe("2 of 3Records"));
  // The total covers just the two entries found, 1000 + 500, and leaves out the 20 for fuel.
  expect(screen.getByText("$1,500")).toBeTruthy();
  // Makes two selected: the hidden fuel entry and this one. The other fence entry is shown but not
  // ticked, and is the one that must remain.
  await user.click(screen.getByRole("checkbox", { name: /^Select Fences, \$1,000/ }));

  // Makes the deletion fail until accept is called.
  const accept = farm.refuse("DeleteAccountTransactions");
  await user.click(screen.getByRole("button", { name: "Delete 2 expense items" }));
  const name = "Are you sure you want to delete 2 expense items";
  const dialog = within(await screen.findByRole("dialog", { name }));
  const confirm = dialog.getByRole("button", { name: "Delete 2 expense items" });
  await user.click(confirm);
  // The button being enabled again shows that the failed attempt is over. The dialog stays open,
  // and the same button serves for the second try.
  await waitFor(() => expect(confirm).toHaveProperty("disabled", false));
  expect(countStored()).toBe(3);

  accept();
  // Here the deletion takes effect but its answer does not arrive. The ledger must still end with
  // one record and an empty selection.
  farm.loseAnswer("DeleteAccountTransactions");
  await user.click(confirm);
  await waitFor(() => expect(records()).toBe("1 of 1Records"));
  expect(countStored()).toBe(1);
  expect(screen.queryByText(/selected$/)).toBeNull();
});

it("selects by what bears the entries", async () => {
  const fences = createAccount("Fences");
  // Any marketed crop of the sample farm will do; the entry just needs one to be allocated to.
  const [plan] = farm.records().list("MarketedCrop");
  log(fences, "2015-03-01", 1000);
  log(fences, "2015-04-01", 500, {
    ...{ allocateCommodityCrops: [plan.id], allocateType: "COMMODITY_CROP" },
  });
  const { user } = open();
  const all = await screen.findByRole("checkbox", { name: "Select all" });
  await user.click(all);
  expect(all).toHaveProperty("checked", true);
  await user.click(screen.getByRole("button", { name: "2 expense items selected" }));
  // Neither entry is allocated to a field crop, so the menu leaves that group out.
  expect(screen.queryByText("Allocated to Field Crops")).toBeNull();
  await user.click(screen.getByText("Allocated to Marketing Crops"));
  expect(screen.getByText("1 expense item selected")).toBeTruthy();
  // One of two rows is ticked now, which is no longer all.
  expect(all).toHaveProperty("checked", false);
});

it("filters by accounts, and says when nothing is left", async () => {
  const fences = createAccount("Fences");
  // This account has no entries, so filtering by it leaves nothing although the year has a record.
  createAccount("Fuel");
  log(fences, "2015-03-01", 1000);
  const { user } = open();
  await screen.findByRole("table");
  await user.click(screen.getByRole("button", { name: /Filter/ }));
  const dialog = within(await screen.findByRole("dialog", { name: "Filter Expense" }));
  await user.click(dialog.getByLabelText("Account name"));
  await user.click(await dialog.findByText("Fuel"));
  await user.click(dialog.getByRole("button", { name: "Apply" }));
  expect(await screen.findByText("No matching expenses")).toBeTruthy();
  // The name of the button now carries the number of filters set.
  await user.click(screen.getByRole("button", { name: /\(1\).*Filter/ }));
  await user.click(await screen.findByRole("button", { name: "Clear filters" }));
  expect(await screen.findByRole("table")).toBeTruthy();
});

it("opens an entry from its card on a phone", async () => {
  // A second account, there to show below that the form names the entry's own account and not just
  // any.
  createAccount("Fuel");
  log(createAccount("Fences"), "2015-03-01", 1000, { notes: "Wire" });
  const { user } = renderScreen(<LedgerPage accountType="EXPENSE" screenName="Other Expenses" />, {
    width: 375,
  });
  await user.click(await screen.findByRole("button", { name: "$1,000 on 03/01/2015" }));
  const dialog = within(await screen.findByRole("dialog", { name: `Edit ${year} expense` }));
  expect(dialog.getByDisplayValue("Wire")).toBeTruthy();
  expect(await dialog.findByText("Fences")).toBeTruthy();
  expect(dialog.queryByText("Fuel")).toBeNull();
});
