/*
 * Renders CropMapImage as the page does and reads the result from the fills of its SVG paths. Each
 * drawing test first checks that nothing is drawn, then brings the thumbnail into view.
 */
import { openViewport } from "@test/viewport";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import type { Geometry } from "geojson";
import { expect, it, vi } from "vitest";
import { getCropStylesFromColor } from "@/components/ro-ru/colors";
import { History } from "@/lib/history";
import { CropMapImage } from ".";

/** A part of a square field, from its west side to its east side. */
const strip = (from: number, to: number): Geometry => ({
  type: "Polygon",
  coordinates: [
    [
      [from, 0],
      [to, 0],
      [to, 0.01],
      [from, 0.01],
      [from, 0],
    ],
  ],
});
const field = { id: 7, geometry: strip(0, 0.01) };
const [corn, beans] = [
  { id: 1, color: "yellow" },
  { id: 2, color: "green" },
];
const crop = (commodity: typeof corn, from: number, to: number) => ({
  id: commodity.id,
  commodity,
  geometry: strip(from, to),
});
const colorOf = ({ color }: typeof corn) => getCropStylesFromColor(color).fill;
/**
 * In the order of painting, the field first. The stripes' own rectangles aren't paths and don't
 * count.
 */
const fills = () =>
  [...document.querySelectorAll("path")].map((path) => path.getAttribute("fill") ?? "");

const show = async (props: Partial<Parameters<typeof CropMapImage>[0]>) => {
  const viewport = openViewport();
  render(<CropMapImage field={field} crops={[]} {...props} />);
  expect(fills()).toEqual([]);
  await viewport.show();
};

it("shows a field in its crops' colours, with stripes where two of them grow", async () => {
  // Corn ends at 0.006 and beans start at 0.005, so they share a strip 0.001 wide.
  await show({ crops: [crop(corn, 0, 0.006), crop(beans, 0.005, 0.01)] });
  // The first path is the field itself, in a grey that doesn't matter here.
  expect(fills().slice(1)).toEqual([colorOf(corn), colorOf(beans)]);
  // The stripes come fourth and late, as their component is imported on demand.
  await waitFor(() => expect(fills()[3]).toMatch(/^url/));
});

// Only corn is planted. Corn gets its strip on a white field, while beans, which have no crop
// here, colour the whole field.
it.each([
  [corn, ["#FFFFFF", colorOf(corn)]],
  [beans, [colorOf(beans)]],
])("shows where commodity %o grows", async (commodity, expected) => {
  await show({ commodity, crops: [crop(corn, 0, 0.006)] });
  expect(fills()).toEqual(expected);
});

it("leads from a mere place to its boundary, not to the field around it", async () => {
  const navigate = vi.spyOn(History, "navigate").mockReturnValue(true);
  await show({ canDraw: true, field: { id: 7, geometry: { type: "Point", coordinates: [0, 0] } } });
  const isLeftAlone = fireEvent.click(screen.getByRole("button", { name: "Draw shape" }));
  // False means that the click's default was prevented, so a link around the button isn't
  // followed.
  expect(isLeftAlone).toBe(false);
  expect(navigate).toHaveBeenCalledWith("#fields/7/edit", { trigger: true });
});
