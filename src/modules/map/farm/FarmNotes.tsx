import { LayerGroup } from "leaflet";
import { debounce } from "lodash-es";
import { useEffect, useState } from "react";
import { useMap } from "@/components/map";
import { createNoteMarker } from "./createNoteMarker";
import { NotePopup } from "./NotePopup";
import { canHover } from "./popupOptions";
import { useYearNotes } from "./useYearNotes";

/** From the next zoom on a note's marker is large. */
const FAR_ZOOM = 13;
/** Counts milliseconds: a hand needs them on its way from the marker to the note. */
const PATIENCE = 500;

const useIsNear = (): boolean => {
  const map = useMap();
  const [isNear, setNear] = useState(() => map.getZoom() > FAR_ZOOM);
  useEffect(() => {
    const follow = () => setNear(map.getZoom() > FAR_ZOOM);
    follow();
    map.on("zoomend", follow);
    return () => {
      map.off("zoomend", follow);
    };
  }, [map]);
  return isNear;
};

/** The scouting notes of the selected year, each where it was written. The pointer opens them. */
export const FarmNotes = () => {
  const map = useMap();
  const isNear = useIsNear();
  const notes = useYearNotes();
  const [openId, setOpenId] = useState<number>();
  const [closeSoon] = useState(() =>
    debounce(() => {
      const isUsed = document.querySelector(".js-note-badge:hover, .js-note-popup:hover");
      if (canHover() && !isUsed) setOpenId(undefined);
    }, PATIENCE),
  );
  useEffect(() => () => closeSoon.cancel(), [closeSoon]);
  useEffect(() => {
    const close = () => setOpenId(undefined);
    map.on("click", close);
    return () => {
      map.off("click", close);
    };
  }, [map]);

  useEffect(() => {
    const markers = notes.map(({ note, place }) => {
      const open = () => setOpenId(note.id);
      return createNoteMarker(place, isNear).on({
        click: open,
        keypress: open,
        mouseout: closeSoon,
        mouseover: open,
      });
    });
    const layer = new LayerGroup(markers).addTo(map);
    return () => {
      layer.remove();
    };
  }, [closeSoon, isNear, map, notes]);

  const open = notes.find(({ note }) => note.id === openId);
  return open ? <NotePopup key={openId} {...open} onLeave={closeSoon} /> : null;
};
