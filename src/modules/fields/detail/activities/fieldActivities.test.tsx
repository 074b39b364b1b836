/*
 * Renders FieldActivities against a farm opened anew for each test and checks what a user reads on
 * the screen. The tests first shape the farm's records, then render, then click or wait for text.
 * The farm, the date and the small helpers for finding fields and reading rows are shared by all
 * of them. Records have to be changed before rendering, since the component reads them once it is
 * mounted.
 */
import { type Farm, openFarm } from "@test/farm";
import { findWindow, renderScreen } from "@test/render";
import { openViewport } from "@test/viewport";
import { screen, waitFor, within } from "@testing-library/react";
import dayjs from "dayjs";
import { beforeEach, expect, it } from "vitest";
import { FieldActivities } from "./FieldActivities";
// Loaded ahead, as a test waits less long than a user.
import "@/components/activity/form/ActivityAddEditModal";

/**
 * Taken once, so that the dates written to the records and those expected on the screen start from
 * the same day.
 */
const today = dayjs();
const year = today.year();

let farm: Farm;
// Signing in comes after the farm is opened and before any test renders, and the new farm keeps
// one test's records out of the next.
beforeEach(async () => {
  openViewport();
  farm = await openFarm();
  await farm.signIn();
});

/**
 * A name that no field has gives NaN and not an error, so a misspelt one shows up only later, as a
 * field without crops.
 */
const fieldNamed = (name: string) => Number(farm.records().list("Field", { name })[0]?.id);

/** A field with one crop that nobody has worked on. */
const findFreshCrop = () => {
  const fieldId = fieldNamed("Home Quarter");
  const [crop] = farm.records().list("Crop", { cropYear: year, field: fieldId });
  // With the crop's own activities gone, the tests can compare whole tables and not just look for
  // single rows.
  for (const { id } of farm.records().list("Activity", { crop: crop.id })) {
    farm.records().remove("Activity", id);
  }
  return { cropId: Number(crop.id), fieldId };
};

/**
 * One array of cell texts per row, in column order. Trimming matters because Inputs puts a space
 * after each product. It throws while there are no rows, which is why new work is awaited with
 * waitFor.
 */
const rows = () =>
  screen.getAllByRole("row").map((row) =>
    within(row)
      .getAllByRole("cell")
      .map(({ textContent }) => textContent?.trim()),
  );

it("tells the day, the kind, the products and the state of the newest work, and the rest on demand", async () => {
  const { cropId, fieldId } = findFreshCrop();
  // Days are counted back from today, so 3 means three days ago. Without amounts the inputs are
  // empty, and without a type the row shows "--".
  const work = (daysAgo: number, status: string, amounts: object[] = [], type?: number) =>
    farm.visit().create("Activity", {
      acreage: 10,
      crop: cropId,
      date: today.subtract(daysAgo, "day").format("YYYY-MM-DD"),
      inputs: amounts.map((amount) => ({
        amountUnit: "POUND",
        product: farm.records().list("FertilizerProduct", { name: "Urea" })[0].id,
        ...amount,
      })),
      status,
      type,
    });
  const tilling = farm.records().list("ActivityType", { name: "Tilling" })[0].id;
  // Written from the oldest to the newest, so the rows expected below can't simply follow the
  // order of creation.
  work(3, "CANCELLED");
  // The four amounts cover the cases of Inputs: a rounded rate with its unit, a total without one,
  // a small rate that keeps its decimal, and a null that is left out.
  work(2, "DONE", [
    { amount: 1234.5, amountRate: "PER_ACRE" },
    { amount: 1234.5, amountRate: "TOTAL" },
    { amount: 1.5, amountRate: "PER_ACRE" },
    { amount: null, amountRate: "TOTAL" },
  ]);
  // The same status reads "Overdue" for yesterday and "Planned" for today, so the pair checks the
  // border between them.
  work(1, "PLANNED", [], tilling);
  work(0, "PLANNED");

  const { user } = renderScreen(<FieldActivities fieldId={fieldId} year={year} />);
  const day = (daysAgo: number) => today.subtract(daysAgo, "day").format("MMM D, YYYY");
  // Only three of the four activities are displayed at first; the click brings the cancelled one,
  // which is the oldest.
  await user.click(await screen.findByText("Show 1 more..."));
  expect(rows()).toEqual([
    [day(0), "", "--", "", "Planned"],
    [day(1), "", "Tilling", "", "Overdue"],
    [day(2), "", "--", "Urea (1,235 lb / ac) Urea (1,235) Urea (1.5 lb / ac)", "Done"],
    [day(3), "", "--", "", "Cancelled"],
  ]);
  await user.click(screen.getByText("Hide 1 more..."));
  expect(rows()).toHaveLength(3);
});

it("shows new work at once", async () => {
  const { fieldId } = findFreshCrop();
  const { user } = renderScreen(<FieldActivities fieldId={fieldId} year={year} />);
  await screen.findByText("No activities yet this year");
  await user.click(screen.getByRole("button", { name: "Log Activity" }));
  const form = within(await findWindow());
  await user.type(form.getByRole("combobox", { name: "Type" }), "Tilling");
  await user.click(await screen.findByRole("option", { name: /Tilling/ }));
  const save = form.getByRole("button", { name: "Log activity" });
  // The button is disabled until the form can be saved, and a click before that would do nothing.
  await waitFor(() => expect(save).toHaveProperty("disabled", false));
  await user.click(save);
  await waitFor(() =>
    expect(rows()).toEqual([[today.format("MMM D, YYYY"), "", "Tilling", "", "Done"]]),
  );
});

it("lists the crops of all years, the newest first, and asks for one where none has grown", async () => {
  const records = farm.records();
  const half = fieldNamed("The Half");
  const [soybeans] = records.list("Commodity", { name: "Soybeans" });
  // Crops of other years become soybeans, so the headings expected below don't hang on what the
  // farm grew then.
  for (const { id, cropYear } of records.list("Crop", { field: half })) {
    if (cropYear !== year) records.update("Crop", id, { commodity: soybeans.id });
  }
  const { unmount } = renderScreen(<FieldActivities fieldId={half} />);
  await screen.findByText(`Corn ${year}`);
  const headings = screen.getAllByRole("heading").map(({ textContent }) => textContent);
  // The work for next year's crop begins in November.
  const thisYears = headings.filter((text) => text !== `Soybeans ${year + 1}`);
  // This year has two crops, which puts both sort keys to the test: the year descending, then the
  // commodity by name, with Corn before Soybeans.
  expect(thisYears.slice(0, 3)).toEqual([
    `Corn ${year}`,
    `Soybeans ${year}`,
    `Soybeans ${year - 1}`,
  ]);
  // The first screen has to go, or its headings would still be there beside the second one. Two
  // years ahead the field has no crop, so the offer must name the year asked for and not the
  // current one.
  unmount();
  renderScreen(<FieldActivities fieldId={fieldNamed("Seed Plot")} year={year + 2} />);
  expect(await screen.findByText(`Add ${year + 2} crop`)).toBeDefined();
});

it("says when the work can't be read, and reads it again", async () => {
  // Requests for the list fail until the returned function is called, so it has to run before "Try
  // again" is clicked.
  const mend = farm.fail("getActivityList");
  const { user } = renderScreen(<FieldActivities fieldId={fieldNamed("The Half")} year={year} />);
  expect(await screen.findByText("The activities could not be loaded.")).toBeDefined();
  mend();
  await user.click(screen.getByRole("button", { name: "Try again" }));
  // One button for each of the field's two crops this year.
  expect(await screen.findAllByText("Log Activity")).toHaveLength(2);
});
