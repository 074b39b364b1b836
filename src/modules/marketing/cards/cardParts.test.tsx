/*
 * Checks the progress bar's figures for ordinary, zero, excessive and missing percentages, and the
 * exchange price row against the test farm's data.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen } from "@testing-library/react";
import { expect, it } from "vitest";
import type { YieldingCommodity } from "@/components/units";
import { ExchangeTradedCellRow } from "./ExchangeTradedCellRow";
import { CropCardProgressBarArea } from "./progress/CropCardProgressBarArea";

// For 45.5 the rest is 54.5, and both round up, so the shown shares add up to 101. For 120 the
// rest would be -20 and is held at 0.
it.each([
  [45.5, "46% MARKETED", "UNPROTECTED 55%"],
  [0, "0% MARKETED", "UNPROTECTED 100%"],
  [120, "120% MARKETED", "UNPROTECTED 0%"],
  [undefined, "-- MARKETED", "UNPROTECTED --"],
])("%s percent marketed", async (marketedPercentage, marketed, unprotected) => {
  const texts = { marketedText: "1,234 bu", titleArea: "Position", unprotectedText: "26,000 bu" };
  const { container } = renderScreen(
    <CropCardProgressBarArea {...texts} marketedPercentage={marketedPercentage} />,
  );
  await screen.findByText("Position");
  // The text content joins the parts without gaps, so this one string also checks their order.
  expect(container.textContent).toContain(`Position${marketed}${unprotected}1,234 bu26,000 bu`);
});

it("tells what the exchange pays for the year's crop", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const [commodity] = farm.records().list<YieldingCommodity>("Commodity", { name: "Corn" });
  const { container } = renderScreen(
    <ExchangeTradedCellRow marketedCrop={{ commodity: commodity! }} />,
  );
  // The row is drawn before its price is known, so the test waits for a figure before it reads the
  // whole row.
  await screen.findByText(/^\$\d\.\d\d$/);
  expect(container.textContent).toMatch(/^Current Market Price\$\d\.\d\dbu[A-Z][a-z]{2}\d\d$/);
});
