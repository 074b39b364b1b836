/*
 * Renders a small component through `withBasicFields` against the test farm, once with the fields
 * readable and once with their request failing, and reads the outcome from the text on screen.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen } from "@testing-library/react";
import { expect, it } from "vitest";
import { withBasicFields } from "./withBasicFields";

const Count = withBasicFields<{ label: string }>(({ fields, label }) => (
  <p>
    {label} {fields ? fields.length : "unknown"}
  </p>
));

it("waits for the fields", async () => {
  const farm = await openFarm();
  await farm.signIn();
  renderScreen(<Count label="Fields:" />);
  expect(await screen.findByText("Loading...")).toBeTruthy();
  expect(await screen.findByText("Fields: 29")).toBeTruthy();
});

it("goes on without the fields when they can't be read", async () => {
  const farm = await openFarm();
  await farm.signIn();
  // Set before rendering, so that the first read of the fields already meets the failure.
  farm.fail("getBasicFieldsData");
  renderScreen(<Count label="Fields:" />);
  expect(await screen.findByText("Fields: unknown")).toBeTruthy();
});
