import type { Feature } from "geojson";
import type { Map as LeafletMap } from "leaflet";
import { notify } from "@/lib/channel";
import { GeoJsonLayer, intersectStyle } from "@/lib/map";

export const NOTICE_TIME = 2000;

interface Highlight {
  message?: string;
  temporaryFeatures?: Feature[];
}

/** Shows a notice with the shapes that it speaks of, in red, then goes on. Returns how to stop early. */
export const highlightTemporaryLayers = <Data extends Highlight>(
  data: Data,
  map: LeafletMap,
  onFinish: (data: Data) => void,
): (() => void) => {
  const { message, temporaryFeatures = [] } = data;
  if (message) notify(message);

  // A click on them is meant for the shape below, which may be given up by it.
  const layers = temporaryFeatures.map((feature) =>
    new GeoJsonLayer({ feature, style: { ...intersectStyle, interactive: false } }).addTo(map),
  );
  const stop = () => {
    clearTimeout(timer);
    for (const layer of layers) layer.removeFrom(map);
  };
  const timer = setTimeout(() => {
    stop();
    onFinish(data);
  }, NOTICE_TIME);
  return stop;
};
