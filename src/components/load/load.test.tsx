/*
 * Drives the load window and the load row as a user would, against a farm that stands in for the
 * server. Each test signs in, fills the collections, opens a window with the helper and then
 * checks both the screen and the farm's records. Requests can be cut off, held back or made to
 * fail by name, and the function returned ends that state. The collections are shared between
 * tests, so they are fetched again before each one.
 */
import { type Farm, openFarm } from "@test/farm";
import { findWindow, renderScreen } from "@test/render";
import { fireEvent, screen, waitFor, within } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { BinsCollection } from "@/collection/bins";
import { BuyersCollection } from "@/collection/buyers";
import type { NodeCrop } from "@/collection/graphql/fieldCrops";
import { InventoryTransactionsCollection as Loads } from "@/collection/inventory_transactions";
import type { LoadAttributes } from "@/model/inventory_transaction";
import { InventoryTransaction, LoadRow } from ".";
import "./LoadWindow";
import { listCrops } from "./nodeOptions";

let farm: Farm;
const onClose = vi.fn();

// Order matters: the farm must be open before signing in, and the collections are read as that
// user. Tests pick their loads and bins from them before anything is drawn.
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  await Promise.all([BinsCollection, BuyersCollection, Loads].map((each) => each.fetch()));
  // Lets a test count the calls of its own window only.
  onClose.mockReset();
});

/**
 * Waits for the title, because the window's code and records are loaded first. An id decides which
 * title to expect.
 */
const open = async (load?: Partial<LoadAttributes>) => {
  const { user } = renderScreen(<InventoryTransaction load={load} onClose={onClose} />);
  await screen.findByText(load?.id ? "Edit Load" : "Log Load");
  // Controls can be disabled for a while, such as Source before a commodity is set or the buttons
  // during a save.
  const canUse = (control: HTMLElement) =>
    waitFor(() => expect(control).toHaveProperty("disabled", false));
  // A category switches the chooser to that list first. The last match is clicked, since the value
  // already chosen can show the same text above the open list.
  const choose = async (label: string, option: string | RegExp, category?: string) => {
    await canUse(screen.getByLabelText(label));
    await user.click(screen.getByLabelText(label));
    if (category) await user.click(screen.getByText(category));
    const options = await screen.findAllByText(option);
    await user.click(options.at(-1) ?? document.body);
  };
  const press = async (name: string) => {
    await canUse(screen.getByRole("button", { name }));
    await user.click(screen.getByRole("button", { name }));
  };
  return { choose, press, user };
};
/**
 * Looked up at each call, so it reflects the button as it is now.
 */
const save = () => screen.getByRole<HTMLButtonElement>("button", { name: "Save" });
/**
 * Loads refer to a bin by its node, not by the bin's own id.
 */
const nodeOf = (name: string) =>
  BinsCollection.models.find((bin) => bin.get("name") === name)?.get("inventory_node_id");

it("logs a load from a field to a buyer", async () => {
  const { choose, press, user } = await open();
  // No commodity yet, so there are no crops to offer.
  expect(screen.getByLabelText<HTMLInputElement>("Source").disabled).toBe(true);
  await choose("Commodity", "Corn");
  await user.type(screen.getByLabelText("Amount"), "940.5");
  // The unit is still missing, so the load counts as incomplete. Once it is chosen, saving is
  // tried, and the missing places are reported instead.
  expect(save().ariaDisabled).toBe("true");
  await choose("Unit", "bushels");
  await press("Save");
  screen.getByText("Either a destinaton or a source is required.");

  await choose("Source", /^Home Quarter \(\d+ Corn\)/, "Crops");
  await choose("Destination", /^Heartland Cooperative/, "Buyers");
  await user.type(screen.getByLabelText("Price (optional)"), "4.25");
  // One above the limit, to bring up the message further down.
  await user.type(screen.getByLabelText("Moisture content (optional)"), "101");
  // Choosing the same commodity again must not clear the source.
  await choose("Commodity", "Corn");
  screen.getByText(/^Home Quarter/);
  await press("Save");
  screen.getByText("This field must be between 0 and 100");
  // Three backspaces remove the "101" before the new value is typed.
  await user.type(screen.getByLabelText("Moisture content (optional)"), "{Backspace>3}15.5");

  // A save that can't reach the server must leave the window open and the button usable again.
  const reconnect = farm.disconnect("POST /v2.0/api/inventory_transactions");
  await press("Save");
  await waitFor(() => expect(save().disabled).toBe(false));
  expect(onClose).not.toHaveBeenCalled();
  reconnect();
  // With the answer held back, the second click of the double click falls into the running save.
  // Exactly one record may come of it.
  const answer = farm.hold("POST /v2.0/api/inventory_transactions");
  await user.dblClick(save());
  answer();
  await waitFor(() => expect(onClose).toHaveBeenCalledOnce());
  expect(farm.records().list("Load", { amount: 940.5 })).toMatchObject([
    { amountUnit: "bu", moisture: 15.5, price: 4.25 },
  ]);
  // The new load must be in the local collection too, and first in it.
  expect(Loads.at(0)?.get("amount")).toBe(940.5);
});

