/*
 * Tests the weather of a field as the user sees it: the summary, the page with chart and table,
 * and the banner that asks for a planting. Before each test last year is selected, a new farm is
 * opened and a user signs in. A test may then let requests fail, change the user or add records,
 * and it does so before rendering, as the screen starts to load at once. The imports without names
 * load the chart and the activity form before any test runs.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import { selectedCropYear } from "@/hooks/cropYear/selectedCropYear";
import { CropStatus } from "./CropStatus";
import { CropStatusSummary } from "./CropStatusSummary";
import { PlantingBanner } from "./PlantingBanner";
import "./chart/RainfallHeatChart";
import "@/components/activity/form/ActivityAddEditModal";

let farm: Farm;
/**
 * Read once, so that all tests count from the same year: the one before has its weather, the one
 * after has none.
 */
const year = new Date().getFullYear();
beforeEach(async () => {
  // Its weather is complete, whatever the day.
  selectedCropYear(year - 1);
  farm = await openFarm();
  await farm.signIn();
});
/**
 * Has to be called within a test, as each test has a farm of its own. Gives undefined when no
 * field has that name.
 */
const findField = (name: string) => farm.records().list("Field", { name })[0]?.id;

it("tells rain and heat since planting, and what can't be told", async () => {
  // Only the rain fails, until mend is called. The heat must be told all the same, which shows
  // that one failure does not hide the other figures.
  const mend = farm.fail("GET /v2.0/rain/observations");
  const fieldId = findField("North Pivot");
  const { user } = renderScreen(<CropStatusSummary cropYear={year - 1} fieldId={fieldId} />);
  expect(await screen.findByText(/^[\d,]+ GDD$/)).toBeDefined();
  expect(screen.getByText(/^\d+\.\d% (warmer|colder)$/)).toBeDefined();
  expect(await screen.findByText("Rainfall could not be loaded.")).toBeDefined();
  // Here queryByText is needed: it gives null for a missing text, where getByText would throw.
  expect(screen.queryByText(/inches/)).toBeNull();
  mend();
  await user.click(screen.getByRole("button", { name: "Try again" }));
  expect(await screen.findByText(/inches/)).toBeDefined();
});

it("lists the year by weeks or days, and reads it again after a failure", async () => {
  const mend = farm.fail("GET /v2.0/rain/averages");
  const fieldId = findField("North Pivot");
  const { user } = renderScreen(
    <CropStatus aspect="rainfall" fieldId={fieldId} fieldName="North Pivot" />,
  );
  expect(await screen.findByText("The weather could not be loaded.")).toBeDefined();
  mend();
  await user.click(screen.getByRole("button", { name: "Try again" }));
  expect(await screen.findByText("Week of")).toBeDefined();
  // More than one button is called "Daily", and the second one in the page's order switches the
  // table, whose heading turns from "Week of" to "Date". A change in that order breaks this line.
  await user.click(screen.getAllByRole("button", { name: "Daily" })[1]);
  expect(screen.getByText("Date")).toBeDefined();
});

it("asks again for the field's place when that is what could not be read", async () => {
  // This time the weather's own requests work, but the field's data does not arrive. The message
  // is the same, so "Try again" has to repeat this request as well.
  const mend = farm.fail("getFieldCropsAndActivities");
  const fieldId = findField("North Pivot");
  const { user } = renderScreen(<CropStatus aspect="gdd" fieldId={fieldId} fieldName="" />);
  await screen.findByText("The weather could not be loaded.");
  mend();
  await user.click(screen.getByRole("button", { name: "Try again" }));
  expect(await screen.findByText("Week of")).toBeDefined();
});

it("is there for advisors, who may not see the farm's work", async () => {
  // Takes the place of the user from beforeEach. The button "Since planting" must be there for
  // this role too.
  await farm.signIn("marketing_advisor");
  const fieldId = findField("North Pivot");
  renderScreen(<CropStatus aspect="rainfall" fieldId={fieldId} fieldName="North Pivot" />);
  expect(await screen.findByText("Week of")).toBeDefined();
  expect(screen.getByRole("button", { name: "Since planting" })).toBeDefined();
});

it("says that next year has no rain yet, also when its planting is planned", async () => {
  const fieldId = findField("North Pivot");
  const [corn] = farm.records().list("Commodity", { name: "Corn" });
  // The crop comes first, as the planned planting below refers to its id. Both belong to next
  // year, which is selected before the screen is rendered.
  const crop = farm
    .records()
    .create("Crop", { commodity: corn.id, cropYear: year + 1, field: fieldId });
  const [planting] = farm.records().list("ActivityType", { category: "PLANTING" });
  const date = `${year + 1}-04-25`;
  const work = { acreage: 10, crop: crop.id, date, inputs: [], status: "PLANNED" };
  farm.visit().create("Activity", { ...work, type: planting.id });
  selectedCropYear(year + 1);
  renderScreen(<CropStatus aspect="rainfall" fieldId={fieldId} fieldName="North Pivot" />);
  expect(await screen.findByText(`No rainfall yet on North Pivot for ${year + 1}`)).toBeDefined();
});

it("asks for the crop, and then for its planting", async () => {
  const { unmount } = renderScreen(
    <PlantingBanner fieldId={findField("Aunt Ida's")} isNeeded year={year} />,
  );
  expect(await screen.findByRole("button", { name: "Add Crop" })).toBeDefined();
  // Removes the first banner, so that the next search can't find anything left over from it.
  unmount();
  const { user } = renderScreen(
    <PlantingBanner fieldId={findField("North Pivot")} isNeeded year={year} />,
  );
  await user.click(await screen.findByRole("button", { name: "Log planting" }));
  expect(await screen.findByRole("dialog")).toBeDefined();
});
