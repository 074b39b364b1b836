/*
 * Puts the field outlines on the surrounding Leaflet map and reports a click as the field's id
 * with the clicked point. It renders no elements of its own.
 */
import type { Point } from "geojson";
import type { LeafletMouseEvent } from "leaflet";
import { useEffect, useEffectEvent } from "react";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { useMap } from "@/components/map";
import { GeoJsonLayer, getFeature, takeOffLayer } from "@/lib/map";
import { toPoint } from "./toPoint";

interface ClickableFieldsProps {
  fields: readonly BasicFieldFragment[];
  /** Hears where a field was clicked. */
  onClick: (place: { fieldId: number; geometry: Point }) => void;
}

const style = { color: "#fff", fillColor: "#fff", fillOpacity: 0.1, weight: 2 };

/** The outlines of the farm's fields. */
export const ClickableFields = ({ fields, onClick }: ClickableFieldsProps) => {
  const map = useMap();
  // An effect event sees the latest onClick without being a dependency, so a new handler doesn't
  // rebuild the layer.
  const click = useEffectEvent(({ latlng, target }: LeafletMouseEvent) =>
    onClick({ fieldId: target.feature.properties.id, geometry: toPoint(latlng) }),
  );

  // When fields or map change, the old layer is taken off before the new one is added.
  useEffect(() => {
    const layer = new GeoJsonLayer({ geometry: { features: fields.map(getFeature) }, style });
    layer.addEvents({ click: (event) => click(event) });
    map.addLayer(layer);
    return () => takeOffLayer(map, layer);
  }, [fields, map]);
  return null;
};
