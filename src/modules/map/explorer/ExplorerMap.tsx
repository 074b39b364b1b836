import type { Geometry } from "geojson";
import type { LatLngBounds } from "leaflet";
import { type CSSProperties, type ReactNode, useMemo, useState } from "react";
import { Map as MapFrame, type MapListener } from "@/components/map";
import { useViewType } from "@/hooks";
import { type MapOptions, mapUtils } from "@/lib/map";

interface ExplorerMapProps {
  geometry: Geometry;
  backdrop: boolean;
  children: ReactNode;
}

/** Around the field, as a share of its size. */
const MARGIN = 0.6;
/** Counts metres around a field that is only a point. */
const POINT_SIZE = 800;

const style: CSSProperties = { flex: 1, minHeight: 0 };

/** The land that can be seen. On a phone the controls cover its upper half, so the field lies below. */
const getMaxBounds = (geometry: Geometry, isMobile: boolean): LatLngBounds => {
  const field = mapUtils.getMaxBounds(geometry);
  const { lat, lng } = field.getCenter();
  if (geometry.type === "Point") return field.getCenter().toBounds(POINT_SIZE);
  const bounds = field.pad(MARGIN);
  if (!isMobile) return bounds;

  const height = field.getNorth() - field.getSouth();
  const width = (field.getEast() - field.getWest()) * Math.cos((lat * Math.PI) / 180);
  const size = Math.max(height, width);
  return bounds.extend([lat - size, lng]).extend([lat + 2.6 * size, lng]);
};

/** A map that can't be moved away from its field, and goes along to another. */
export const ExplorerMap = ({ geometry, ...map }: ExplorerMapProps) => {
  const isMobile = useViewType() === "mobile";
  const maxBounds = useMemo(() => getMaxBounds(geometry, isMobile), [geometry, isMobile]);
  const [shownBounds, setShownBounds] = useState(maxBounds);
  const [mapValue, setMapValue] = useState<MapOptions>({ maxBounds, zoomControl: false });
  const [on] = useState<readonly MapListener[]>(() => [
    [
      "move",
      ({ target }) =>
        setMapValue((value) => ({ ...value, center: target.getCenter(), zoom: target.getZoom() })),
    ],
  ]);

  if (!maxBounds.equals(shownBounds)) {
    setShownBounds(maxBounds);
    setMapValue({ center: maxBounds.getCenter(), maxBounds, zoom: null });
  }
  return <MapFrame {...map} on={on} style={style} value={mapValue} />;
};
