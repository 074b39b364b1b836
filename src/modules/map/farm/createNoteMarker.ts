import { DivIcon, type LatLngTuple, Marker } from "leaflet";

const BOX_SIZE = 30;

const createPicture = (isLarge: boolean): HTMLElement => {
  const picture = document.createElement("img");
  const width = isLarge ? 36 : 16;
  picture.alt = "Note";
  picture.src = isLarge ? "/images/icons/map-note-icon.png" : "/images/map/scouting.png";
  if (!isLarge) picture.className = "layer-info";
  // In the middle of its box, which may be narrower.
  Object.assign(picture.style, { marginLeft: `${(BOX_SIZE - width) / 2}px`, width: `${width}px` });
  return picture;
};

/** Marks where a note was written, larger on a near map. */
export const createNoteMarker = (place: LatLngTuple, isLarge: boolean): Marker =>
  new Marker(place, {
    icon: new DivIcon({
      className: "js-note-badge",
      html: createPicture(isLarge),
      iconAnchor: [BOX_SIZE / 2, 5],
      iconSize: [BOX_SIZE, BOX_SIZE],
    }),
  });
