/*
 * Checks when the small map is made, when its layers are computed and what is left after it goes.
 * The viewport helper plays the part of scrolling: `show` and `hide` move the map in and out of
 * view between renders. Shapes are counted in the page itself, so the tests cover the drawn map
 * and not just the calls.
 */
import { openViewport } from "@test/viewport";
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import type { Polygon } from "geojson";
import { expect, it, vi } from "vitest";
import { GeoJsonLayer } from "@/lib/map";
import { BasicFieldMap } from "./BasicFieldMap";

const ring = [
  [-93, 42],
  [-93, 42.01],
  [-92.99, 42.01],
  [-93, 42],
];
const geometry: Polygon = { type: "Polygon", coordinates: [ring] };
/**
 * Gives a new layer at each call, so that no two tests or records share one.
 */
const createLayer = () =>
  new GeoJsonLayer({ feature: { type: "Feature", geometry, properties: { id: 1 } } });
const countShapes = () => document.querySelectorAll(".leaflet-container path").length;
const hasMap = () => document.querySelector(".leaflet-container") !== null;

it("makes its map when it comes into view with something to show", async () => {
  const viewport = openViewport();
  const { rerender } = render(<BasicFieldMap geometry={geometry} />);
  await viewport.show();
  // In view, but without a layer there is nothing to make a map for.
  expect(hasMap()).toBe(false);
  await viewport.hide();
  rerender(<BasicFieldMap geometry={geometry} layer={createLayer()} />);
  // The layer came while the map was out of view, so it waits for the next `show`.
  expect(hasMap()).toBe(false);
  await viewport.show();
  expect(countShapes()).toBe(1);
});

it("makes layers only for what is seen, and once for each record", async () => {
  const viewport = openViewport();
  const computeLayer = vi.fn(createLayer);
  const draw = (record: object, type: string) => (
    <BasicFieldMap geometry={geometry} layer={record} type={type} computeLayer={computeLayer} />
  );
  const record = {};
  const { rerender } = render(draw(record, "NDVI"));
  expect(computeLayer).not.toHaveBeenCalled();
  await viewport.show();
  await viewport.hide();
  rerender(draw(record, "True Color"));
  // Still the one call with the first type, as the change to "True Color" came out of view.
  expect(computeLayer).toHaveBeenCalledExactlyOnceWith(true, record, "NDVI");
  await viewport.show();
  rerender(draw(record, "True Color"));
  // The second call is for the new type. Drawing the same record and type again adds none.
  expect(computeLayer).toHaveBeenCalledTimes(2);
  expect(countShapes()).toBe(1);
});

it("takes a click, and leaves its layer whole when it goes", async () => {
  const viewport = openViewport();
  const onClick = vi.fn();
  const layer = createLayer();
  const { unmount } = render(<BasicFieldMap geometry={geometry} layer={layer} onClick={onClick} />);
  await viewport.show();
  await userEvent.click(screen.getByRole("button", { name: "Open map" }));
  expect(onClick).toHaveBeenCalledOnce();
  unmount();
  // The layer belongs to the caller, who may show it again, so unmounting must not empty it.
  expect(layer.features.size).toBe(1);
});

// The bounds of a point have no width or height to fit a map to.
it("survives a field that is only a point", async () => {
  const viewport = openViewport();
  render(
    <BasicFieldMap geometry={{ type: "Point", coordinates: [-93, 42] }} layer={createLayer()} />,
  );
  await viewport.show();
  expect(hasMap()).toBe(true);
});
