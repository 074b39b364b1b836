import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { fireEvent, screen } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import { InventoryTransactionsCollection } from "@/collection/inventory_transactions";
import { storageCollections } from "@/collection/primeStorage";
import { LoadsPage } from "./LoadsPage";

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  await Promise.all(storageCollections.map((collection) => collection.fetch()));
});

const countRows = () => screen.queryAllByText("to").length;
const setDate = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });

it("lists the newest loads first, and those of some days or one crop", async () => {
  const dates = InventoryTransactionsCollection.models.map((load) => load.get("date") ?? "");
  const { user } = renderScreen(<LoadsPage />);
  await user.click(await screen.findByText("Show more..."));
  expect(countRows()).toBeGreaterThan(10);
  expect(screen.queryByText("Show more...")).toBeNull();

  const first = dates.at(-1) ?? "";
  setDate("End date", first);
  expect(countRows()).toBe(Math.min(10, dates.filter((date) => date === first).length));
  await user.click(screen.getByRole("button", { name: /^All Crops/ }));
  await user.click(screen.getByRole("button", { name: /^Corn/ }));
  // The beans come in first.
  await screen.findByRole("heading", { name: "Track your harvest storage and delivery" });
  await user.click(screen.getByRole("button", { name: /^Corn/ }));
  await user.click(screen.getByRole("button", { name: /^All Crops/ }));
  setDate("End date", "");
  expect(countRows()).toBe(10);
});
