import { type LatLngExpression, Popup, type PopupOptions } from "leaflet";
import { type ReactNode, useEffectEvent, useLayoutEffect, useState } from "react";
import { createPortal } from "react-dom";
import { keepPopupInSight } from "./keepPopupInSight";
import { useMap } from "./MapContext";

interface MapPopupProps {
  place: LatLngExpression;
  /** Those that it opens with. */
  options?: PopupOptions;
  /** Gets the element that the pointer has gone to, if it is still on the page. */
  onLeave?: (target: EventTarget | null) => void;
  children: ReactNode;
}

/** A box that points at a place on the map. Whoever draws it decides when it closes. */
export const MapPopup = ({ place, options, onLeave, children }: MapPopupProps) => {
  const map = useMap();
  const [content] = useState(() => document.createElement("div"));
  const [popup] = useState(
    () => new Popup({ autoClose: false, closeButton: false, closeOnClick: false, ...options }),
  );
  const leave = useEffectEvent(({ relatedTarget }: MouseEvent) => onLeave?.(relatedTarget));

  // It is measured when it opens, so what it shows must stand in it by then.
  useLayoutEffect(() => {
    popup.setLatLng(place).setContent(content).addTo(map);
    const settle = () => {
      if (!popup.options.autoPan) keepPopupInSight(popup, map.getContainer());
    };
    settle();
    map.on("moveend", settle);
    const element = popup.getElement();
    const listener = (event: MouseEvent) => leave(event);
    element?.addEventListener("mouseleave", listener);
    return () => {
      element?.removeEventListener("mouseleave", listener);
      map.off("moveend", settle);
      popup.remove();
    };
  }, [content, map, place, popup]);

  return createPortal(children, content);
};
