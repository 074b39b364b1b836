/*
 * Renders the whole field page against a test farm and checks what it shows, where it leads and
 * how it tells of failed readings. Viewport, farm and address hash are set anew before each test.
 * Signing in is left to the helper that renders the page, so that a test can choose the role.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { openViewport } from "@test/viewport";
import { screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import type { Role } from "../../../../server/session/person.ts";
import { FieldDetail } from "./FieldDetail";

let farm: Farm;

beforeEach(async () => {
  openViewport();
  farm = await openFarm();
  // The tests share one window, and the one for a missing field leaves the hash at "#fields".
  window.location.hash = "";
});

const open = async (name: string, options: { role?: Role; width?: number } = {}) => {
  await farm.signIn(options.role);
  const [field] = farm.records().list("Field", { name });
  // A name without a record gives the id -1, on which the test of a missing field relies.
  return renderScreen(<FieldDetail id={field?.id ?? -1} />, options);
};

it("shows a field with its crops and what is recorded of it", async () => {
  await open("The Half");
  expect((await screen.findByRole("heading", { level: 1 })).textContent).toMatch(
    /^The Half\s+Home Place - 305.2 ac/,
  );
  expect(await screen.findByText("Soybeans")).toBeDefined();
  expect((await screen.findByText("County")).nextSibling?.textContent).toBe("Story");
  expect(screen.getByRole("link", { name: "Edit" }).getAttribute("href")).toMatch(/\/edit$/);
});

it("offers no way to a boundary for a mere point, and stands without any place", async () => {
  const { unmount } = await open("Seed Plot", { width: 375 });
  expect(await screen.findByRole("heading", { level: 1, name: "Seed Plot" })).toBeDefined();
  expect(screen.queryByText("Edit Boundary")).toBeNull();
  // The first page has to go before the second is rendered, or the queries below would search
  // both.
  unmount();

  await open("Aunt Ida's");
  expect(await screen.findByText("This field has no boundary yet")).toBeDefined();
  expect(await screen.findByText("Ownership")).toBeDefined();
  expect(screen.queryByText("Lat/Lng")).toBeNull();
});

it("leaves for the list when there is no such field", async () => {
  await open("No such field");
  await waitFor(() => expect(window.location.hash).toBe("#fields"));
});

it("is closed to people who may only read", async () => {
  await open("The Half", { role: "marketing_advisor" });
  expect(await screen.findByText("You do not have access to this feature.")).toBeDefined();
});

it("says when the crops can't be read, and reads them again", async () => {
  // Gives back the function that ends the failure, so that the same page can be seen failing and
  // then recovering.
  const mend = farm.fail("GetFieldCrops");
  const { user } = await open("Seed Plot");
  expect(await screen.findByText("The crops could not be loaded.")).toBeDefined();
  // Several parts of the page need them.
  await screen.findByText(/^Parts of this page could not be loaded/);
  mend();
  await user.click(screen.getByRole("button", { name: "Try again" }));
  expect(await screen.findByRole("button", { name: "+ Add crop" })).toBeDefined();
  // One click on "Try again" has to clear every such message, the general one of the page
  // included.
  await waitFor(() => expect(screen.queryByText(/could not be loaded/)).toBeNull());
});

it("names what can't be read in its own place, and shows the rest", async () => {
  // The keys are the operations that fail, the values the words their messages must contain.
  const subjects = {
    getActivityList: "activities",
    getAgreements: "agreements",
    getFieldAttachments: "attachments",
    getFieldCropsWithYield: "yields",
    getNodeCrops: "loads",
  };
  // All of them fail at once, before the page opens, so the test also shows that one message
  // doesn't displace another.
  for (const operation of Object.keys(subjects)) farm.fail(operation);
  await open("The Half");
  for (const subject of Object.values(subjects)) {
    expect(await screen.findByText(`The ${subject} could not be loaded.`)).toBeDefined();
  }
  // The crops come from GetFieldCrops, which isn't among the failed operations, so their acreage
  // still has to appear.
  expect(await screen.findByText("168.70 ac", { exact: false })).toBeDefined();
});
