/*
 * Runs the fields page against a test farm and checks what the user sees, the address and what the
 * farm has stored. Each test starts with a signed-in farm of 29 fields, and may change its records
 * or hold, fail or refuse an operation. The functions that come back from such a fault end it, so
 * one test can cover both the failure and the recovery.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { openViewport } from "@test/viewport";
import { screen, waitFor, within } from "@testing-library/react";
import { Suspense } from "react";
import { beforeEach, describe, expect, it } from "vitest";
import { historicalRainfall, last24Rainfall } from "@/collection/graphql/weather";
import { parse, type QueryParams } from "@/lib/query-string";
import { FieldIndex } from "./FieldIndex";

let farm: Farm;

// The hash and both rain values live outside the component and would carry over from the test
// before. An empty Map stands for rain that has been read without a figure for any field, so the
// page needn't wait for it.
beforeEach(async () => {
  window.location.hash = "fields";
  last24Rainfall(new Map());
  historicalRainfall(new Map());
  farm = await openFarm();
  await farm.signIn();
});

/**
 * Doesn't wait for the fields, so a test can look at the loading state first.
 */
const open = (urlParams: QueryParams = {}, width?: number) => {
  const { show } = openViewport();
  const page = (
    <Suspense>
      <FieldIndex urlParams={urlParams} />
    </Suspense>
  );
  return { ...renderScreen(page, { width }), showAll: () => show() };
};

const button = (name: string) => screen.getByRole("button", { name });
const findField = (name: string) => screen.findByRole("article", { name });
/**
 * Throws when no card is there, so an empty list has to be checked with queryByRole or by its
 * text.
 */
const listedNames = () => screen.getAllByRole("article").map((item) => item.ariaLabel);
/** What the server keeps of the user's choices. */
const storedConfig = () => farm.records().list("PersonalConfig")[0].values;
/**
 * Changes the crops that the field already has this year and adds none: a field without one stays
 * as it was.
 */
const growThisYear = (name: string, crop: string) => {
  const records = farm.records();
  const [field] = records.list("Field", { name });
  const [commodity] = records.list("Commodity", { name: crop });
  const cropYear = new Date().getFullYear();
  for (const { id } of records.list("Crop", { cropYear, field: field.id })) {
    records.update("Crop", id, { commodity: commodity.id });
  }
};
const storedNames = (type: string) =>
  farm
    .records()
    .list(type)
    .map(({ name }) => name);

it("shows an outage as an outage, and the fields as soon as they can be read", async () => {
  const relent = farm.fail("getBasicFieldsData");
  const { user } = open();
  await screen.findByText("Your fields could not be loaded");
  // A failed read must look unlike an empty farm, which would show 0 fields and the invitation.
  expect(screen.queryByText(/0 fields/)).toBeNull();
  expect(screen.queryByText("Add a field to get started")).toBeNull();
  relent();
  await user.click(button("Try again"));
  await findField("Both Banks");
  screen.getByText(/^29 fields, \d+ acres$/);
});

it("invites a farm without fields to add the first one", async () => {
  for (const { id } of farm.records().list("Field")) farm.records().remove("Field", id);
  const { user } = open();
  await screen.findByText("Add a field to get started");
  screen.getByText("0 fields, 0 acres");
  expect(screen.queryByRole("button", { name: "Add crop" })).toBeNull();
  // The header's button comes first in the document; the second one belongs to the invitation.
  await user.click(screen.getAllByRole("button", { name: "Add field" })[1]);
  const dialog = await screen.findByRole("dialog", { name: /^How would you like/ });
  expect(within(dialog).getByRole("link", { name: "Add Manually" })).toHaveProperty(
    "hash",
    "#fields/add",
  );
});

it("offers no changes to those who may only look", async () => {
  await farm.signIn("marketing_advisor");
  const { showAll } = open();
  const field = await findField("Aunt Ida's");
  await showAll();
  // Waiting for the finished card matters: buttons that come later would slip past the checks for
  // absence below. Nothing may follow the acreage.
  await waitFor(() => expect(field.textContent).toMatch(/22.5 ac\s*$/));
  for (const name of ["Add field", "Add crop", "Add crops", "More options"]) {
    expect(screen.queryByRole("button", { name })).toBeNull();
  }
});

