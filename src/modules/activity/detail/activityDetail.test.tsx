import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { openViewport } from "@test/viewport";
import { screen } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import type { ActivityValues } from "../../../../server/domains/activities/activityRecords.ts";
import type { Role } from "../../../../server/session/person.ts";
import { ActivityDetail } from "./ActivityDetail";

let farm: Farm;

beforeEach(async () => {
  openViewport();
  farm = await openFarm();
});

/** A spraying with two inputs that was done last year, with some of its values changed. */
const arrange = (values: Partial<ActivityValues> = {}) => {
  const records = farm.records();
  const cropYear = new Date().getFullYear() - 1;
  const crops = new Set(records.list("Crop", { cropYear }).map(({ id }) => id));
  const [type] = records.list("ActivityType", { name: "Spraying" });
  const activity = records
    .list<ActivityValues>("Activity", { type: type?.id })
    .find(({ crop, inputs }) => crops.has(crop) && inputs.length > 1);
  if (!activity) throw new Error("Nothing was sprayed last year");
  records.update("Activity", activity.id, values);
  return { ...activity, ...values, cropYear };
};

interface OpenOptions {
  action?: "edit";
  role?: Role;
  width?: number;
}

const open = async (activityId: number, { action, role, width }: OpenOptions = {}) => {
  await farm.signIn(role);
  window.location.hash = `#activity/${activityId}`;
  return renderScreen(<ActivityDetail action={action} activityId={activityId} />, {
    flags: { "forecast-api-access": true },
    width,
  });
};

const readFact = async (term: string) => {
  const label = await screen.findByText(term);
  return label.parentElement?.textContent.slice(term.length);
};

it.each<[Partial<ActivityValues>, Record<string, string>]>([
  [
    { date: "2021-03-05", notes: "" },
    {
      "Completed date": "March 05, 2021",
      "Completed by": "Tyler Jensen",
      Status: "Done",
      Notes: "--",
    },
  ],
  [
    { date: "2021-08-02", status: "PLANNED", people: [], tractors: [], implements: [] },
    {
      "Target date": "August 02, 2021",
      Status: "Overdue",
      "Assigned to": "No people are assigned to this activity.",
      Equipment: "No equipment for this activity.",
    },
  ],
  [
    { acreage: 80, status: "CANCELLED", type: null },
    { "Activity area": "80.00 ac", Status: "Cancelled", Type: "Unknown", Category: "--" },
  ],
])("tells of %o", async (values, facts) => {
  await open(arrange(values).id);
  for (const [term, value] of Object.entries(facts)) expect(await readFact(term)).toBe(value);
});

it("names type and field, and tells the weather of days that have one", async () => {
  const { field, id } = arrange({ date: "2021-08-02" });
  farm.records().update("Field", field, { name: "north 40" });
  const { unmount } = await open(id);
  expect(await screen.findByRole("heading", { name: "Spraying at north 40" })).toBeDefined();
  expect(screen.getByRole("link", { name: "North 40" }).getAttribute("href")).toBe(
    `/#fields/${field}`,
  );
  expect(await screen.findByText(/^Temperature: -?\d+º F – -?\d+º F$/)).toBeDefined();
  unmount();

  await marketingClient.clearStore();
  farm.records().update("Activity", id, { date: "2021-08-01" });
  await open(id);
  expect(await readFact("Completed date")).toBe("August 01, 2021");
  expect(screen.queryByText(/^Weather/)).toBeNull();
});
