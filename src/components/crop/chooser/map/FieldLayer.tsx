/*
 * Draws field outlines on the Leaflet map, outside React's own tree, and keeps them in step with
 * the selection through effects. One effect makes the shapes and another restyles the marked ones
 * and sets pins on them, both working on the same map of shapes by field id. A press on a shape
 * either toggles the field's single crop or opens a popup with the list of its crops.
 */
import { DivIcon, GeoJSON, Marker, type PopupOptions } from "leaflet";
import { keyBy } from "lodash-es";
import { useEffect, useEffectEvent, useMemo, useRef, useState } from "react";
import type {
  ChooserFieldCropFragment,
  ChooserFieldFragment,
} from "@/collection/graphql/generated";
import { MapPopup, useMap } from "@/components/map";
import { getCropStylesFromColor } from "@/components/ro-ru/colors";
import { toLatLng } from "@/lib/map";
import { CropSelectionPopup } from "./CropSelectionPopup";

interface FieldLayerProps {
  chosenIds: ReadonlySet<number>;
  fieldCrops: readonly ChooserFieldCropFragment[];
  fields: readonly ChooserFieldFragment[];
  onToggle: (cropId: number) => void;
}

const getStyle = ({ crops }: ChooserFieldFragment, isMarked: boolean) => {
  // The first crop alone gives the colour, even where a field has several. A field with no crops
  // is drawn from black.
  const { fill, stroke } = getCropStylesFromColor(crops[0]?.commodity.color ?? "black");
  return {
    color: isMarked ? "#fff" : stroke,
    fillColor: fill,
    fillOpacity: 0.8,
    opacity: isMarked ? 0.8 : 1,
    weight: isMarked ? 4 : 1,
  };
};

const pinDrawing = `<svg width="27" height="41" viewBox="0 0 27 41" aria-hidden="true">
  <ellipse cx="13.5" cy="37" rx="9" ry="3.5" opacity="0.15"/>
  <path fill="#454545" stroke="rgba(0,0,0,0.25)" d="M13.5 37C13 32 .5 24 .5 13.5a13 13 0 0 1 26 0C26.5 24 14 32 13.5 37Z"/>
  <circle cx="13.5" cy="13.5" r="5.5" fill="#fff"/>
</svg>`;

/**
 * The anchor is the tip of the pin in the drawing, at 13.5 across and 37 down of a 27 by 41 image.
 * If the drawing changes, anchor and size have to change with it, or the pin points beside the
 * field's middle.
 */
const pinIcon = () =>
  new DivIcon({ className: "", html: pinDrawing, iconAnchor: [13.5, 37], iconSize: [27, 41] });

/** The sums that stand at the top of the map, and take two lines on a phone, cover no crops. */
const popupOptions = { autoPanPaddingTopLeft: [8, 84] } satisfies PopupOptions;

/** All fields of the farm in the colours of their crops. A press on one chooses its crop. */
export const FieldLayer = ({ chosenIds, fieldCrops, fields, onToggle }: FieldLayerProps) => {
  const map = useMap();
  const shapes = useRef(new Map<number, GeoJSON>());
  const [openField, setOpenField] = useState<ChooserFieldFragment>();
  const place = useMemo(() => toLatLng(openField?.centroid), [openField]);

  // The shapes get their click handler once, when they are drawn. As an effect event it still
  // calls the latest onToggle, without making that a reason to draw all shapes again. A field with
  // one crop toggles it and closes any open list; one with three opens its list, and a second
  // press on it closes that.
  const press = useEffectEvent((field: ChooserFieldFragment) => {
    const [crop, ...others] = field.crops;
    const hasList = others.length > 0;
    setOpenField((open) => (hasList && open !== field ? field : undefined));
    if (crop && !hasList) onToggle(crop.id);
  });

  // This effect has to stand before the marking one, since effects run in order and the shapes
  // must exist before they can be marked. When the fields change, its cleanup also runs first and
  // empties the map, so the other cleanup may find no shape to restyle.
  useEffect(() => {
    const drawn = shapes.current;
    for (const field of fields) {
      // A field stored as a point has no land to press.
      if (!field.geometry || field.geometry.type === "Point") continue;
      const shape = new GeoJSON(field.geometry, { style: getStyle(field, false) });
      shape.on("click", () => press(field));
      drawn.set(field.id, shape.addTo(map));
    }
    return () => {
      for (const shape of drawn.values()) shape.remove();
      drawn.clear();
    };
  }, [fields, map]);

  // Only the marked fields are drawn differently.
  useEffect(() => {
    const isMarked = (field: ChooserFieldFragment) =>
      field === openField || field.crops.some(({ id }) => chosenIds.has(id));
    const marked = fields.filter(isMarked);
    const pins = marked.flatMap((field) => {
      shapes.current.get(field.id)?.setStyle(getStyle(field, true)).bringToFront();
      const middle = toLatLng(field.centroid);
      // A field without a drawn shape, such as one stored as a point, gets no pin either.
      if (!middle || !shapes.current.has(field.id)) return [];
      return new Marker(middle, { icon: pinIcon(), interactive: false, keyboard: false }).addTo(
        map,
      );
    });
    return () => {
      for (const field of marked) shapes.current.get(field.id)?.setStyle(getStyle(field, false));
      for (const pin of pins) pin.remove();
    };
  }, [chosenIds, fields, map, openField]);

  useEffect(() => {
    if (!openField) return;
    // The pointer goes down before the click arrives. Were the list closed here for a press on its
    // own field, the click would then find it closed and open it again.
    const closeFromOutside = ({ target }: Event) => {
      // A press on one of the map's fields closes the list by itself.
      if (!(target instanceof Element) || target.closest("path, .leaflet-popup")) return;
      setOpenField(undefined);
    };
    document.body.addEventListener("pointerdown", closeFromOutside);
    return () => document.body.removeEventListener("pointerdown", closeFromOutside);
  }, [openField]);

  if (!openField || !place) return null;
  // The popup shows the crops as fieldCrops has them, in the field's order; a crop that is not in
  // there is left out.
  const cropsById = keyBy(fieldCrops, "id");
  return (
    <MapPopup key={openField.id} options={popupOptions} place={place}>
      <CropSelectionPopup
        chosenIds={chosenIds}
        crops={openField.crops.flatMap(({ id }) => cropsById[id] ?? [])}
        onToggle={onToggle}
      />
    </MapPopup>
  );
};
