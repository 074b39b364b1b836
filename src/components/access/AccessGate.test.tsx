/*
 * Renders the gate for a signed-in farm and checks that it shows the loading text first, then the
 * children or the notice by role, and only the title where the farm lacks the feature.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { render, screen } from "@testing-library/react";
import { afterEach, expect, it } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { AuthContextProvider } from "@/context/auth";
import { AccessGate } from "./AccessGate";

// The client is shared between tests, so answers cached for one role could otherwise serve the
// next.
afterEach(() => marketingClient.clearStore());

it.each([
  ["admin", "Profit of the year"],
  ["contributor", "You do not have access to this feature."],
] as const)("shows a(n) %s %j", async (role, text) => {
  await openSignedInFarm(role);
  render(
    <AccessGate featureName="profit_and_loss" permissionName="profit_and_loss">
      Profit of the year
    </AccessGate>,
    { wrapper: AuthContextProvider },
  );
  expect(screen.getByText("Loading...")).toBeTruthy();
  expect(await screen.findByText(text)).toBeTruthy();
});

it("leaves the page's title alone where the farm lacks the feature", async () => {
  const records = (await openSignedInFarm()).records();
  records.update("Enterprise", records.farm, { features: ["fields"] });
  render(
    <AccessGate featureName="reports" permissionName="reports" title="Reports">
      Acres by crop
    </AccessGate>,
    { wrapper: AuthContextProvider },
  );
  expect(await screen.findByRole("heading", { name: "Reports" })).toBeTruthy();
  // The heading is drawn only once loading is over, so these absences are checked on the settled
  // page.
  expect(screen.queryByText(/Acres by crop|Loading|access/)).toBeNull();
});