it("finds a field and a buyer by their names, though the list begins with storage", async () => {
  const { choose, press, user } = await open({ amount: 0, amount_unit: "bu" });
  await choose("Commodity", "Corn");
  // Replaces the number 0 by the typed text "0". That counts as an amount, so Save goes ahead, and
  // the load's rules then turn it down.
  await user.type(screen.getByLabelText("Amount"), "{Backspace}0");

  await user.type(screen.getByLabelText("Source"), "home q{Enter}");
  screen.getByText(/^Home Quarter/);
  await user.type(screen.getByLabelText("Destination"), "heartl");
  await screen.findByText(/^Heartland/);
  // Who turns to another list by hand stays there.
  await press("Storage");
  // The search had moved on to the buyers; pressing Storage leaves them although the typed text
  // matches nothing there. Typing on searches again, and Enter takes the buyer.
  expect(screen.queryByText(/^Heartland/)).toBeNull();
  await user.keyboard("a{Enter}");
  screen.getByText(/^Heartland/);
  await press("Save");
  screen.getByText("This field must be a positive number");
  await user.type(screen.getByLabelText("Amount"), "{Backspace}77");
  await press("Save");
  await waitFor(() => expect(onClose).toHaveBeenCalledOnce());
  expect(farm.records().list("Load", { amount: 77 })).toHaveLength(1);
});

// An untouched value is still a number and is stored as it is, whereas a typed "0" would be read
// as nothing.
it("leaves a moisture and a price of 0 as they are when a note is added", async () => {
  const [stored] = Loads.models;
  const id = Number(stored?.id);
  farm.records().update("Load", id, { moisture: 0, price: 0 });
  await Loads.fetch();
  // The attributes are taken from the collection after the fetch, so that they hold the zeros just
  // written.
  const { press, user } = await open(Loads.get(id)?.attributes);
  await user.type(screen.getByLabelText("Notes (optional)"), "Wet");
  await press("Save");
  await waitFor(() => expect(onClose).toHaveBeenCalledOnce());
  expect(farm.records().get("Load", id)).toMatchObject({ moisture: 0, notes: "Wet", price: 0 });
});

// Starts with a commodity, so that Source can be opened at once.
it("adds a bin and a buyer on the way, and keeps what was typed", async () => {
  const { choose, press, user } = await open({ commodity_id: 1 });
  await user.type(screen.getByLabelText("Amount"), "12");
  await user.click(screen.getByLabelText("Source"));
  await press("Add New");
  await user.type(await screen.findByLabelText("Name"), "New bin");
  // The first attempt to store the bin fails; its editor must stay open for a second one.
  const recover = farm.fail("POST /v2.0/api/bins");
  await press("Save Storage");
  recover();
  await press("Save Storage");
  await screen.findByText("New bin");
  // The amount was typed before the editor opened and must have outlasted it.
  expect(screen.getByLabelText<HTMLInputElement>("Amount").value).toBe("12");

  await user.click(screen.getByLabelText("Destination"));
  await press("Buyers");
  await press("Add New");
  await user.type(await screen.findByLabelText("Name"), "New buyer");
  await press("Save Buyer");
  // The price field shows that the new buyer has become the destination. Choosing a bin afterwards
  // takes it away again.
  await screen.findByLabelText("Price (optional)");
  screen.getByText("New buyer");
  await user.tab();
  await choose("Destination", "Bin 2", "Storage");
  expect(screen.queryByLabelText("Price (optional)")).toBeNull();
});

// Changing what a stored load brought affects the bin it went to, so the grain that would be lost
// is named first.
it("asks before a stored load brings another commodity", async () => {
  const stored = Loads.models.find((load) => load.get("destination_id") === nodeOf("Bin 1"));
  const { choose, press } = await open(stored?.attributes);
  await choose("Commodity", "Oats");
  await press("Save");
  const question = await screen.findByText(
    /^Moving Oats into Bin 1 will remove the \d+ bu of Corn/,
  );
  await press("Continue");
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(question.isConnected).toBe(false);
});

