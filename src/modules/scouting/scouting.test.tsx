/*
 * Checks the list of notes against a simulated farm: which year a note is listed under, how the
 * crop filter narrows the list, and what is shown when reading fails.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import { NotesIndexPage } from "./NotesIndexPage";

/**
 * Taken from the clock, because the page is expected to open at the current year.
 */
const year = new Date().getFullYear();
let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
});

/**
 * Finds the notes by links whose names end in a date such as " - 01/05/2026".
 */
const cards = () =>
  screen.queryAllByRole("link", { name: / - \d\d\/\d\d\/\d{4}$/ }).map((card) => card.textContent);

it("lists the notes of a year by their crops, and by their days where they have none", async () => {
  const records = farm.records();
  // Removes the notes the farm starts with, so the lists can be compared whole.
  for (const { id } of records.list("Note")) records.remove("Note", id);
  const commodity = records.list("Commodity", { name: "Corn" })[0].id;
  const [crop] = records.list<{ field: number }>("Crop", { commodity, cropYear: year - 1 });
  const field = records.get<{ name: string }>("Field", crop.field)!;
  // Both notes bear a day of this year, but Stubble has a crop of last year and must be listed
  // there.
  const note = { date: `${year}-01-05`, people: [] };
  farm.visit().create("Note", { ...note, notes: "Stubble", cropId: crop.id, fieldId: crop.field });
  farm.visit().create("Note", { ...note, notes: "Deer" });

  const { user } = renderScreen(<NotesIndexPage />);
  await waitFor(() => expect(cards()).toEqual([`Deer - 01/05/${year}`]));
  expect(screen.getByText("1 note")).toBeDefined();

  await user.click(screen.getByRole("button", { name: /previous/i }));
  await waitFor(() => expect(cards()).toEqual([`Stubble at ${field.name} - 01/05/${year}`]));
  await user.click(screen.getByRole("button", { name: /^All Crops/ }));
  // The crop is corn, so choosing soybeans has to empty the list.
  await user.click(screen.getByRole("button", { name: /^Soybeans/ }));
  expect(await screen.findByText(`No scouting notes added in ${year - 1}`)).toBeDefined();
  expect(screen.getByText("0 notes")).toBeDefined();
});

it("doesn't take notes for missing that could not be read", async () => {
  const mend = farm.fail("GET /v2.0/api/notes");
  const { user } = renderScreen(<NotesIndexPage />);
  const retry = await screen.findByRole("button", { name: "Try again" });
  // Neither the message for an empty year nor a count may appear, as nothing is known yet.
  expect(screen.queryByText(/notes? added|\d notes?/)).toBeNull();
  mend();
  await user.click(retry);
  await waitFor(() => expect(cards().length).toBeGreaterThan(0));
});
