/*
 * Opens the dialog for a role and a flag, and compares its link texts with the expected ones,
 * order included. Of the three cases, only the admin with the flag on sees the integrations.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { expect, it } from "vitest";
import { ChooseMethodModal } from "./ChooseMethodModal";

const integration = { __typename: "IntegrationStatus", provider: null, status: null, type: null };
/**
 * One of each kind: the enabled one gets its own button, the other only makes the connecting link
 * appear.
 */
const integrations = [
  { ...integration, id: "1", name: "John Deere", enabled: true },
  { ...integration, id: "2", name: "Climate", enabled: false },
];
const manual = ["Add Manually", "Upload Shapefiles"];

it.each([
  {
    role: "admin",
    isReleased: true,
    links: ["John Deere", "Connect to a new provider", ...manual],
  },
  { role: "admin", isReleased: false, links: manual },
  { role: "service_provider", isReleased: true, links: manual },
] as const)("offers the $role (integrations: $isReleased) $links", async (given) => {
  const farm = await openFarm();
  await farm.signIn(given.role);
  farm.fail("GetIntegrations", 200, { data: { integrations } });
  renderScreen(<ChooseMethodModal onClose={() => {}} />, {
    flags: { "manual-import": given.isReleased },
  });
  // The integrations arrive after the first render, so the comparison is repeated until it holds.
  await waitFor(() =>
    expect(screen.getAllByRole("link").map((link) => link.textContent)).toEqual(given.links),
  );
});
