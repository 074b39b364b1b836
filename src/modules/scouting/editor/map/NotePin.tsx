/*
 * Keeps one draggable Leaflet marker in step with the point it is given, and reports where a drag
 * ends.
 */
import type { Point } from "geojson";
import { Icon, Marker } from "leaflet";
import { useEffect, useEffectEvent, useState } from "react";
import { Layer } from "@/components/map";
import { toPoint } from "./toPoint";

interface NotePinProps {
  point: Point;
  onMove: (point: Point) => void;
}

/**
 * GeoJSON puts longitude first, Leaflet latitude.
 */
const createPin = ({ coordinates: [lng, lat] }: Point) =>
  new Marker([lat, lng], {
    autoPan: true,
    draggable: true,
    icon: new Icon({
      className: "layer-info",
      iconSize: [20, 20],
      iconUrl: "/images/map/scouting.png",
    }),
  });

/** The place of the note, which can be dragged to another. */
export const NotePin = ({ onMove, point }: NotePinProps) => {
  // Made once, so later points move this marker rather than replace it.
  const [pin] = useState(() => createPin(point));
  const [lng, lat] = point.coordinates;
  const tell = useEffectEvent(() => onMove(toPoint(pin.getLatLng())));

  useEffect(() => {
    const move = () => tell();
    pin.on("dragend", move);
    return () => void pin.off("dragend", move);
  }, [pin]);
  // Depends on the numbers, so a new object with equal coordinates does nothing.
  useEffect(() => void pin.setLatLng([lat, lng]), [lat, lng, pin]);

  return <Layer layer={pin} />;
};
