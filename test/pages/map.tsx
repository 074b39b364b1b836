/** Maps to use with a real mouse. The part after "#" tells which. */
import "@/components/ro-ru/styles/global.css";
import "@/lib/scripts/registerScriptLoading";
import type { Geometry, Polygon } from "geojson";
import { type Polygon as Drawing, latLngBounds } from "leaflet";
import { type ReactNode, useEffect, useState } from "react";
import { createRoot } from "react-dom/client";
import { getCropLayer, getFeature, getSnappedLayerData } from "@/components/field/utils";
import { Layer, MapControl, Map as MapFrame, useMap, Zoom } from "@/components/map";
import { ClusLayer } from "@/components/map/clus";
import { withMapDrawing } from "@/components/map/drawing";
import { ToastHost } from "@/components/ro-ru/toast";
import { type CircleFeature, mapUtils, Yield } from "@/lib/map";

/** It ends in the middle of the map. */
const field: Polygon = {
  type: "Polygon",
  coordinates: [
    [
      [-93.46, 42.0164],
      [-93.46, 42.0236],
      [-93.45, 42.0236],
      [-93.45, 42.0164],
      [-93.46, 42.0164],
    ],
  ],
};

/**
 * The 7 is the id that `DrawingPage` gives its feature, and the text is the message for a shape
 * that leaves the field.
 */
const clipToField = (layer: Drawing) =>
  getSnappedLayerData(7, layer, "Crop area is restricted to the crop's field", field);

/**
 * Wrapped once, outside any component: wrapping during a render would make a new component type
 * each time, and React would remount the editor.
 */
const Editor = withMapDrawing(({ points }) => <output aria-label="Points">{points}</output>);

const DrawingPage = ({ isCrop }: { isCrop: boolean }) => {
  const map = useMap();
  const [geometry, setGeometry] = useState<Geometry | null>(null);
  const [circle, setCircle] = useState<CircleFeature>();
  const [isOpen, setOpen] = useState(true);
  // Both parts are replaced together. A shape reported without a circle therefore clears the
  // earlier circle, and the radius shown falls back to 0.
  const keep = (shape: Geometry | null, circleFeature?: CircleFeature) => {
    setGeometry(shape);
    setCircle(circleFeature);
  };
  // Closing removes only the editor. The geometry and circle stay in this component, so an editor
  // opened again starts from the shape drawn before.
  return (
    <MapControl position="bottom" style={{ background: "#fff", gap: 16, zIndex: 2 }}>
      {isOpen && (
        <Editor
          map={map}
          feature={getFeature({ geometry, geometricCircumference: circle, id: 7 })}
          onChange={keep}
          sanitizeLayer={isCrop ? clipToField : undefined}
        />
      )}
      <output aria-label="Acres">{mapUtils.calculateAcreage(geometry)}</output>
      <output aria-label="Radius">{Math.round(circle?.properties?.radius ?? 0)}</output>
      <button type="button" style={{ pointerEvents: "auto" }} onClick={() => setOpen(!isOpen)}>
        {isOpen ? "Close" : "Open"}
      </button>
    </MapControl>
  );
};

/**
 * Nothing selected is 0 parts, a MultiPolygon has one for each of its polygons, and any other
 * geometry is 1.
 */
const getParts = (geometry: Geometry | null) => {
  if (!geometry) return 0;
  return geometry.type === "MultiPolygon" ? geometry.coordinates.length : 1;
};

const PickingPage = () => {
  const [geometry, setGeometry] = useState<Geometry | null>(null);
  return (
    <>
      <ClusLayer
        geometry={geometry}
        onEdit={() => setGeometry(null)}
        onSelect={setGeometry}
        sanitizeLayer={() => ({})}
      />
      <MapControl position="bottom" style={{ background: "#fff", gap: 16 }}>
        <output aria-label="Acres">{mapUtils.calculateAcreage(geometry)}</output>
        <output aria-label="Parts">{getParts(geometry)}</output>
      </MapControl>
    </>
  );
};

/** A piece of land with a side that bends as a creek does, in shares of a square mile. */
const createLand = (west: number, south: number, from: number, to: number): Polygon => {
  // Sixteen points climb the east side from `south` to `south + 0.012`, as 15 steps of 0.0008 make
  // 0.012, which is the latitude of the north corner. The sine moves each point by at most 0.02 of
  // the width.
  const bend = Array.from({ length: 16 }, (_, at) => [
    west + 0.018 * (to + 0.02 * Math.sin(at)),
    south + 0.0008 * at,
  ]);
  // A GeoJSON ring has to end on the position it starts with, so the first point is used twice.
  const [first] = bend;
  const corner = west + 0.018 * from;
  return {
    type: "Polygon",
    coordinates: [[...bend, [corner, south + 0.012], [corner, south], first]],
  };
};

