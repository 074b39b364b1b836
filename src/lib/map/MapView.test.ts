/*
 * Checks a map's first view, its search marker, the watch on the user's position, its backdrop and
 * its removal. The browser's geolocation and the phone's are both replaced by mocks, and isNative
 * chooses between them. Tests drive the map by firing the events it listens for, then read its
 * markers, its container or the calls the mocks received.
 */
import { type LatLng, Marker, TileLayer } from "leaflet";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { type MapOptions, MapView } from "./MapView";

/**
 * Calls to vi.mock are moved above the imports, so what its factory uses must be hoisted as well.
 */
const phone = vi.hoisted(() => ({
  isNative: vi.fn(() => false),
  geolocationWatchPosition: vi.fn(),
  geolocationClearWatch: vi.fn(),
}));
vi.mock("@/mobile", () => phone);

/**
 * The 7 is the watch's id, which a later test expects to see handed to clearWatch.
 */
const watchPosition = vi.fn(() => 7);
const clearWatch = vi.fn();
vi.stubGlobal("navigator", { ...navigator, geolocation: { watchPosition, clearWatch } });

const createMap = (options?: MapOptions) => {
  const container = document.createElement("div");
  // The page has no layout here, and the map asks for its size.
  Object.defineProperties(container, { clientWidth: { value: 512 }, clientHeight: { value: 512 } });
  document.body.append(container);
  return new MapView(container, options);
};

const getMarkers = (map: MapView) => {
  const positions: LatLng[] = [];
  map.eachLayer((layer) => layer instanceof Marker && positions.push(layer.getLatLng()));
  return positions;
};

beforeEach(() => {
  vi.clearAllMocks();
  // Clearing the mocks forgets their calls but not their return values, so the phone test's true
  // has to be undone here.
  phone.isNative.mockReturnValue(false);
});

describe("the first view", () => {
  const field: MapOptions["maxBounds"] = [
    [41.5, -93.6],
    [41.51, -93.59],
  ];
  // The bounds are 0.01 degrees each way. In a container of 512 pixels they take about 233 by 311
  // at zoom 15, but about 622 in height at zoom 16, so 15 is the closest that fits. It is also the
  // lower limit, which lifts the requested 3.
  it.each<[string, MapOptions, number]>([
    ["the smallest zoom without one", {}, 2],
    ["a rounded zoom", { zoom: 4.6 }, 5],
    ["no zoom for one that rounds to 0", { zoom: 0.3 }, 2],
    ["the zoom that fits the maximum bounds", { maxBounds: field }, 15],
    ["no zoom below that", { maxBounds: field, zoom: 3 }, 15],
  ])("takes %s", (_, options, zoom) => {
    const map = createMap(options);
    expect(map.getZoom()).toBe(zoom);
    expect(map.getContainer().dataset.zoom).toBe(`${zoom}`);
  });

  it("keeps its centre within the maximum bounds", () => {
    const { lat, lng } = createMap({ maxBounds: field }).getCenter();
    // Two digits allow a difference of 0.005 degrees, half the side of the bounds.
    expect(lat).toBeCloseTo(41.505, 2);
    expect(lng).toBeCloseTo(-93.595, 2);
  });
});

describe("the place searched for", () => {
  const search = (map: MapView, lat: number) => {
    const location = { lat, lng: -93 };
    map.fire("search:done", {
      bounds: [
        [lat, -93],
        [lat, -93],
      ],
      location,
    });
  };

  it("has one marker, until the search is cleared", () => {
    const map = createMap({ zoom: 5 });
    search(map, 41);
    search(map, 42);
    expect(getMarkers(map)).toMatchObject([{ lat: 42, lng: -93 }]);
    // The second clear finds no marker left and must do no harm.
    map.fire("search:clear").fire("search:clear");
    expect(getMarkers(map)).toEqual([]);
  });
});

describe("the user's position", () => {
  it("is watched once, and marked when known", () => {
    const map = createMap();
    expect(map.getUserLocation()).toBeUndefined();
    // Creating the map has begun the watch already; asking for a position that isn't known yet
    // must not begin another.
    expect(watchPosition).toHaveBeenCalledTimes(1);

    const first = map.updateLocation({ latitude: 41, longitude: -93 });
    // An unchanged position gives back the very same object, while a new one leaves a single
    // marker at the new place.
    expect(map.updateLocation({ latitude: 41, longitude: -93 })).toBe(first);
    map.updateLocation({ latitude: 42, longitude: -93 });
    expect(getMarkers(map)).toMatchObject([{ lat: 42, lng: -93 }]);
    expect(map.getUserLocation()).toMatchObject({ lat: 42, lng: -93 });
  });

  it("is asked for again after a refusal", () => {
    const map = createMap();
    // Code 1 is the Geolocation API's refusal of permission. The watch is given up, so that the
    // next request can begin a new one.
    map.fire("locationerror", { code: 1 });
    expect(clearWatch).toHaveBeenCalledWith(7);
    map.getUserLocation();
    expect(watchPosition).toHaveBeenCalledTimes(2);
  });

  it("is no longer watched on a phone once the map is gone, however late the watch begins", async () => {
    phone.isNative.mockReturnValue(true);
    // Kept outside the promise, so that the test decides when the phone hands over the watch's id.
    let resolve = (_id: string) => {};
    phone.geolocationWatchPosition.mockReturnValue(
      new Promise<string>((begin) => {
        resolve = begin;
      }),
    );
    const map = createMap();
    const updateLocation = vi.spyOn(map, "updateLocation");
    const [, report] = phone.geolocationWatchPosition.mock.calls[0];

    // The order matters: the map goes before the id is known, so the watch can't be cleared yet. A
    // position that arrives in between must be ignored, and the clearing has to follow once the id
    // is there.
    map.remove();
    report({ coords: { latitude: 41, longitude: -93 } });
    resolve("watch 1");
    await vi.waitFor(() => expect(phone.geolocationClearWatch).toHaveBeenCalledWith("watch 1"));
    expect(updateLocation).not.toHaveBeenCalled();
  });

  it("can be ignored", () => {
    createMap({ ignoreLocation: true });
    expect(watchPosition).not.toHaveBeenCalled();
  });
});

it("darkens its ground below pale data, and lights it again", () => {
  const map = createMap();
  const ground = new TileLayer("/tiles/{z}").addTo(map);
  map.toggleBackdrop(true);
  expect(map.getContainer().style.backgroundColor).toBe("rgb(46, 49, 56)");
  expect(ground.options.opacity).toBe(0.3);
  map.toggleBackdrop(false);
  // An empty inline colour lets the style sheet decide again.
  expect(map.getContainer().style.backgroundColor).toBe("");
  expect(ground.options.opacity).toBe(1);
});

it("leaves nothing behind on the page", () => {
  const map = createMap();
  const resize = vi.spyOn(map, "resize");
  const container = map.getContainer();
  map.remove();
  window.dispatchEvent(new Event("resize"));
  expect(resize).not.toHaveBeenCalled();
  // The container still exists after the removal, but the map's own elements are gone from it.
  expect(container.childElementCount).toBe(0);
});
