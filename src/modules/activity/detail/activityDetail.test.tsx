/*
 * Drives the whole activity page as a user would, against a test farm whose records can be changed
 * and whose operations can be made to fail, wait or lose their connection. Most tests follow one
 * path: `arrange` shapes a stored activity, `open` signs in and renders the page, and the checks
 * read the screen, the address or the records. Calls that break an operation return the function
 * that mends it, so one test can see both the failure and the recovery.
 */
import { type Farm, openFarm } from "@test/farm";
import { findWindow, renderScreen } from "@test/render";
import { openViewport } from "@test/viewport";
import { act, cleanup, fireEvent, screen, waitFor, within } from "@testing-library/react";
import { omit } from "lodash-es";
import { beforeEach, describe, expect, it } from "vitest";
import { updateActivity } from "@/collection/graphql/activities";
import { marketingClient } from "@/collection/graphql/clients";
import { ToastHost } from "@/components/ro-ru/toast";
import { History } from "@/lib/history";
import type { ActivityValues } from "../../../../server/domains/activities/activityRecords.ts";
import type { Role } from "../../../../server/session/person.ts";
import { ActivityDetail } from "./ActivityDetail";
import "@/collection/graphql/units/registerEnumerations";
import "@/components/activity/form/ActivityAddEditModal";
import "@/components/product/purchase/PurchaseFormModal";

/**
 * Replaced before each test, so records changed or removed by one test don't reach the next.
 */
let farm: Farm;

beforeEach(async () => {
  openViewport();
  farm = await openFarm();
});

/** A spraying with two inputs that was done last year, with some of its values changed. */
const arrange = (values: Partial<ActivityValues> = {}) => {
  // Picks the first spraying whose crop belongs to last year and that has at least two inputs, as
  // the purchase tests need a second one. `values` overwrite the stored record and the returned
  // copy alike, so a test can use the result without reading it again. Changing `date` leaves the
  // crop, and with it the crop year, as it was.
  const records = farm.records();
  const cropYear = new Date().getFullYear() - 1;
  const crops = new Set(records.list("Crop", { cropYear }).map(({ id }) => id));
  const [type] = records.list("ActivityType", { name: "Spraying" });
  const activity = records
    .list<ActivityValues>("Activity", { type: type?.id })
    .find(({ crop, inputs }) => crops.has(crop) && inputs.length > 1);
  // Fails here with a clear reason if the farm's data ever lacks such an activity, instead of in a
  // later check.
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
  // The session must exist before rendering, because the page checks permissions at once. The
  // address is set as well, so that later checks on the hash start from a known place. The form is
  // opened by the `action` prop, not by this address.
  await farm.signIn(role);
  History.navigate(`activity/${activityId}`);
  return renderScreen(
    <>
      <ToastHost />
      <ActivityDetail action={action} activityId={activityId} />
    </>,
    { flags: { "forecast-api-access": true }, width },
  );
};

const readFact = async (term: string) => {
  // Term and value share a parent, so its text is the two run together: "Completed dateMarch 05,
  // 2021" without its first 14 characters leaves the date. The term must occur as the full text of
  // exactly one element, or the search throws.
  const label = await screen.findByText(term);
  return label.parentElement?.textContent.slice(term.length);
};

// Each case pairs changed values with the facts they should lead to. The second is planned for a
// day long past, which makes it overdue and switches the terms to "Target date" and "Assigned to".
// The third has no type, so type and category show their substitutes.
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
  // The first day that passes the sidebar's date check. The second half of the test moves the
  // activity one day back, onto the limit itself.
  const { field, id } = arrange({ date: "2021-08-02" });
  farm.records().update("Field", field, { name: "north 40" });
  const { unmount } = await open(id);
  expect(await screen.findByRole("heading", { name: "Spraying at north 40" })).toBeDefined();
  expect(screen.getByRole("link", { name: "North 40" }).getAttribute("href")).toBe(
    `#fields/${field}`,
  );
  expect(await screen.findByText(/^Temperature: -?\d+º F – -?\d+º F$/)).toBeDefined();
  unmount();

  // The client and its cache outlive the unmounted page. Without clearing them, the second opening
  // could show the earlier date.
  await marketingClient.clearStore();
  farm.records().update("Activity", id, { date: "2021-08-01" });
  await open(id);
  // Waiting for the new date proves that the page has loaded. Otherwise the missing weather would
  // prove nothing.
  expect(await readFact("Completed date")).toBe("August 01, 2021");
  expect(screen.queryByText(/^Weather/)).toBeNull();
});

