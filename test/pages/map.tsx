/** Maps to use with a real mouse. The part after "#" tells which. */
import "@/components/ro-ru/styles/global.css";
import type { Geometry, Polygon } from "geojson";
import type { Polygon as Drawing } from "leaflet";
import { useState } from "react";
import { createRoot } from "react-dom/client";
import { getFeature, getSnappedLayerData } from "@/components/field/utils";
import { MapControl, Map as MapFrame, useMap, Zoom } from "@/components/map";
import { ClusLayer } from "@/components/map/clus";
import { withMapDrawing } from "@/components/map/drawing";
import { ToastHost } from "@/components/ro-ru/toast";
import { type CircleFeature, mapUtils } from "@/lib/map";

/** Its west half lies west of the map's middle. */
const field: Polygon = {
  type: "Polygon",
  coordinates: [
    [
      [-93.4546, 42.0164],
      [-93.4546, 42.0236],
      [-93.45, 42.0236],
      [-93.45, 42.0164],
      [-93.4546, 42.0164],
    ],
  ],
};

const clipToField = (layer: Drawing) =>
  getSnappedLayerData(7, layer, "Crop area is restricted to the crop's field", field);

const Editor = withMapDrawing(({ points }) => <output aria-label="Points">{points}</output>);

const DrawingPage = ({ isCrop }: { isCrop: boolean }) => {
  const map = useMap();
  const [geometry, setGeometry] = useState<Geometry | null>(null);
  const [circle, setCircle] = useState<CircleFeature>();
  const [isOpen, setOpen] = useState(true);
  const keep = (shape: Geometry | null, circleFeature?: CircleFeature) => {
    setGeometry(shape);
    setCircle(circleFeature);
  };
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

const view = { center: [42.02, -93.45] as [number, number], zoom: 15, ignoreLocation: true };

const pages: Record<string, React.ReactNode> = {
  "#draw": <DrawingPage isCrop={false} />,
  "#crop": <DrawingPage isCrop />,
  "#pick": <PickingPage />,
};

createRoot(document.getElementById("layout")!).render(
  <>
    <ToastHost />
    <MapFrame defaultValue={view} style={{ height: "100vh" }}>
      <Zoom style={{ position: "absolute", left: 10, top: 10 }} />
      {pages[window.location.hash]}
    </MapFrame>
  </>,
);
