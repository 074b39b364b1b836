/*
 * Checks the soil widget and the satellite picture against a test farm with a signed-in user,
 * opened afresh before each test. The soil tests go through Soils, which finds a field by name,
 * and judge the widget by the percentages it prints. Failure is tested by making the named query
 * fail, then mending it and pressing the retry button.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { openViewport } from "@test/viewport";
import { screen } from "@testing-library/react";
import { sumBy } from "lodash-es";
import { beforeEach, expect, it } from "vitest";
import { useFieldData } from "@/collection/graphql/fields";
import { SatelliteImagery } from "./SatelliteImagery";
import { SoilWidget } from "./SoilWidget";

let farm: Farm;
beforeEach(async () => {
  openViewport();
  farm = await openFarm();
  await farm.signIn();
});

/**
 * Until the fields are read, or if no field has this name, nothing is drawn, so the tests must
 * wait with the find queries.
 */
const Soils = ({ name }: { name: string }) => {
  const field = useFieldData().fields?.find((field) => field.name === name);
  return field && <SoilWidget field={field} />;
};

it("tells all soils of this field alone, one field after the other", async () => {
  for (const name of ["Both Banks", "Home Quarter"]) {
    const { unmount } = renderScreen(<Soils name={name} />);
    const shares = await screen.findAllByText(/^[\d.]+%$/);
    // With 0 digits, toBeCloseTo accepts a difference below 0.5. That leaves room for shares
    // rounded to one decimal, while the soils of a second field would push the sum far beyond 100.
    expect(sumBy(shares, ({ textContent }) => Number.parseFloat(textContent ?? ""))).toBeCloseTo(
      100,
      0,
    );
    // Without this, the next round would also find the percentages of the field before it.
    unmount();
  }
  renderScreen(<Soils name="Seed Plot" />);
  expect(await screen.findByText("Draw the shape of this field")).toBeDefined();
});

it("shows the newest picture with its day, or says what is to come", async () => {
  const [field] = farm.records().list("Field", { name: "Home Quarter" });
  const year = new Date().getFullYear();
  const draw = (year: number) => (
    <SatelliteImagery acreage={148.9} fieldId={field?.id} year={year} />
  );
  // Last year's picture is expected to carry a day such as "Jun 05 2023" in its caption.
  const { unmount } = renderScreen(draw(year - 1));
  expect(await screen.findByText(/^\w{3} \d\d \d{4} • Sentinel-2 Imagery$/)).toBeDefined();
  unmount();
  // Two years ahead there can be no picture, whatever day the test runs on.
  renderScreen(draw(year + 2));
  expect(await screen.findByText("Coming soon")).toBeDefined();
});

it("says that the soils could not be read, and reads them again", async () => {
  const mend = farm.fail("GetFieldLayers");
  const { user } = renderScreen(<Soils name="Home Quarter" />);
  expect(await screen.findByText(/The soils could not be loaded/)).toBeDefined();
  mend();
  await user.click(screen.getByRole("button", { name: "Try again" }));
  expect((await screen.findAllByText(/^[\d.]+%$/)).length).toBeGreaterThan(0);
});