it("says that the weather could not be read, and reads it at the next try", async () => {
  const { id } = arrange({ date: "2021-08-03" });
  // Just the forecast fails, so the rest of the page loads and the message comes from the weather
  // block alone.
  const recover = farm.fail("getWeatherForecast");
  const { user } = await open(id);
  expect(await screen.findByText(/^The weather could not be loaded/)).toBeDefined();
  recover();
  await user.click(screen.getByRole("button", { name: "Try again" }));
  expect(await screen.findByText(/^Temperature: /)).toBeDefined();
});

const missing = "The requested activity does not exist.";

// Three ways of not getting an activity that must look the same to the user: an id that is no
// number, one without a record, and one that is refused.
it.each([
  ["no number", Number.NaN],
  ["an unknown number", 999_999_999],
  ["one that the server refuses", 1],
])("leaves for the list when asked for %s", async (_, id) => {
  // The refusal arrives with status 200, as GraphQL reports errors in the body. The page must
  // therefore go by the answer and not by the status.
  const refusal = { data: { activity: null }, errors: [{ message: "forbidden" }] };
  if (id === 1) farm.fail("getActivityById", 200, refusal);
  const { user } = await open(id);
  expect(await screen.findByText(missing)).toBeDefined();
  expect(window.location.hash).toBe("#activity");
  // Else it would still stand in the next test, as it does on the next page.
  await user.click(screen.getByRole("button", { name: "Close" }));
});

it("stays without a connection, and opens at the next try", async () => {
  const { id } = arrange();
  const reconnect = farm.disconnect("getActivityById");
  const { user } = await open(id);
  // This try is made while still disconnected, so the button has to come back. The address and the
  // absent notice then show that a lost connection isn't taken for a missing activity.
  await user.click(await screen.findByRole("button", { name: "Try again" }));
  const again = await screen.findByRole("button", { name: "Try again" });
  expect(screen.queryByText(missing)).toBeNull();
  expect(window.location.hash).toBe(`#activity/${id}`);
  reconnect();
  await user.click(again);
  expect(await screen.findByText("Activity Details")).toBeDefined();
});

it("keeps its form while it asks what a new input costs", async () => {
  const { id, inputs } = arrange();
  await open(id, { action: "edit" });
  await screen.findByRole("button", { name: "Update" });
  // Counted afresh at each call, so that the number before the change can be compared with the one
  // after it.
  const asked = () => farm.requests.filter(({ operation }) => operation === "getActivityById");
  const before = asked().length;
  // Holds back the next answer, which keeps the page in the middle of its new read while the
  // checks below run.
  const answer = farm.hold("getActivityById");
  // Without their ids the inputs count as new ones, whose costs the page doesn't have yet.
  const activity = { id, inputs: inputs.map((input) => omit(input, "id")) };
  await act(() => marketingClient.mutate({ mutation: updateActivity, variables: { activity } }));
  // Makes sure that the new read is under way. Facts and form must both still be there at that
  // moment, or typed changes would be lost.
  await waitFor(() => expect(asked().length).toBeGreaterThan(before));
  expect(screen.getByText("Activity Details")).toBeDefined();
  expect(screen.getByRole("button", { name: "Update" })).toBeDefined();
  // Released inside `act`, so the updates that the late answer causes are handled before the test
  // ends.
  await act(async () => answer());
});