/** As many fields as the largest farms have. Some grow two crops, side by side or one after the other. */
const createFarm = (size: number) =>
  Array.from({ length: size }, (_, id) => {
    // Forty fields make a row: id 85 lands in column 5 of row 2, at -93.7025 and 41.879. The steps
    // are larger than a field's greatest width and height, so neighbours never overlap.
    const [west, south] = [-93.8 + (id % 40) * 0.0195, 41.85 + Math.floor(id / 40) * 0.0145];
    const whole = createLand(west, south, 0, 0.95);
    // The west half bends out to 0.52 at most and the east half begins at 0.55, which leaves a gap
    // between them.
    const halves = [createLand(west, south, 0, 0.5), createLand(west, south, 0.55, 0.95)];
    // Of four fields in a row, two have one crop, the third has two side by side, and the fourth
    // has two on the same land. So 1200 fields carry 1800 crops.
    const areas = [[whole], [whole], halves, [whole, whole]][id % 4];
    // A field has at most two crops, so doubling its id keeps theirs unique: field 3 gets 10006
    // and 10007.
    const fieldCrops = areas.map((geometry, at) => ({
      id: 10_000 + 2 * id + at,
      geometry,
      commodity: { color: at ? "yellow" : "green" },
      field: { id },
    }));
    return { field: { id, geometry: whole }, fieldCrops };
  });

const FarmPage = ({ size }: { size: number }) => {
  const map = useMap();
  useEffect(() => {
    const farm = createFarm(size);
    // Set after the farm is made, so that the measure "drawing" covers only building the layers
    // and adding them to the map.
    performance.mark("data");
    for (const { layer, pattern } of farm.map(getCropLayer)) {
      if (layer) map.addLayer(layer);
      pattern?.addTo(map);
    }
    performance.measure("drawing", "data");
  }, [map, size]);
  return null;
};

/**
 * The corners are those of `field`, so picture and outline cover the same ground. Names ending in
 * "test" are reserved and have no public host, so whoever opens this page has to answer the
 * request for the picture.
 */
const yieldMap = new Yield({
  details: {
    top_left: [-93.46, 42.0236],
    bottom_right: [-93.45, 42.0164],
    url: "https://elsewhere.test/rasters/yield.png",
  },
  field: { geometry: field },
});

const RasterPage = () => {
  const [picture, setPicture] = useState<string>();
  // The thumbnail is drawn once, apart from the layer on the map, and the image has no source
  // until the promise resolves.
  useEffect(() => {
    yieldMap.renderComposite({ width: 140, height: 140 }).then(setPicture);
  }, []);
  return (
    <>
      <Layer layer={yieldMap} />
      <img src={picture} alt="Thumbnail" style={{ position: "absolute", top: 0, zIndex: 1 }} />
    </>
  );
};

/** Its town has a wide outline, and lies at the edge of it. */
const SearchPage = () => {
  const map = useMap();
  // Fires the event by hand, so no search service is needed. The location is the south-east corner
  // of the bounds, whose middle is 42.024 and -93.449, so centring on one or the other gives
  // different views.
  const findTown = () => {
    const location = { lat: 42.022, lng: -93.446 };
    const bounds = latLngBounds([location, [42.026, -93.452]]);
    map.fire("search:done", { bounds, location });
  };
  return (
    <MapControl position="bottom">
      <button type="button" style={{ pointerEvents: "auto" }} onClick={findTown}>
        Find the town
      </button>
    </MapControl>
  );
};

const view = { center: [42.02, -93.45] as [number, number], zoom: 15, ignoreLocation: true };

/**
 * The hash is read when `MapPage` renders and nothing listens for changes, so another page needs a
 * reload. An unknown hash shows the bare map with its zoom buttons.
 */
const pages: Record<string, ReactNode> = {
  "#draw": <DrawingPage isCrop={false} />,
  "#crop": <DrawingPage isCrop />,
  "#pick": <PickingPage />,
  "#raster": <RasterPage />,
  "#search": <SearchPage />,
  "#farm": <FarmPage size={1200} />,
};

const MapPage = () => (
  <MapFrame defaultValue={view} style={{ height: "100vh" }}>
    <Zoom style={{ position: "absolute", left: 10, top: 10 }} />
    {pages[window.location.hash]}
  </MapFrame>
);

const nextFrame = () => new Promise(requestAnimationFrame);

/** Opens and closes a map as often as asked, as somebody does who works all day. */
const ReopeningPage = () => {
  const [isOpen, setOpen] = useState(false);
  const [count, setCount] = useState(0);
  // Waiting for frames keeps React from merging the opening and closing into one update, and gives
  // the map two frames to start. The count rises only after the whole round, so a test can wait
  // for it: 10 and then 100 shows 110.
  const reopen = async (times: number) => {
    for (let time = 0; time < times; time++) {
      setOpen(true);
      await nextFrame();
      await nextFrame();
      setOpen(false);
      await nextFrame();
    }
    setCount((earlier) => earlier + times);
  };
  return (
    <>
      <button type="button" onClick={() => reopen(10)}>
        Reopen 10 times
      </button>
      <button type="button" onClick={() => reopen(100)}>
        Reopen 100 times
      </button>
      <output aria-label="Count">{count}</output>
      {isOpen && (
        <MapFrame defaultValue={view} style={{ height: "80vh" }}>
          <DrawingPage isCrop={false} />
          <FarmPage size={50} />
        </MapFrame>
      )}
    </>
  );
};

// `ReopeningPage` stands outside `MapPage` because it has to create and remove the map frame
// itself.
createRoot(document.getElementById("layout")!).render(
  <>
    <ToastHost />
    {window.location.hash === "#reopen" ? <ReopeningPage /> : <MapPage />}
  </>,
);
