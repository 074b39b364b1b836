import { act, render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import type { Polygon } from "geojson";
import { beforeEach, expect, it, vi } from "vitest";
import { GeoJsonLayer } from "@/lib/map";
import { BasicFieldMap } from "./BasicFieldMap";

let show: (isIntersecting: boolean) => void;

beforeEach(() => {
  vi.stubGlobal(
    "IntersectionObserver",
    class {
      constructor(report: (entries: { isIntersecting: boolean }[]) => void) {
        show = (isIntersecting) => act(() => report([{ isIntersecting }]));
      }
      observe() {}
      disconnect() {}
    },
  );
});

const ring = [
  [-93, 42],
  [-93, 42.01],
  [-92.99, 42.01],
  [-93, 42],
];
const geometry: Polygon = { type: "Polygon", coordinates: [ring] };
const createLayer = () =>
  new GeoJsonLayer({ feature: { type: "Feature", geometry, properties: { id: 1 } } });
const countShapes = () => document.querySelectorAll(".leaflet-container path").length;
const hasMap = () => document.querySelector(".leaflet-container") !== null;

it("makes its map when it comes into view with something to show", () => {
  const { rerender } = render(<BasicFieldMap geometry={geometry} />);
  show(true);
  expect(hasMap()).toBe(false);
  show(false);
  rerender(<BasicFieldMap geometry={geometry} layer={createLayer()} />);
  expect(hasMap()).toBe(false);
  show(true);
  expect(countShapes()).toBe(1);
});

it("makes layers only for what is seen, and once for each record", () => {
  const computeLayer = vi.fn(createLayer);
  const draw = (record: object, type: string) => (
    <BasicFieldMap geometry={geometry} layer={record} type={type} computeLayer={computeLayer} />
  );
  const record = {};
  const { rerender } = render(draw(record, "NDVI"));
  expect(computeLayer).not.toHaveBeenCalled();
  show(true);
  show(false);
  rerender(draw(record, "True Color"));
  expect(computeLayer).toHaveBeenCalledExactlyOnceWith(true, record, "NDVI");
  show(true);
  rerender(draw(record, "True Color"));
  expect(computeLayer).toHaveBeenCalledTimes(2);
  expect(countShapes()).toBe(1);
});

it("takes a click, and leaves its layer whole when it goes", async () => {
  const onClick = vi.fn();
  const layer = createLayer();
  const { unmount } = render(<BasicFieldMap geometry={geometry} layer={layer} onClick={onClick} />);
  show(true);
  await userEvent.click(screen.getByRole("button", { name: "Open map" }));
  expect(onClick).toHaveBeenCalledOnce();
  unmount();
  expect(layer.features.size).toBe(1);
});

it("survives a field that is only a point", () => {
  render(
    <BasicFieldMap geometry={{ type: "Point", coordinates: [-93, 42] }} layer={createLayer()} />,
  );
  show(true);
  expect(hasMap()).toBe(true);
});