it("is closed, with its form, to people who may not read activities", async () => {
  // Asks for the form as well, since a closed page must not let it through by its address.
  await open(arrange().id, { action: "edit", role: "marketing_advisor" });
  expect(await screen.findByText("You do not have access to this feature.")).toBeDefined();
  expect(screen.queryByRole("button")).toBeNull();
  expect(screen.queryByRole("dialog")).toBeNull();
});

it("opens the form by its address, and closes it", async () => {
  const { id } = arrange();
  const { user } = await open(id);
  await user.click(await screen.findByRole("button", { name: "Edit" }));
  expect(window.location.hash).toBe(`#activity/${id}?action=edit`);
  // The page gets its action as a prop from `open`, so the changed address alone doesn't bring up
  // the form here. The first page is taken down and a second is opened with the action.
  cleanup();

  await open(id, { action: "edit" });
  const form = await findWindow();
  await user.click(await within(form).findByRole("button", { name: "Cancel" }));
  expect(window.location.hash).toBe(`#activity/${id}`);
});

it("leaves when somebody has deleted the activity that was edited", async () => {
  const { id } = arrange();
  const { user } = await open(id, { action: "edit" });
  const cancel = await screen.findByRole("button", { name: "Cancel" });
  // Removed behind the page's back, after the form has loaded. Cancelling then reads the activity
  // again, finds nothing and ends on the list.
  farm.records().remove("Activity", id);
  await user.click(cancel);
  expect(await screen.findByText(missing)).toBeDefined();
  expect(window.location.hash).toBe("#activity");
});

it("keeps what was typed when somebody has deleted the activity", async () => {
  const { id } = arrange();
  const { user } = await open(id, { action: "edit" });
  // Typed before the record is removed, so that there is something to lose when the update is
  // turned down.
  await user.type(await screen.findByLabelText("Notes (optional)"), "Too wet");
  farm.records().remove("Activity", id);
  await user.click(screen.getByRole("button", { name: "Update" }));
  expect(await screen.findByText(/somebody else has deleted it/)).toBeDefined();
  expect(screen.getByLabelText("Notes (optional)")).toHaveProperty("value", "Too wet");
});

it("deletes the activity, and keeps form and question when that fails", async () => {
  const { id } = arrange();
  const { user } = await open(id, { action: "edit" });
  const ask = () => screen.findByRole("button", { name: "Delete activity" });
  await user.click(await ask());
  const question = await screen.findByRole("dialog", { name: /^Are you sure/ });
  // Searched within the question, because the form behind it has a button of the same name.
  const confirm = within(question).getByRole("button", { name: "Delete activity" });

  const agree = farm.refuse("deleteActivitiesById");
  await user.click(confirm);
  // The button is enabled again once the failed attempt is over. Checking address and record
  // earlier could pass while the deletion was still running.
  await waitFor(() => expect(confirm).toHaveProperty("disabled", false));
  expect(window.location.hash).toBe(`#activity/${id}`);
  expect(farm.records().get("Activity", id)).toBeDefined();
  agree();
  // The same element is clicked a second time, which works because the question stayed open after
  // the failure.
  await user.click(confirm);
  await waitFor(() => expect(window.location.hash).toBe("#activity"));
  expect(farm.records().get("Activity", id)).toBeUndefined();
});

