/*
 * Tests the farm map against a farm whose records can be changed and whose requests can be made to
 * fail. Each test begins with a newly opened farm, signed in and cut down to one field and its
 * crops. The helpers draw the map, search it and imitate the pointer; a test arranges its records
 * before it calls `open`, as the map reads them from then on.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { fireEvent, screen, waitFor } from "@testing-library/react";
import { Suspense } from "react";
import { beforeEach, describe, expect, it } from "vitest";
import type { Stored } from "../../../../server/records";
import { FieldMap } from "./FieldMap";
// It loads when it opens.
import "@/components/crop/CropDialog";

let farm: Farm;
let field: Stored;
const thisYear = new Date().getFullYear();

beforeEach(async () => {
  // The address and the session storage outlive a test, so both are reset before the farm opens.
  window.location.hash = "map";
  sessionStorage.clear();
  farm = await openFarm();
  await farm.signIn();
  // One field is easily found on the map.
  const records = farm.records();
  // Comes before the loops, which compare with this field's id to spare it and its crops.
  [field] = records.list("Field", { name: "Home Quarter" });
  for (const { id, field: fieldId } of records.list("Crop")) {
    if (fieldId !== field.id) records.remove("Crop", id);
  }
  for (const { id } of records.list("Field")) if (id !== field.id) records.remove("Field", id);
});

const open = async (id?: number) => {
  const view = renderScreen(
    <Suspense>
      <FieldMap id={id} />
    </Suspense>,
  );
  // Returns only when this text has appeared, so that tests find the fields drawn.
  await screen.findByText("H");
  return view;
};

const map = () => document.querySelector<HTMLElement>(".leaflet-container")!;
const find = (selector: string) => [...map().querySelectorAll(selector)];
/**
 * Gives an empty list where nothing is found instead of throwing, so it can be counted again and
 * again in `waitFor`.
 */
const notes = () => screen.queryAllByAltText("Note");

/**
 * Leaflet judges by `relatedTarget` whether the pointer has really left or entered something, so
 * each event names the other's element.
 */
const movePointer = (from: Element, to: Element) => {
  fireEvent.mouseOut(from, { relatedTarget: to });
  fireEvent.mouseOver(to, { relatedTarget: from });
};

describe("a field's card", () => {
  it("opens under the pointer, stays while that is on it, and adds a crop where none grows", async () => {
    for (const { id } of farm.records().list("Crop")) farm.records().remove("Crop", id);
    const { user } = await open();
    const [shape] = find("path");
    movePointer(map(), shape);
    expect(await screen.findByRole("heading", { name: "Home Quarter" })).toBeDefined();
    // Testing Library turns the label's line break into a space before it compares.
    expect(screen.getByText("View Layers")).toHaveProperty("hash", `#map/${field.id}/layers`);

    // The card is neither ground nor a note, so leaving the shape for it keeps it open.
    movePointer(shape, screen.getByText("Home Quarter"));
    await user.click(await screen.findByRole("button", { name: "Add Crop" }));
    expect(await screen.findByRole("dialog")).toBeDefined();
    // The click on the button must not count as one on the card, which would lead to the field's
    // page.
    expect(window.location.hash).toBe("#map");

    // The map's container counts as ground, and this closes the card.
    movePointer(shape, map());
    await waitFor(() => expect(find(".map-popup")).toHaveLength(0));
  });

  it("claims nothing while the crops are unknown", async () => {
    const mend = farm.fail("GetFieldCrops");
    const { user } = await open();
    movePointer(map(), find("path")[0]);
    expect(await screen.findByText("Crops could not be loaded")).toBeDefined();

    const retry = await screen.findByRole("button", { name: "Try again" });
    // Ends the failure before the click, so that the second reading succeeds.
    mend();
    await user.click(retry);
    await waitFor(() => expect(screen.queryByRole("alert")).toBeNull());
    // Only the one field's crops are left, so the first of this year is the one its card must
    // name.
    const [crop] = farm.records().list("Crop", { cropYear: thisYear });
    const { name } = farm.records().get("Commodity", crop.commodity)!;
    expect(screen.getByText(String(name))).toBeDefined();
  });
});

it("shows the notes of the year, by their crop or their date, with what was seen and by whom", async () => {
  const records = farm.records();
  for (const { id } of records.list("Note")) records.remove("Note", id);
  const [crop] = records.list("Crop", { cropYear: thisYear, field: field.id });
  const [ruth] = records.list("Person", { firstName: "Ruth" });
  const place = { type: "Point", coordinates: [-93.43, 41.99] };
  const written = { enterpriseId: records.farm, geometry: place, images: [], people: [] };
  // All four notes are dated last December. The first counts for this year by its crop, and the
  // second, without a crop, for last year. The third has no place and the fourth another
  // enterprise, so neither is shown.
  const early = { ...written, date: `${thisYear - 1}-12-20` };
  records.create("Note", { ...early, cropId: crop.id, notes: "Rye", people: [ruth.id, 999_999] });
  records.create("Note", { ...early, notes: "Frost" });
  records.create("Note", { ...early, cropId: crop.id, geometry: null });
  records.create("Note", { ...early, cropId: crop.id, enterpriseId: 999_999 });
  const { user } = await open();
  await waitFor(() => expect(notes()).toHaveLength(1));

  movePointer(map(), notes()[0]);
  // The unknown person 999,999 must leave no trace, not even a comma, between the name and the
  // date.
  const text = await screen.findByText(/^Ruth \w+ - 12\/20\/\d{4} -$/);
  expect(text.textContent).toMatch(/^RyeRuth/);
  expect(screen.getByRole("link", { name: "edit" })).toHaveProperty(
    "hash",
    expect.stringMatching(/^#scouting\/\d+$/),
  );

  await user.click(screen.getByRole("button", { name: "Previous year" }));
  // Last year has two: the note with the crop counts there as well, by its date, beside the one
  // without.
  await waitFor(() => expect(notes()).toHaveLength(2));
  await user.click(screen.getByRole("button", { name: "Next year" }));
  await waitFor(() => expect(notes()).toHaveLength(1));
});

it("shows the farm in place of a field that has gone", async () => {
  window.location.hash = "map/999999";
  // No field has this id, so the redirect changes the address while the farm is drawn all the
  // same.
  await open(999_999);
  expect(window.location.hash).toBe("#map");
});
