/*
 * Runs the land cost screens and their schemas against a test farm whose records can be read and
 * changed directly. The schema tests change one thing in otherwise fitting values and compare the
 * messages. The screen tests act as a user would, then check the stored records, the address and
 * what is still on the screen. Several of them hold, lose or refuse a request, or change a record
 * behind the form's back, so the order of their steps matters.
 */
import { type Farm, openFarm } from "@test/farm";
import { findWindow, renderScreen, untilEditable } from "@test/render";
import { screen, waitFor, within } from "@testing-library/react";
import type { UserEvent } from "@testing-library/user-event";
import { beforeEach, describe, expect, it, test } from "vitest";
import { EventChannel } from "@/lib/channel";
import { fragmentRouter } from "@/lib/fragment-router";
import { validateSchema } from "@/lib/validation";
// The window for the filters comes late the first time.
import "./filters/AgreementFilterModal";
import { AgreementDetailPage } from "./form/AgreementDetailPage";
import { leaseSchema, loanSchema, toLeaseValues, toLoanValues } from "./form/agreementSchemas";
import { LandCosts } from "./list/LandCosts";

/**
 * Counted from today, because a new lease starts in the current year and expired agreements are
 * hidden from the list.
 */
const year = new Date().getFullYear();
let farm: Farm;

// Every test gets its own farm and an empty address. Many wait for the fragment "land_costs",
// which one left over from an earlier test would satisfy at once.
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  fragmentRouter.navigate("");
});

const press = async (user: UserEvent, name: string | RegExp) =>
  user.click(await screen.findByRole("button", { name }));
/**
 * Takes the first record of the type, and throws if the farm has none.
 */
const findId = (type: string) => farm.records().list(type)[0].id;
const open = (id: number) => renderScreen(<AgreementDetailPage agreementId={String(id)} />);

/** Of all that is wrong, the message of one value. */
const explain = (schema: typeof leaseSchema | typeof loanSchema, values: object, path: string) =>
  validateSchema(schema, values).errors[path];

