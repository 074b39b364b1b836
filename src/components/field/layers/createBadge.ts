/*
 * Makes a map marker that shows the first letter of a name as a capital and ignores mouse and
 * keyboard.
 */
import { DivIcon, type LatLngExpression, Marker } from "leaflet";
import { getCropColorClass } from "@/components/ro-ru/colors";
import "./badge.css";

/**
 * Counts pixels. Half of it, 15, anchors the icon by its middle instead of its corner.
 */
const SIZE = 30;

/** A field's initial, in the middle of its land. */
export const createBadge = (name: string, place: LatLngExpression): Marker => {
  const letter = document.createElement("span");
  letter.textContent = name.charAt(0).toUpperCase();
  const icon = new DivIcon({
    className: `map-badge ${getCropColorClass("gray")}`,
    html: letter,
    iconAnchor: [SIZE / 2, SIZE / 2],
    iconSize: [SIZE, SIZE],
  });
  return new Marker(place, { icon, interactive: false, keyboard: false });
};