describe("inputs", () => {
  // Gives the table as rows of cell texts, headings first, so index 1 is the first input and index
  // 2 the second.
  const readRows = async () =>
    within(await screen.findByRole("table"))
      .getAllByRole("row")
      .map((row) => [...row.children].map(({ textContent }) => textContent));
  const prompts = () => screen.queryAllByRole("button", { name: "Log Purchase" });

  /** Nobody has bought the second input of the activity, and its field was watered too. */
  const arrangeInputs = () => {
    const records = farm.records();
    const [water] = records.list("WaterProduct");
    // Fixes products and amounts, so that the expected costs can be worked out: 32 ounces an acre
    // of the first and 10 of the second.
    const sprayed = ["Glyphosate 5.4", "2,4-D LV6"].map((name, index) => ({
      id: index + 1,
      amount: [32, 10][index]!,
      amountRate: "PER_ACRE" as const,
      amountUnit: "FLUID_OUNCE" as const,
      product: records.list("ChemicalProduct", { name })[0]!.id,
    }));
    const activity = arrange({
      acreage: 1000,
      inputs: sprayed,
      irrigation: { id: 1, amount: 12.5, amountUnit: "GALLON", product: water?.id },
    });
    // All purchases of the second product are removed, as a single one left over would give it a
    // price and no prompt.
    const unbought = activity.inputs[1]?.product;
    for (const { id } of records.list("ProductPurchase", { product: unbought })) {
      records.remove("ProductPurchase", id);
    }
    return activity;
  };

  it("tell their costs, and ask for a purchase only until it is logged", async () => {
    const { cropYear, id } = arrangeInputs();
    const { user } = await open(id);
    // The unbought products come from a read of their own, so the table may stand before the
    // prompt does.
    await waitFor(() => expect(prompts()).toHaveLength(1));
    // Costs an acre come from unrounded prices: $4.89 over 32 ounces is about $0.153, shown as
    // $0.15. The unbought input and the water add nothing, so the total equals the first row.
    // Irrigation follows the inputs as a row named after its product.
    expect(await readRows()).toEqual([
      ["Input", "Rate", "Cost per unit", "Area", "Cost per ac"],
      ["Glyphosate 5.4", "32ounce/ac", "$0.15/ounce", "1,000 ac", "$4.89 / ac"],
      ["2,4-D LV6", "10ounce/ac", "$0.00/ounce (Log Purchase)", "1,000 ac", "$0.00 / ac"],
      ["Water", "12.50", "$0.00 /", "0 ac", "$0.00 / ac"],
      ["Total", "$4.89 / ac"],
    ]);

    await user.click(prompts()[0]!);
    const form = within(await screen.findByRole("dialog", { name: /Input Purchase$/ }));
    expect(await form.findByText("2,4-D LV6")).toBeDefined();
    // The date falls in the activity's crop year, the one for which InputsListing looks up
    // purchases.
    fireEvent.change(form.getByLabelText("Purchase date"), {
      target: { value: `${cropYear}-01-15` },
    });
    await user.type(form.getByLabelText("Amount"), "100");
    await user.type(form.getByLabelText("Cost"), "200");
    // A field may be disabled for a while, so each is awaited before it is clicked. The options
    // are sought on the whole screen and not within the form.
    for (const [label, option] of [
      ["Unit", "ounce fl oz"],
      ["Rate", "total"],
    ]) {
      await waitFor(() => expect(form.getByLabelText(label!)).toHaveProperty("disabled", false));
      await user.click(form.getByLabelText(label!));
      await user.click(await screen.findByRole("option", { name: option }));
    }
    await user.click(form.getByRole("button", { name: "Log purchase" }));
    await waitFor(() => expect(prompts()).toEqual([]));
    // Costs and prompts are read separately, so the row is polled until its price arrives. A total
    // of $200 for 100 ounces makes $2.00 an ounce, and 10 ounces an acre make $20.00.
    await waitFor(async () =>
      expect((await readRows())[2]).toEqual([
        "2,4-D LV6",
        "10ounce/ac",
        "$2.00/ounce",
        "1,000 ac",
        "$20.00 / ac",
      ]),
    );
  });

  it("tell no total to people who may not see the farm's money", async () => {
    await open(arrangeInputs().id, { role: "manager" });
    const rows = await readRows();
    // Water being the last row shows that the total is left out entirely, not just emptied.
    expect(rows.at(-1)?.[0]).toBe("Water");
    expect(screen.queryByText("Operational cost")).toBeNull();
    expect(screen.queryByText("Total cost")).toBeNull();
  });
});
