/*
 * Checks that a component wrapped by `connectFeatures` can tell a feature that is there from one
 * that is missing, and both from a farm that isn't known.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen } from "@testing-library/react";
import { expect, it } from "vitest";
import { connectFeatures, type FeatureTest } from ".";

/**
 * Without `String`, `join` would turn undefined into an empty text.
 */
const Layers = connectFeatures(({ hasEnterpriseFeature }: FeatureTest) => (
  <p>{["soil_maps", "teleport"].map((id) => String(hasEnterpriseFeature(id))).join(", ")}</p>
));

it("tells which features the farm has", async () => {
  const farm = await openFarm();
  await farm.signIn();
  renderScreen(<Layers />);
  expect(await screen.findByText("true, false")).toBeTruthy();
});

it("knows nothing while nobody is signed in", async () => {
  await openFarm();
  renderScreen(<Layers />);
  expect(await screen.findByText("undefined, undefined")).toBeTruthy();
});
