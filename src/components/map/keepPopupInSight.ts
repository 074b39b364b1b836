import type { Popup } from "leaflet";
import { clamp } from "lodash-es";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { below } = kitStyleSheet.create({
  below: {
    bottom: "auto !important",
    // Under the badge or marker of the place.
    top: "2.5rem",
    "& .leaflet-popup-tip-container": { bottom: "100%", marginBottom: -1, transform: "scaleY(-1)" },
  },
});

/** Counts the pixels that the controls take at the top of a map. */
const CONTROLS_HEIGHT = 64;
/** Counts pixels from the tip of a popup to its corner. */
const SHORTEST_SIDE = 24;

/**
 * Brings a popup into sight on a map that doesn't move for it: below its place where there is no room
 * above, and away from the sides.
 */
export const keepPopupInSight = (popup: Popup, map: HTMLElement): void => {
  const element = popup.getElement();
  const content = element?.querySelector<HTMLElement>(".leaflet-popup-content-wrapper");
  if (!element || !content) return;
  const belowClass = kitStyleSheet.css(below);
  element.classList.remove(belowClass);
  content.style.transform = "";
  const box = element.getBoundingClientRect();
  const frame = map.getBoundingClientRect();

  const isCovered = box.top < frame.top + CONTROLS_HEIGHT;
  const hasRoomBelow = box.bottom < (frame.top + frame.bottom) / 2;
  if (isCovered && hasRoomBelow) element.classList.add(belowClass);

  const hidden = Math.max(frame.left - box.left, 0) + Math.min(frame.right - box.right, 0);
  const reach = box.width / 2 - SHORTEST_SIDE;
  if (hidden) content.style.transform = `translateX(${clamp(hidden, -reach, reach)}px)`;
};
