/*
 * Tests the loads page against a farm that is set up anew for each test. New loads are stored
 * through the collection and not typed into the form, so the tests check how the list answers to
 * changes in the collection. They cover the filters and the limit on rows, a load that was just
 * logged, a failed read that is tried again, and a user who may only read.
 */
import { type Farm, openFarm } from "@test/farm";
import { findWindow, renderScreen } from "@test/render";
import { act, fireEvent, screen, within } from "@testing-library/react";
import dayjs from "dayjs";
import { beforeEach, expect, it } from "vitest";
import { BinsCollection } from "@/collection/bins";
import { InventoryTransactionsCollection } from "@/collection/inventory_transactions";
import { storageCollections } from "@/collection/primeStorage";
import { InventoryTransactionModel } from "@/model/inventory_transaction";
import { LoadsPage } from "./LoadsPage";

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  // The collections are shared by all tests of the module, so they are read again from the farm of
  // this one.
  await Promise.all(storageCollections.map((collection) => collection.fetch()));
});

/**
 * A text given as a string must match an element's whole text, so each row is counted by its one
 * "to". Without rows this gives 0, as `queryAllByText` doesn't throw.
 */
const countRows = () => screen.queryAllByText("to").length;
const setDate = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });

it("lists the newest loads first, and those of some days or one crop", async () => {
  const dates = InventoryTransactionsCollection.models.map((load) => load.get("date") ?? "");
  const { user } = renderScreen(<LoadsPage />);
  await user.click(await screen.findByText("Show more..."));
  expect(countRows()).toBeGreaterThan(10);
  expect(screen.queryByText("Show more...")).toBeNull();

  // The models run from the newest to the oldest, so the last date is the earliest. As the end
  // date it leaves only the loads of that day.
  const first = dates.at(-1) ?? "";
  setDate("End date", first);
  // Changing the days also takes back the "Show more..." above, so 14 loads on that day would
  // count as 10.
  expect(countRows()).toBe(Math.min(10, dates.filter((date) => date === first).length));
  await user.click(screen.getByRole("button", { name: /^All Crops/ }));
  await user.click(screen.getByRole("button", { name: /^Corn/ }));
  // The beans come in first.
  await screen.findByRole("heading", { name: "Track your harvest storage and delivery" });
  await user.click(screen.getByRole("button", { name: /^Corn/ }));
  await user.click(screen.getByRole("button", { name: /^All Crops/ }));
  // An emptied end date limits nothing: all loads are found again, and the first ten are listed.
  setDate("End date", "");
  expect(countRows()).toBe(10);
});

/**
 * Stores a corn load of 2001-04-09, which makes the collection fire the events that the page
 * listens to. The form has to be open before, or the page ignores the load.
 */
const logLoad = async (amount: number, amount_unit: string) => {
  const [{ id: commodity_id }] = farm.records().list("Commodity", { name: "Corn" });
  const destination_id = BinsCollection.models[0]?.get("inventory_node_id");
  const values = { amount, amount_unit, commodity_id, date: "2001-04-09", destination_id };
  await act(async () => {
    await InventoryTransactionsCollection.store(new InventoryTransactionModel(), values);
  });
};

it("shows the load that was just logged, whatever days were chosen", async () => {
  const { user } = renderScreen(<LoadsPage />);
  await screen.findByText("Show more...");
  // The load will be dated before this start, so it can only appear if the days widen to take it
  // in.
  setDate("Start date", "2001-05-01");
  setDate("End date", "2001-06-01");
  expect(countRows()).toBe(0);
  await user.click(screen.getByRole("button", { name: "Log Load" }));
  await logLoad(812, "bu");
  expect(await screen.findByText(/812 bu/)).toBeDefined();
  expect(countRows()).toBe(1);
});

it("shows the load that was just logged below many newer ones, and whatever crop was chosen", async () => {
  const { user } = renderScreen(<LoadsPage />);
  await user.click(await screen.findByRole("button", { name: /^All Crops/ }));
  await user.click(await screen.findByRole("button", { name: /^Soybeans/ }));
  await user.click(screen.getByRole("button", { name: "Log Load" }));
  const form = within(await findWindow());
  // The load is far older than ten others, and corn isn't the chosen crop, so the limit on rows
  // and the crop filter both have to give way.
  await logLoad(22.75, "ton");
  await user.click(form.getByText("Cancel"));
  expect(await screen.findByText("22.75 ton")).toBeDefined();
});

it("lists all loads after a second try, not those of the days that it knew before", async () => {
  // Drops what was read before the test, so the page starts without any loads to take its days
  // from.
  for (const collection of storageCollections) collection.reset();
  const mend = farm.fail("GET /v2.0/api/inventory_transactions");
  // The failure is wanted here. Without the `catch`, the rejection would end the test before the
  // page is rendered.
  await InventoryTransactionsCollection.fetch().catch(() => {});
  const { user } = renderScreen(<LoadsPage />);
  await screen.findByText("Your storage could not be loaded");
  mend();
  await user.click(screen.getByRole("button", { name: "Try again" }));
  expect(await screen.findByText("Show more...")).toBeDefined();
});

it("lets outside advisors read a load, and change nothing", async () => {
  // Whether the latest grain went to a bin or was sold depends on the season.
  const [sold] = farm.records().list("Load", { price: (price: unknown) => price !== null });
  // Dated today, the copy of a sold load goes to the top of the list, so the first row that is
  // clicked below has a price.
  farm.records().create("Load", { ...sold, date: dayjs().format("YYYY-MM-DD") });
  await InventoryTransactionsCollection.fetch();
  await farm.signIn("marketing_advisor");
  const { user } = renderScreen(<LoadsPage />);
  await screen.findByText("Show more...");
  expect(screen.queryByRole("button", { name: "Log Load" })).toBeNull();
  await user.click(screen.getAllByText(/ bu$/)[0]!);
  const load = within(await findWindow());
  expect(load.getByText("Price (optional)")).toBeDefined();
  expect(load.queryByRole("button", { name: /Save|Delete/ })).toBeNull();
});
