/*
 * Draws the map as its owner would and checks the outcome on the map object, in the page or
 * through spies. The tests of the map, its layers and the zoom buttons go through renderMap, whose
 * KeepMap child puts the map into a shared variable, so that variable may be read only after
 * drawing. Redrawing with other properties plays the owner's changes. The place search is drawn
 * without a map and gets its answers from a test farm.
 */
import { openFarm } from "@test/farm";
import { act, render, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import type { Polygon } from "geojson";
import type { LatLng } from "leaflet";
import type { ReactNode } from "react";
import { afterEach, describe, expect, it, vi } from "vitest";
import { GeoJsonLayer, type MapOptions, type Map as MapView } from "@/lib/map";
import { GeocoderSearch, Layer, Map as MapFrame, useMap, Zoom } from ".";

let map: MapView;
/**
 * Has to be drawn inside the map frame, as that is where useMap finds the map.
 */
const KeepMap = () => {
  map = useMap();
  return null;
};
const view: MapOptions = { center: [42, -93], zoom: 10, ignoreLocation: true };
/**
 * The first properties stay under those of each redraw: after a start with isSearchMode, a redraw
 * with only a location is still in search mode. Content left out of a redraw is taken off the map.
 */
const renderMap = (children?: ReactNode, props = {}) => {
  const draw = (content: ReactNode, more = {}) => (
    <MapFrame defaultValue={view} {...props} {...more}>
      <KeepMap />
      {content}
    </MapFrame>
  );
  const { rerender, unmount } = render(draw(children));
  return { unmount, redraw: (content?: ReactNode, more = {}) => rerender(draw(content, more)) };
};
/**
 * Whole degrees are enough here, and a slight rounding in the centre can't fail a test.
 */
const getPlace = ({ lat, lng }: LatLng) => [Math.round(lat), Math.round(lng)];

describe("the map", () => {
  it("goes where its owner says, but not back to where the user has just been", () => {
    const { redraw } = renderMap(null, { value: view });
    redraw(null, { value: { center: ["43", "-94"], zoom: 11 } });
    expect([getPlace(map.getCenter()), map.getZoom()]).toEqual([[43, -94], 11]);
    // Without a zoom the map keeps its own, here the 11 of the step before.
    redraw(null, { value: { center: [44, -95] } });
    expect([getPlace(map.getCenter()), map.getZoom()]).toEqual([[44, -95], 11]);
    // A zoom without a centre moves nothing, as useControlledView compares views only when a
    // centre is given.
    redraw(null, { value: { zoom: 3 } });
    expect(map.getZoom()).toBe(11);

    const passed = { center: [45, -95], zoom: 11 };
    // The move puts 45, -95 among the passed views. The replaced getCenter then answers 46, so the
    // owner's view differs from the shown one, and only the memory of passed views can hold the
    // map back.
    act(() => {
      map.fire("movestart").setView([45, -95], 11, { animate: false });
      // The hand is further on when the owner hands back what it was told.
      Object.assign(map, { getCenter: () => ({ lat: 46, lng: -95 }) });
    });
    // Set after the move above, which calls setView itself and would be counted.
    const setView = vi.spyOn(map, "setView");
    redraw(null, { value: passed });
    expect(setView).not.toHaveBeenCalled();
  });

  it("marks a place once and forgets it when the search ends", () => {
    const location = {
      bounds: [
        [42, -93],
        [42, -93],
      ],
      location: { lat: 42, lng: -93 },
    };
    const { redraw } = renderMap(null, { isSearchMode: true });
    const countMarks = () => document.querySelectorAll(".leaflet-marker-icon").length;
    const addMarker = vi.spyOn(map, "addMarker");
    redraw(null, { location });
    redraw(null, { location });
    expect(addMarker).toHaveBeenCalledOnce();
    expect(countMarks()).toBe(1);
    // The location is still handed over, so it is the end of the search mode that takes the mark
    // away.
    redraw(null, { location, isSearchMode: false });
    expect(countMarks()).toBe(0);
  });

  it("tells its listeners, and only the latest", () => {
    const [first, second] = [vi.fn(), vi.fn()];
    const { redraw, unmount } = renderMap(null, { on: [["zoomend", first]] });
    redraw(null, { on: [["zoomend", second]] });
    // Without animation the zoom ends within this call, so the listeners have been told before the
    // counts are read.
    act(() => void map.setZoom(12, { animate: false }));
    expect([first, second].map((listener) => listener.mock.calls.length)).toEqual([0, 1]);
    unmount();
    expect(document.querySelector(".leaflet-container")).toBeNull();
  });
});

describe("a layer", () => {
  const ring = [
    [-93, 42],
    [-93, 43],
    [-92, 43],
    [-93, 42],
  ];
  const geometry: Polygon = { type: "Polygon", coordinates: [ring] };
  const createLayer = () =>
    new GeoJsonLayer({ feature: { type: "Feature", geometry, properties: { id: 1 } } });

  it("gives way to another and can come back", () => {
    const layers = [createLayer(), createLayer()];
    // A layer that is off the map may have no drawn layers at all, which counts as 0.
    const areShown = () => layers.map((layer) => layer.layers?.getLayers().length ?? 0);
    const { redraw, unmount } = renderMap(<Layer layer={layers[0]} />);
    redraw(<Layer layer={layers[1]} />);
    expect(areShown()).toEqual([0, 1]);
    redraw(<Layer layer={layers[0]} />);
    expect(areShown()).toEqual([1, 0]);
    // Leaving the map takes away what was drawn, but the layer keeps its feature and could be
    // shown again.
    unmount();
    expect(layers[0].features.size).toBe(1);
  });
});

describe("the controls", () => {
  afterEach(() => void vi.restoreAllMocks());

  it("zoom by one step", async () => {
    renderMap(<Zoom />);
    const zoomIn = vi.spyOn(map, "zoomIn");
    await userEvent.click(screen.getByText("+", { selector: "button" }));
    expect(zoomIn).toHaveBeenCalledOnce();
  });

  it("find a place, and ask once for the same words", async () => {
    const farm = await openFarm();
    await farm.signIn();
    const onChange = vi.fn();
    const user = userEvent.setup();
    render(<GeocoderSearch onChange={onChange} />);
    const box = screen.getByRole("combobox");

    await user.type(box, "Xy");
    await screen.findByText("Sorry, we couldn't find any results.");
    await user.clear(box);
    // A slow line: the answers arrive after the last letter.
    const answer = farm.hold("GET /v2.0/places");
    await user.type(box, "Ames");
    answer();
    await user.click(await screen.findByText("Ames, Iowa 50010, United States"));
    expect(onChange).toHaveBeenCalledExactlyOnceWith({
      bounds: expect.anything(),
      location: { lat: 42.0308, lng: -93.6199 },
    });

    // Counted after the first search for these words: the same number after the second typing
    // shows that its results came without a new request.
    const count = farm.requests.length;
    await user.type(box, "Ames");
    await screen.findAllByText("Ames, Iowa 50010, United States");
    expect(farm.requests).toHaveLength(count);
    // Closes the second list with nothing chosen, so the one call from the first choice stays the
    // only one.
    await user.keyboard("{Escape}");
    await waitFor(() => expect(onChange).toHaveBeenCalledOnce());
  });
});
