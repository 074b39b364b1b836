/*
 * Renders the marketing card with and without a stored connection and checks what is offered and
 * where the click leads. The window comes from a context, so a plain object can record the address
 * that the button assigns.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { describe, expect, it } from "vitest";
import { WindowContext } from "@/hooks/useWindow";
import { ConnectToGraindelCard } from "./ConnectToGraindelCard";

/**
 * Expects the test farm to start out connected, and removes that connection for the tests that
 * need the offer.
 */
const open = async (isConnected: boolean) => {
  const farm = await openFarm();
  await farm.signIn();
  const [connection] = farm.records().list("Connection", { integration: "graindel" });
  if (!isConnected) farm.records().remove("Connection", connection!.id);
  const page = { document, location: { href: "" } };
  const { user } = renderScreen(
    // The test follows no link, so it needs no more of a window.
    <WindowContext value={page as Window}>
      <ConnectToGraindelCard variant="marketing" />
    </WindowContext>,
  );
  return { farm, page, user };
};

describe("the offer to connect to the grain network", () => {
  it("leads there, and says so when it can't", async () => {
    const { farm, page, user } = await open(false);
    // The request fails until `relent` is called, so one button can be tried both ways.
    const relent = farm.fail("GET /v2.0/integrations/graindel/url");
    await user.click(await screen.findByText("Import your grain contracts"));
    // An enabled button shows that the failed attempt is over, which makes the empty address below
    // meaningful.
    await waitFor(() => expect(screen.getByRole("button")).toHaveProperty("disabled", false));
    expect(page.location.href).toBe("");
    relent();
    await user.click(screen.getByText("Import your grain contracts"));
    await waitFor(() => expect(page.location.href).toMatch(/integrations\/graindel\/connect$/));
  });

  it("is gone once the farm is connected", async () => {
    const { farm } = await open(true);
    // The card is absent before the integrations are asked for as well, so the request has to come
    // first.
    await waitFor(() =>
      expect(farm.requests.map(({ operation }) => operation)).toContain("GetIntegrations"),
    );
    expect(screen.queryByText("Import your grain contracts")).toBeNull();
  });
});
