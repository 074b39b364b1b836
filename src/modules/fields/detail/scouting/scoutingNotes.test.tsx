/*
 * Checks which notes are shown for a year, how they fold on a phone and what stands there when
 * none exist or reading fails. Each test starts with a fresh farm and viewport and a signed-in
 * user, and looks up the id of one field. That id is shared by store, which puts notes into the
 * farm, and by draw, which renders the component, so both work only after beforeEach has run.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { openViewport } from "@test/viewport";
import { screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import { ScoutingNotes } from "./ScoutingNotes";

const year = new Date().getFullYear();

let farm: Farm;
let fieldId: number;

/**
 * Leaving out cropId makes a note that belongs to no crop, so its year must come from its date.
 */
const store = (notes: string, date: string, cropId?: number) =>
  farm.records().create("Note", { cropId, date, fieldId, images: [], notes, people: [] });

beforeEach(async () => {
  openViewport();
  farm = await openFarm();
  await farm.signIn();
  fieldId = Number(farm.records().list("Field", { name: "Church Road" })[0]?.id);
});

/**
 * The props serve twice: year goes to the component, and the whole object goes to renderScreen,
 * which takes the width from it.
 */
const draw = (props: { width?: number; year?: number } = {}) =>
  renderScreen(
    <ScoutingNotes fieldId={fieldId} fieldName="Church Road" year={props.year} />,
    props,
  );

it("shows the notes of the year's crops, and those of the year without a crop", async () => {
  const cropOf = (cropYear: number) =>
    Number(farm.records().list("Crop", { cropYear, field: fieldId })[0]?.id);
  // Four notes cover both rules. The two without a crop follow their dates. The two with a crop
  // are dated in the other year on purpose, so a filter that went by date alone would swap them.
  store("Of the year", `${year}-03-01`);
  store("Cover for this year", `${year - 1}-11-01`, cropOf(year));
  store("Of another year", `${year - 1}-03-01`);
  store("Stubble of another year", `${year}-01-10`, cropOf(year - 1));
  const { unmount } = draw({ year });
  await screen.findByText("Of the year");
  expect(screen.getByText("Cover for this year")).toBeDefined();
  // Both unwanted notes contain "another year", so one pattern rules them out together.
  expect(screen.queryByText(/another year/)).toBeNull();
  expect(screen.getByText("+ Add note").getAttribute("href")).toBe(
    `#scouting/add?field_id=${fieldId}`,
  );
  unmount();

  draw();
  // All four texts end in "year", so without a year each note must appear once.
  expect(await screen.findAllByText(/year$/)).toHaveLength(4);
  expect(screen.queryByText("+ Add note")).toBeNull();
});

it("folds the notes on a phone", async () => {
  for (const count of [1, 2, 3, 4, 5]) store(`Note ${count}`, `${year}-05-01`);
  const { user } = draw({ width: 375, year });
  // Of five notes three are displayed at first, which leaves the two named on the button.
  await waitFor(() => expect(screen.getAllByText(/^Note \d$/)).toHaveLength(3));
  await user.click(screen.getByText("Show 2 more..."));
  expect(screen.getAllByText(/^Note \d$/)).toHaveLength(5);
  await user.click(screen.getByText("Add note"));
  expect(window.location.hash).toBe(`#scouting/add?field_id=${fieldId}`);
});

it("asks for a first note only when there is none", async () => {
  // A failed read must not look like an empty list, so the invitation may appear only after the
  // retry has succeeded.
  const mend = farm.fail("GET /v2.0/api/notes");
  const { user } = draw({ year });
  expect(await screen.findByText("The notes could not be loaded.")).toBeDefined();
  mend();
  await user.click(screen.getByRole("button", { name: "Try again" }));
  expect(await screen.findByText("Add note...")).toBeDefined();
});
