/*
 * Runs the whole enrollment page against a test farm and checks both what the user sees and what
 * ends up in the farm's records. Each test starts signed in at the page's address with a farm of
 * its own, which it may change before or between renders. Leaving is read from the address, since
 * the page itself doesn't report it.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { openViewport } from "@test/viewport";
import { screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import { History } from "@/lib/history";
import { OstrandEnrollmentPage } from "./OstrandEnrollmentPage";

let farm: Farm;
// The address is set before the farm is opened and signed in to, and again for each test, because
// a test that leaves the page ends at "#fields".
beforeEach(async () => {
  openViewport();
  History.navigate("program_enrollment/ostrand");
  farm = await openFarm();
  await farm.signIn();
});

const button = (name: string) => screen.getByRole("button", { name });
const isLeft = () => window.location.hash === "#fields";

it("says what is wrong until it shares the chosen fields with the chosen advisor", async () => {
  const { user } = renderScreen(<OstrandEnrollmentPage />);
  // The untouched form lacks just the consent, the advisor and a field: the contact rows are
  // filled from the farm, so they add no message.
  const obstacle =
    "Permission must be checked, Confirm your Ostrand advisor, Please Select at least one field";
  expect(await screen.findByText(obstacle)).toBeDefined();
  const zipCode = screen.getByLabelText("Zuvu zip code");
  await user.clear(zipCode);
  await user.clear(screen.getByLabelText("Zuvu name"));
  // These two messages come before the others because the name and the zip code stand earlier in
  // the schema.
  const start = "Please supply a Zuvu Name, Zuvu zip code must be at least 5 characters, ";
  expect(screen.getByText(start + obstacle)).toBeDefined();

  await user.type(zipCode, "50201");
  await user.type(screen.getByLabelText("Zuvu name"), "Halvorsen & Daughters");
  await user.click(await screen.findByLabelText("Joel Sandoval"));
  await user.click(screen.getByLabelText(/^By clicking Confirm/));
  // All the schema's rules are met by now, so the button can only be held back by the missing
  // field.
  expect(button("Confirm")).toHaveProperty("disabled", true);
  await user.click(button("Select Nelson East"));
  await user.click(button("Confirm"));
  await waitFor(() => expect(isLeft()).toBe(true));
  const [field] = farm.records().list("Field", { name: "Nelson East" });
  // The label clicked was a name, but the advisor's email is what gets stored.
  const details = { advisor_email: "joel@ostrand.example.com", has_made_practice_change: false };
  expect(farm.records().list("Enrollment")).toMatchObject([{ details, fields: [field.id] }]);
  expect(farm.records().list("Enterprise")).toMatchObject([{ name: "Halvorsen & Daughters" }]);
});

it("offers no fields when Ostrand takes none", async () => {
  // Changed before the page is rendered, so that its first reading already finds no field open to
  // Ostrand.
  for (const { id } of farm.records().list("Field")) {
    farm.records().update("Field", id, { eligibleCarbonClients: ["nori"] });
  }
  renderScreen(<OstrandEnrollmentPage />);
  expect(await screen.findByText("None of your fields can be enrolled.")).toBeDefined();
  expect(screen.queryByRole("button", { name: /^Select/ })).toBeNull();
});

it("asks before it gives the form up, and tells who has joined whom to ask", async () => {
  const { unmount, user } = renderScreen(<OstrandEnrollmentPage />);
  await user.type(await screen.findByLabelText("First name"), " M.");
  await user.click(button("Cancel"));
  await user.click(await screen.findByRole("button", { name: "Keep Editing" }));
  // The typed " M." is still there, so "Keep Editing" has neither left the page nor reset the
  // form.
  expect(screen.getByLabelText("First name")).toHaveProperty("value", "Ruth M.");
  await user.click(button("Close"));
  await user.click(await screen.findByRole("button", { name: "Yes, Discard Changes" }));
  await waitFor(() => expect(isLeft()).toBe(true));
  unmount();

  History.navigate("program_enrollment/ostrand");
  const { records } = farm.visit();
  const { features } = records.demand<{ features: string[] }>("Enterprise", records.farm);
  // Added to the features the farm has already, as the page looks for this one to choose the
  // summary over the form.
  records.update("Enterprise", records.farm, { features: [...features, "ostrand"] });
  renderScreen(<OstrandEnrollmentPage />);
  await screen.findByText(/have been shared with Ostrand, please refer to your confirmation email/);
  expect(await screen.findByText("Ingrid Petersen")).toBeDefined();
  // No dialog this time: the summary has no changes to lose, so the address is checked right after
  // the click.
  await user.click(button("Close"));
  expect(isLeft()).toBe(true);
});
