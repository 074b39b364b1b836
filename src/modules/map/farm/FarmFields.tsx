/*
 * Draws the fields as one Leaflet layer, and a card for the field that the pointer or a finger has
 * chosen. The layer is made once and reports through callbacks; later crops and fields reach it by
 * `updateCrops`. State holds the open card, while a ref holds the one that was open when the press
 * began, because entering a field may open its card before the click is judged.
 */
import type { LatLng, LeafletMouseEvent } from "leaflet";
import { useEffect, useRef, useState } from "react";
import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";
import type { CropMutation } from "@/components/crop";
import { FieldMapLayers } from "@/components/field/layers";
import { Layer, useMap } from "@/components/map";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { MAP_SELECTION } from "@/lib/metrics";
import { FieldPopup } from "./FieldPopup";
import { canHover } from "./popupOptions";

interface FarmFieldsProps extends Pick<CropMutation, "createCrop"> {
  crops: FieldCropFragment[];
  fields: BasicFieldFragment[];
  hasFailed: boolean;
  loading: boolean;
}

interface OpenCard {
  fieldId: number;
  place: LatLng;
}

const noLook = { opacity: "", transition: "" };

/**
 * Searches upwards, since the badge holds a picture and that is what the pointer hits.
 */
const isNote = (target: EventTarget | null) =>
  target instanceof Element && target.closest(".js-note-badge") !== null;

const openField = (fieldId: number) => {
  History.navigate(addressOf.field(fieldId), { trigger: true });
  MAP_SELECTION.track();
};

/** The farm's fields. The pointer opens a field's card, and a click its page. */
export const FarmFields = ({ createCrop, crops, fields, hasFailed, loading }: FarmFieldsProps) => {
  const map = useMap();
  const [card, setCard] = useState<OpenCard>();
  /** Fingers don't hover: their first tap on a field opens its card, the next one its page. */
  const pressed = useRef<{ isFinger: boolean; cardId?: number }>({ isFinger: false });

  const closeUnlessUsed = (target: EventTarget | null) => {
    // No target at all counts as ground too, as when the pointer leaves the window. The card
    // itself is not ground, so the pointer can move onto it without closing it.
    const isGround = !target || target === map.getContainer() || target === map.getPathRoot();
    if ((isGround && canHover()) || isNote(target)) setCard(undefined);
  };

  // The callbacks are those of the first render. They stay right because they reach the open card
  // only through the setter and the ref, never through `card`.
  const [layer] = useState(
    () =>
      new FieldMapLayers(
        { crops, fields },
        {
          // Returning the same object for a field that is already open lets React skip the update.
          onEnter: (fieldId, place) =>
            setCard((open) => (open?.fieldId === fieldId ? open : { fieldId, place })),
          onLeave: closeUnlessUsed,
          onPress: (fieldId) => {
            // A finger's first tap on field 7 finds no `cardId` and opens no page; the second
            // finds 7 and does. A mouse goes straight to the page.
            const { isFinger, cardId } = pressed.current;
            if (!isFinger || cardId === fieldId) openField(fieldId);
          },
        },
      ),
  );
  // Until the crops of another year have come the map shows those of the former, and pales.
  useEffect(() => {
    const pane = map.getPane("overlayPane");
    // Paling waits 0.3 seconds, so a year that loads sooner causes no flicker.
    const look = loading ? { opacity: "0.5", transition: "opacity 0.2s 0.3s" } : noLook;
    if (pane) Object.assign(pane.style, look);
    if (!loading) layer.updateCrops({ crops, fields });
  }, [crops, fields, layer, loading, map]);

  const cardId = card?.fieldId;
  useEffect(() => {
    const container = map.getContainer();
    const remember = ({ pointerType, target }: PointerEvent) => {
      pressed.current = { cardId, isFinger: pointerType !== "mouse" };
      if (isNote(target)) setCard(undefined);
    };
    // Listens in the capture phase, to hear the press before anything deeper in the map can stop
    // it.
    container.addEventListener("pointerdown", remember, true);
    return () => container.removeEventListener("pointerdown", remember, true);
  }, [cardId, map]);

  useEffect(() => {
    const closeByClick = ({ originalEvent }: LeafletMouseEvent) => {
      // A click on a field or a marker has another target and closes nothing here.
      if (originalEvent.target === map.getContainer()) setCard(undefined);
    };
    map.on("click", closeByClick);
    return () => {
      map.off("click", closeByClick);
    };
  }, [map]);

  // A field that has left the list takes its card along, even while `card` still names it.
  const field = fields.find(({ id }) => id === cardId);
  return (
    <>
      <Layer layer={layer} />
      {card && field && (
        <FieldPopup
          key={field.id}
          createCrop={createCrop}
          field={field}
          fieldCrops={crops.filter((crop) => crop.field.id === field.id)}
          hasFailed={hasFailed}
          loading={loading}
          onLeave={closeUnlessUsed}
          onOpen={() => openField(field.id)}
          place={card.place}
        />
      )}
    </>
  );
};