describe("what a form refuses", () => {
  // Its years give a term from 2024-01-01 to 2030-12-31, which the payments below are measured
  // against.
  const lease = { ...toLeaseValues(), endYear: "2030", fields: [1], startYear: "2024" };
  // Fills the whole term exactly, so both limits themselves are shown to be allowed by the first
  // case, which changes nothing.
  const payment = {
    amount: "100",
    amountRate: "TOTAL",
    endDate: "2030-12-31",
    paymentDay: 1,
    paymentInterval: 6,
    paymentMonth: null,
    paymentPeriod: "MONTH",
    startDate: "2024-01-01",
  };

  // Each case changes the payment above, and undefined stands for no message. The first of January
  // less one day is just too early, and February is taken to have 28 days, so the 29th is refused,
  // while the 30th of April passes.
  test.each([
    [{}, undefined],
    [{ amount: "0." }, "Amount must be greater than 0"],
    [{ amount: "1.005" }, "Amount must be a valid dollar amount"],
    [{ startDate: "2023-12-31" }, "Choose dates between 01/01/2024 and 12/31/2030."],
    [{ endDate: null }, "Choose dates between 01/01/2024 and 12/31/2030."],
    [{ startDate: "2026-05-01", endDate: "2026-05-01" }, "The last day must be after the first."],
    [{ paymentPeriod: "YEAR", paymentMonth: 2, paymentDay: 29 }, "This month has fewer days."],
    [{ paymentPeriod: "YEAR", paymentMonth: 4, paymentDay: 30 }, undefined],
  ])("of a payment: %o", (changes, message) => {
    const values = { ...lease, paymentSchedules: [{ ...payment, ...changes }] };
    const { errors } = validateSchema(leaseSchema, values);
    // Only the payment's messages count here, but all of them: a case also fails when its change
    // brings up a second one.
    const messages = Object.entries(errors).filter(([path]) => path.startsWith("payment"));
    expect(messages.map(([, text]) => text)).toEqual(message ? [message] : []);
  });

  // A grower's yield share ends at 100, so 101 is refused, yet an expense share of 150 is
  // accepted.
  test.each([
    [{ termType: "BASE_RENT", amount: "250.50", baseRentRate: "TOTAL" }, undefined],
    [{ termType: "CROP_SHARE", tenantRevenueAllocation: "0" }, undefined],
    [
      { termType: "CROP_SHARE", tenantRevenueAllocation: "101" },
      "Grower yield share must be less than or equal to 100",
    ],
    [{ termType: "EXPENSE_SHARE", expenseCategory: "ALL", tenantCostAllocation: 150 }, undefined],
    [{ termType: "YIELD_ADJUSTMENT", amount: 5, yieldTrigger: 200 }, "Select a commodity"],
  ])("of a lease's term: %o", (term, message) => {
    // Nothing is filtered out here, so the lease around the term must be valid too.
    const errors = Object.values(validateSchema(leaseSchema, { ...lease, terms: [term] }).errors);
    expect(errors).toEqual(message ? [message] : []);
  });

  // The first year is more than a hundred years back, the last one lies before the lease's start
  // in 2024, and a lease needs at least one field.
  test.each([
    ["startYear", year - 101, /greater than or equal/],
    ["endYear", 2023, /can't end before/],
    ["fields", [], /Select a field/],
  ])("of a lease: %s %s", (name, value, message) => {
    expect(explain(leaseSchema, { ...lease, [name]: value }, name)).toMatch(message);
  });

  // 2027 is no leap year, so its February has no 29th day.
  test.each([
    ["startDate", "2027-02-29", /day of the calendar/],
    ["termLength", "1.5", /integer/],
    ["interestRate", "4.1234", /decimal/],
    ["originalBalance", "", /required/],
    ["lenderName", "", /required/],
  ])("of a loan: %s %s", (name, value, message) => {
    // The other values are those of a blank loan and may have messages of their own, so only the
    // named one is looked at.
    expect(explain(loanSchema, { ...toLoanValues(), [name]: value }, name)).toMatch(message);
  });
});

// Goes through a whole lease: entering it, losing the answer to the first save, changing an
// amount, saving again and opening the result. There must be one new record in the end, with the
// later amount.
it("stores a new lease once, though its answer is lost, and opens it as it was entered last", async () => {
  const { unmount, user } = renderScreen(<AgreementDetailPage />);
  await press(user, "Rent or lease");
  const form = within((await screen.findByText("Lease duration")).closest("form")!);
  // The fields can't be chosen before the picker is enabled, so clicking earlier would have no
  // effect.
  await waitFor(() => expect(form.getByLabelText("Fields")).toHaveProperty("disabled", false));
  for (const name of ["Larson Eighty", "Pond Field"]) {
    await user.click(form.getByLabelText("Fields"));
    await user.click(await screen.findByText(name));
  }
  await user.type(form.getByLabelText("Legal entity"), "Moe Land LLC");
  await user.type(form.getByLabelText("Base rent amount"), "240");
  await user.click(form.getByRole("button", { name: "Add lease term" }));
  await user.type(form.getByLabelText("Grower yield share"), "60");
  await user.click(form.getByRole("button", { name: "Add payment schedule" }));
  // The payment was added with the term's last day. Ending the lease this year leaves that day
  // outside the term, and one more year takes it in again, without the payment being touched.
  const lastYear = form.getByLabelText("Ending Year");
  await user.clear(lastYear);
  await user.type(lastYear, `${year}`);
  await screen.findByText(`Choose dates between 01/01/${year} and 12/31/${year}.`);
  await user.clear(lastYear);
  await user.type(lastYear, `${year + 1}`);
  await waitFor(() => expect(screen.queryByText(/^Choose dates/)).toBeNull());
  await user.selectOptions(form.getByLabelText("Period"), "years");
  await user.selectOptions(form.getByLabelText("Month"), "March");
  // The new payment is per acre: 227.4 × 120.5 = 27,401.70, beside a base rent of 227.4 × 240 =
  // 54,576.00.
  await user.type(form.getByLabelText("For the amount"), "120.5");
  // On 227.4 acres, half of the rent.
  await screen.findByText(
    `In ${year} these payments come to $27,401.70, and the base rent to $54,576.00.`,
  );

  // Counted before saving, as the farm may already have leases.
  const before = farm.records().list("LeaseAgreement").length;
  // The lease is stored although the form does not learn of it, until recover is called.
  const recover = farm.loseAnswer("createLeaseAgreement");
  const save = screen.getByRole("button", { name: "Save agreement" });
  // Two quick clicks must not store two leases. The count right below could be reached before a
  // second one arrives, so it is checked again after the last save.
  await user.dblClick(save);
  await waitFor(() => expect(farm.records().list("LeaseAgreement")).toHaveLength(before + 1));
  await untilEditable(farm, "createLeaseAgreement");
  recover();
  // Typed behind what is there, which turns 120.5 into 120.55. The second save has to bring this
  // change to the lease that is already stored.
  await user.type(form.getByLabelText("For the amount"), "5");
  await user.click(save);
  await waitFor(() => expect(fragmentRouter.fragment).toBe("land_costs"));
  const leases = farm.records().list("LeaseAgreement");
  expect(leases).toHaveLength(before + 1);
  expect(leases.at(-1)).toMatchObject({
    endYear: year + 1,
    landlord: { organization: "Moe Land LLC" },
    paymentSchedules: [{ amount: 120.55, paymentMonth: 3, startDate: `${year}-01-01` }],
    startYear: year,
    terms: [{ amount: 240 }, { tenantRevenueAllocation: 60 }],
  });
  // The page must go before the next one is opened, or each label would be found twice.
  unmount();

  open(leases.at(-1)!.id);
  expect(await screen.findByLabelText("Legal entity")).toHaveProperty("value", "Moe Land LLC");
  await screen.findByText(/^Larson Eighty · /);
  expect(screen.getByLabelText("Grower yield share")).toHaveProperty("value", "60");
  expect(screen.getByLabelText("For the amount")).toHaveProperty("value", "120.55");
});

// The form is loaded before the lender changes, so it still holds the old name when it is saved.
// Sending that name back would undo the other person's change.
it("changes a loan, and keeps what somebody else has changed of it meanwhile", async () => {
  const id = findId("LoanAgreement");
  const { user } = open(id);
  const rate = await screen.findByLabelText("Interest Rate");
  await user.clear(rate);
  await user.type(rate, "4.125");
  farm.records().update("LoanAgreement", id, { lenderName: "Story Trust" });
  await press(user, "Save agreement");
  await waitFor(() => expect(fragmentRouter.fragment).toBe("land_costs"));
  expect(farm.records().get("LoanAgreement", id)).toMatchObject({
    interestRate: 4.125,
    lenderName: "Story Trust",
    originalBalance: 486_000,
  });
});

// The loan is left with a field that no longer exists. It must still be possible to save it, with
// the acres of that field kept as formerAcres.
it("changes a loan whose only field was deleted", async () => {
  const id = findId("LoanAgreement");
  const [field] = farm.records().list("Field");
  farm.records().update("LoanAgreement", id, { fields: [field.id] });
  farm.visit().remove("Field", field.id);
  const { user } = open(id);
  // Typing adds to the stored name, so "Story County Bank" becomes "Story County Bank of Ames".
  await user.type(await screen.findByLabelText("Lender name"), " of Ames");
  await press(user, "Save agreement");
  await waitFor(() => expect(fragmentRouter.fragment).toBe("land_costs"));
  expect(farm.records().get("LoanAgreement", id)).toMatchObject({
    formerAcres: field.acreage,
    lenderName: "Story County Bank of Ames",
  });
});

it("keeps what was typed when somebody else has deleted the agreement, and says so", async () => {
  const id = findId("LoanAgreement");
  const { user } = open(id);
  const lender = await screen.findByLabelText("Lender name");
  await user.type(lender, " of Ames");
  farm.records().remove("LoanAgreement", id);
  // Listens before saving, so that the warning can't pass unheard.
  const notice = new Promise((resolve) => EventChannel.getChannel("toast").on("warn", resolve));
  await press(user, "Save agreement");
  expect(await notice).toHaveProperty("message", expect.stringMatching(/has deleted it/));
  expect(screen.getByLabelText("Lender name")).toHaveProperty("value", "Story County Bank of Ames");
});

it("neither stores what is discarded while it is saved, nor leads back by it", async () => {
  // Gives the page an address to be left from, so that the change of the hash below is a real
  // departure.
  fragmentRouter.navigate("land_costs/1");
  const id = findId("LoanAgreement");
  const { user } = open(id);
  await user.type(await screen.findByLabelText("Lender name"), " & Sons");
  // Keeps the save unanswered until release is called, which leaves time to go away in between.
  const release = farm.hold("updateLoanAgreement");
  await press(user, "Save agreement");
  // The request must be on its way before the page is left, otherwise nothing would be in progress
  // to discard.
  await waitFor(() => expect(farm.requests.at(-1)?.operation).toBe("updateLoanAgreement"));

  window.location.hash = "#equipment";
  await press(user, "Yes, Discard Changes");
  await waitFor(() => expect(window.location.hash).toBe("#equipment"));
  release();
  // What should not happen can't be waited for, so the late answer gets 200 ms in which it could
  // still lead back to the list or store the name.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(window.location.hash).toBe("#equipment");
  expect(farm.records().get("LoanAgreement", id)).not.toMatchObject({
    lenderName: expect.stringContaining("Sons"),
  });
});

// A new agreement opens as a loan, so its lender can be typed without choosing a kind first.
it("keeps what was typed for one kind while another is looked at", async () => {
  const { user } = renderScreen(<AgreementDetailPage />);
  await user.type(await screen.findByLabelText("Lender name"), "Bank");
  await press(user, "Non-crop revenue");
  await screen.findByLabelText("Revenue source");
  await press(user, "Loan");
  expect(screen.getByLabelText("Lender name")).toHaveProperty("value", "Bank");
});

it("deletes an agreement, and leads away from one that has gone", async () => {
  const id = findId("RevenueAgreement");
  const { unmount, user } = open(id);
  // The first press asks and the second confirms. A name given as text must match in full, so
  // "Delete" does not find "Delete agreement".
  await press(user, "Delete agreement");
  await press(user, "Delete");
  await waitFor(() => expect(fragmentRouter.fragment).toBe("land_costs"));
  expect(farm.records().get("RevenueAgreement", id)).toBeUndefined();
  unmount();
  // The fragment is still "land_costs" from the deletion. Without moving away first, the last
  // check would pass before the page has done anything.
  fragmentRouter.navigate(`land_costs/${id}`);
  open(id);
  await waitFor(() => expect(fragmentRouter.fragment).toBe("land_costs"));
});

describe("the list", () => {
  // Reads the figure together with its label, which follow each other without a space: "3 of
  // 4Agreements".
  const summarize = () => screen.getByText("Agreements").parentElement?.textContent;

  it("finds, filters and groups agreements, and hides what has expired", async () => {
    // A lease that ended last year has expired, so the list starts with three of the four.
    farm.records().update("LeaseAgreement", findId("LeaseAgreement"), { endYear: year - 1 });
    const { user } = renderScreen(<LandCosts />);
    await screen.findByText("3 agreements");
    expect(summarize()).toBe("3 of 4Agreements");

    await user.type(screen.getByRole("textbox"), "story county");
    await screen.findByText("1 agreement");
    // The search must be emptied, or it would narrow down what the filters find below.
    await user.clear(screen.getByRole("textbox"));
    await screen.findByText("3 agreements");

    await press(user, "Filters");
    const filters = within(await findWindow());
    await user.click(filters.getByLabelText("Include expired agreements"));
    await user.click(filters.getByText("Crop share"));
    await user.click(filters.getByRole("button", { name: "Apply filters" }));
    await screen.findByText("1 agreement");
    expect(screen.getByText("Carol Nelson")).toBeTruthy();
  });

  it("deletes the ticked ones, and keeps them ticked when that fails", async () => {
    const { user } = renderScreen(<LandCosts />);
    const loan = findId("LoanAgreement");
    await user.click(await screen.findByLabelText(`Select agreement ${loan}`));
    await user.click(screen.getByLabelText(`Select agreement ${findId("RevenueAgreement")}`));
    // Makes the deletion fail until relent is called.
    const relent = farm.refuse("deleteAgreements");
    await press(user, "Delete 2 agreements");
    await press(user, "Delete agreements");
    const asked = () => farm.requests.map(({ operation }) => operation);
    // The first attempt must have been sent before the refusal is lifted, or it might succeed and
    // the failure would go untested.
    await waitFor(() => expect(asked()).toContain("deleteAgreements"));
    relent();
    // The same dialog is still open after the failure, and its button works again once it is
    // enabled.
    const again = screen.getByRole("button", { name: "Delete agreements" });
    await waitFor(() => expect(again).toHaveProperty("disabled", false));
    await user.click(again);
    await screen.findByText("2 agreements");
    expect(farm.records().get("LoanAgreement", loan)).toBeUndefined();
    expect(screen.queryByRole("button", { name: /selected/ })).toBeNull();
  });

  it("is for those who may read agreements", async () => {
    // Signs in anew, in place of the user from beforeEach.
    await farm.signIn("contributor");
    renderScreen(<LandCosts />);
    await screen.findByText("You do not have access to this feature.");
  });
});