it("doesn't ask for crops that it couldn't read", async () => {
  farm.fail("GetFieldCrops");
  const { showAll } = open();
  const field = await findField("Both Banks");
  await showAll();
  await within(field).findByText(/Crops could not be loaded/);
  screen.getByText("– ac");
  expect(screen.queryByText("Add crops")).toBeNull();
});

it("counts no fields by crops that are still being read", async () => {
  const [corn] = farm.records().list("Commodity", { name: "Corn" });
  // The request stays open until release is called; meanwhile the filter by Corn can't tell which
  // fields pass, so the count is a dash rather than 0.
  const release = farm.hold("GetFieldCrops");
  open({ commodities: [String(corn.id)] });
  await screen.findByText("– of 29");
  expect(screen.getAllByText("– ac")).toHaveLength(2);
  release();
  await screen.findByText(/^[1-9]\d* of 29$/);
});

it("goes on without rain when that can't be read", async () => {
  // undefined stands for rain still being read, null for a read that failed. Only the first holds
  // back a list sorted by rain.
  historicalRainfall(undefined);
  const { user } = open({ sortCriteria: "desc" });
  await screen.findByText("Loading rainfall data…");
  expect(screen.queryByRole("article")).toBeNull();
  historicalRainfall(null);
  await findField("Both Banks");
  await user.click(button("Recent rainfall (most to least)"));
  await user.click(button("Alphabetical by field name"));
  expect(listedNames().slice(0, 2)).toEqual(["Aunt Ida's", "Both Banks"]);
  await waitFor(() => expect(storedConfig()).toMatchObject({ field_sort_criteria: "fieldname" }));
});

it("keeps filters in the address, and order and view with the user", async () => {
  // campaign is no filter of the list, but must survive in the address when the filters are
  // written back.
  const { user } = open(parse("irrigation=irrigation_true&campaign=spring"));
  await findField("North Pivot");
  expect(listedNames()).toEqual(["North Pivot", "South Pivot"]);
  expect(button("(1)Filter")).toBeTruthy();

  await user.click(button("Compact card view"));
  await user.click(button("Alphabetical by group name"));
  await user.click(button("Recent rainfall (least to most)"));
  await waitFor(() =>
    expect(storedConfig()).toMatchObject({ field_sort_criteria: "asc", field_view_type: "list" }),
  );
  const address =
    "#fields?irrigation%5B0%5D=irrigation_true&sortCriteria=asc&viewType=list&campaign=spring";
  expect(window.location.hash).toBe(address);

  await user.type(screen.getByRole("textbox", { name: "Search" }), "SOUTH");
  await waitFor(() => expect(listedNames()).toEqual(["South Pivot"]));
  // The search narrows the list without entering the address. It also ignores case, as SOUTH finds
  // South Pivot.
  expect(window.location.hash).toBe(address);
});

it("applies the filters of the dialog together, on a phone its order and view too", async () => {
  growThisYear("Both Banks", "Soybeans");
  growThisYear("Willow Bend", "Corn");
  const { user } = open({}, 375);
  await findField("Both Banks");
  await user.click(button("Standard card view"));
  await user.click(button("Filters"));
  const dialog = await screen.findByRole("dialog", { name: "Filters" });
  await user.click(within(dialog).getByText("Creek Bottom"));
  await user.click(within(dialog).getByText("Corn"));
  await user.selectOptions(within(dialog).getByRole("combobox"), "fieldname");
  await user.click(within(dialog).getByRole("button", { name: "Compact" }));
  // Nothing chosen in the dialog counts before "Apply filters", so all 29 are still listed.
  expect(listedNames().length).toBe(29);

  await user.click(button("Apply filters"));
  expect(listedNames()).toEqual(["Skunk Flats", "Willow Bend"]);
  await waitFor(() => expect(storedConfig()).toMatchObject({ field_view_type: "list" }));
  expect(storedConfig()).not.toMatchObject({ field_sort_criteria: "fieldname" });
});

