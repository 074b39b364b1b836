/*
 * Checks what screens do on a farm whose enterprise lacks the feature they depend on. Each test
 * takes one feature away on the server before drawing, then expects either a move to the field
 * list or a page without the pictures and their buttons.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { openViewport } from "@test/viewport";
import { screen, waitFor } from "@testing-library/react";
import { expect, it } from "vitest";
import { History } from "@/lib/history";
import { FieldAspect } from "@/modules/fields/detail/aspect/FieldAspect";
import { FieldDetail } from "@/modules/fields/detail/FieldDetail";
import { Dashboard } from "@/modules/imagery/Dashboard";
import { LayersContainer } from "@/modules/map/explorer/LayersContainer";
import { FieldMap } from "@/modules/map/farm/FieldMap";

/**
 * Signs in, removes the one feature from the enterprise and returns the id of "Pond Field", which
 * the sample farm must contain. The other features stay, so a difference comes from this one
 * alone.
 */
const openWithout = async (feature: string) => {
  openViewport();
  const farm = await openFarm();
  await farm.signIn();
  const { records } = farm.visit();
  const { features } = records.demand<{ features: string[] }>("Enterprise", records.farm);
  const others = features.filter((one) => one !== feature);
  records.update("Enterprise", records.farm, { features: others });
  const [field] = farm.records().list("Field", { name: "Pond Field" });
  return field!.id;
};

it.each([
  ["a field", (id: number) => <FieldDetail id={id} />],
  ["a side of a field", (id: number) => <FieldAspect aspect="yield" fieldId={id} />],
  ["the farm's map", () => <FieldMap />],
  ["a field's map", (id: number) => <LayersContainer id={id} />],
])("leads from %s to the list on a farm without field pages", async (_, draw) => {
  const id = await openWithout("fields");
  // Starts each case elsewhere; otherwise the "#fields" left by the case before would pass at
  // once.
  History.navigate("map");
  renderScreen(draw(id));
  await waitFor(() => expect(window.location.hash).toBe("#fields"), { timeout: 5000 });
});

it("shows no satellite pictures on a farm without them", async () => {
  await openWithout("crop_health_enterprise");
  renderScreen(<Dashboard screenName="Satellite Imagery" />);
  // Waits for the page first, since the two absences below would also hold before anything is
  // drawn.
  await screen.findByRole("heading", { name: "Satellite Imagery" });
  expect(screen.queryByRole("article")).toBeNull();
  expect(screen.queryByRole("button", { name: /NDVI/ })).toBeNull();
});