it("asks before a new load takes the place of what a bin held on its day", async () => {
  const { press, user } = await open({
    ...{ amount: 500, amount_unit: "bu", commodity_id: 2, destination_id: nodeOf("Bin 1") },
  });
  // Cancelling the question must add no load, and a later save exactly one.
  const before = Loads.length;
  await press("Save");
  await screen.findByText(/^Moving Soybeans into Bin 1 will remove the [\d,]+ bu of Corn/);
  // The load's window has a Cancel button as well, so the search is limited to the dialog in
  // front.
  const answers = within(screen.getAllByRole("dialog").at(-1) ?? document.body);
  await user.click(answers.getByRole("button", { name: "Cancel" }));
  expect(Loads.length).toBe(before);
  // On this early day the save goes through without a question.
  fireEvent.change(screen.getByLabelText("Date"), { target: { value: "2001-10-01" } });
  await press("Save");
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(Loads.length).toBe(before + 1);
});

// Unknown grain has the id -1, which still counts as a chosen commodity, while fallow land is left
// out of the list.
it("stores grain that nobody knows, and offers none from fallow land", async () => {
  const { press, user } = await open({
    amount: 5,
    amount_unit: "bu",
    destination_id: nodeOf("Wet bin"),
  });
  await waitFor(() => expect(screen.getByLabelText("Commodity")).toHaveProperty("disabled", false));
  await user.click(screen.getByLabelText("Commodity"));
  const unknown = await screen.findByText("Unknown");
  expect(screen.queryByText("Fallow")).toBeNull();
  await user.click(unknown);
  await press("Save");
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(farm.records().list("Load", { commodityId: -1 })).toHaveLength(1);
});

it("offers this year's crop before those that are only planned", () => {
  const thisYear = new Date().getFullYear();
  // Given as next year, last year, this year, so the expected order can't come from the input.
  // Each crop carries only the parts this test needs.
  const crops = [thisYear + 1, thisYear - 1, thisYear].map(
    (cropYear) => ({ commodity: { name: "Corn" }, cropYear, field: { name: "East" } }) as NodeCrop,
  );
  expect(listCrops(crops).map(({ name }) => name)).toEqual(
    [thisYear, thisYear - 1, thisYear + 1].map((year) => `East (${year} Corn)`),
  );
});

// Two outcomes of the same steps: after a failure the model stays in the collection and the window
// open. When the record is already gone from the server, the load leaves the collection and the
// window closes.
it("keeps a load that can't be deleted, and takes one that has gone as deleted", async () => {
  const [stored] = Loads.models;
  const id = Number(stored?.id);
  const { press } = await open(stored?.attributes);
  const recover = farm.fail(`DELETE /v2.0/api/inventory_transactions/${id}`);
  // Deleting asks for confirmation, so each attempt takes two clicks.
  const tryIt = async () => {
    await press("Delete");
    await press("Continue");
  };
  await tryIt();
  await waitFor(() => expect(save().disabled).toBe(false));
  expect(Loads.get(id)).toBe(stored);
  recover();
  farm.records().remove("Load", id);
  await tryIt();
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(Loads.get(id)).toBeUndefined();
});

it("shows a harvest load in a row that opens it", async () => {
  const toBin = Loads.models.find((load) => load.get("destination_id") === nodeOf("Bin 1"));
  if (!toBin) throw new Error("Nothing went to Bin 1");
  const { user } = renderScreen(<LoadRow model={toBin} />);
  const link = await screen.findByRole("link", { name: "Bin 1" });
  expect(link.getAttribute("href")).toBe(`/#inventory/bin/${BinsCollection.at(0)?.id}`);
  // Following the link inside the row must not open the load; a click on the amount does.
  await user.click(link);
  expect(screen.queryByRole("dialog")).toBeNull();
  await user.click(screen.getByText(`${toBin.get("amount")} bu`));
  within(await findWindow()).getByText("Edit Load");
});

// The failure shows once a commodity calls for its crops. After the mend, opening their list is
// enough to read them again, without a retry button.
it("says that the crops could not be read, and reads them when they are to be chosen", async () => {
  const mend = farm.fail("getNodeCrops");
  const { choose, user } = await open();
  await choose("Commodity", "Corn");
  await screen.findByText("Could not be loaded");
  mend();
  await user.click(screen.getByLabelText("Source"));
  await user.click(screen.getByText("Crops"));
  expect(await screen.findAllByText(/^Home Quarter/)).not.toHaveLength(0);
});