it("keeps a search that was typed just before the dialog opened", async () => {
  const { user } = open();
  await findField("Both Banks");
  await user.type(screen.getByRole("textbox", { name: "Search" }), "willow");
  await user.click(button("Filters"));
  const dialog = await screen.findByRole("dialog", { name: "Filters" });
  await user.click(within(dialog).getByText("Creek Bottom"));
  // The typed text may reach the list only after the dialog has opened. Applying must add the
  // group to it and not put back the search from before.
  await waitFor(() => expect(listedNames()).toEqual(["Willow Bend"]));
  await user.click(button("Apply filters"));
  expect(listedNames()).toEqual(["Willow Bend"]);

  // The button counts the group alone; the search isn't among the counted filters, yet clearing
  // empties it too.
  await user.click(button("(1)Filter"));
  await user.click(button("Clear all filters"));
  expect(listedNames().length).toBe(29);
  expect(screen.getByRole("textbox", { name: "Search" })).toHaveProperty("value", "");
});

it("doesn't filter by a group that has gone", async () => {
  const [{ id }] = farm.records().list("FieldGroup", { name: "Creek Bottom" });
  const { user } = open({ groups: [String(id)] });
  const group = await screen.findByRole("region", { name: "Creek Bottom" });
  expect(listedNames()).toHaveLength(3);
  await user.click(within(group).getAllByRole("button", { name: "More options" })[0]);
  // The name is matched whole, so this isn't "Delete group & 3 fields". The fields stay, now
  // without a group, and the filter for the missing id drops out.
  await user.click(button("Delete group"));
  await user.click(button("Confirm"));
  await waitFor(() => expect(listedNames()).toHaveLength(29));
  expect(button("Filters")).toBeTruthy();
});

describe("a group", () => {
  const openMenu = async (urlParams?: QueryParams) => {
    const { user } = open(urlParams);
    const group = await screen.findByRole("region", { name: "Creek Bottom" });
    await user.click(within(group).getAllByRole("button", { name: "More options" })[0]);
    return user;
  };

  it("keeps a name that could not be saved, to try again", async () => {
    const user = await openMenu();
    await user.click(button("Rename group"));
    const name = screen.getByLabelText("Group name");
    await user.clear(name);
    expect(button("Save")).toHaveProperty("disabled", true);
    await user.type(name, "Bottom Land");
    // The farm turns the change down until relent is called. Save comes back enabled with the
    // typed name still there, so the second click needs no typing.
    const relent = farm.refuse("updateFieldGroup");
    await user.click(button("Save"));
    await waitFor(() => expect(button("Save")).toHaveProperty("disabled", false));
    relent();
    await user.click(button("Save"));
    await screen.findByRole("region", { name: "Bottom Land" });
    expect(storedNames("FieldGroup")).toContain("Bottom Land");
  });

  it("says how many fields go with it, also those that the filters hide", async () => {
    const user = await openMenu({ search: "willow" });
    expect(listedNames()).toEqual(["Willow Bend"]);
    // One field is shown, but the group has three, and all of them would go, leaving 26 of the 29.
    await user.click(button("Delete group & 3 fields"));
    screen.getByText('Delete the group "Creek Bottom" and all its fields?');
    // Refusing this step leaves the group deleted and its fields in place; confirming again has
    // only the fields left to delete.
    const relent = farm.refuse("DeleteFields");
    await user.click(button("Confirm"));
    await waitFor(() => expect(button("Confirm")).toHaveProperty("disabled", false));
    // No group is left without fields, where nobody could delete it.
    expect(storedNames("FieldGroup")).not.toContain("Creek Bottom");
    relent();
    await user.click(button("Confirm"));
    await waitFor(() => expect(storedNames("Field")).toHaveLength(26));
  });
});

it("deletes a field after a question", async () => {
  const { user, showAll } = open({ search: "willow" });
  await findField("Willow Bend");
  await showAll();
  // The list is grouped at first, so the first menu is the group's and the second the card's.
  const [, menu] = screen.getAllByRole("button", { name: "More options" });
  await user.click(menu);
  await user.click(button("Delete field"));
  screen.getByText(/^By deleting the field "Willow Bend" you will delete all data/);
  await user.click(button("Confirm"));
  await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
  // 29 less one; the search still stands and now matches nothing.
  await screen.findByText("0 of 28");
  await screen.findByText("No matching fields");
});
