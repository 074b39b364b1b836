import type { PopupOptions } from "leaflet";

/** Fingers leave nothing: what they have opened stays until they tap elsewhere, also when the map moves. */
export const canHover = () => !window.matchMedia("(hover: none)").matches;

/** Suits all that opens over the farm. The hand that points at things must not lose them. */
export const getPopupOptions = (ownOptions: PopupOptions): PopupOptions => ({
  // Who can't point taps, and wants to see all of it.
  autoPan: !canHover(),
  // Room for the controls above, and for a phone's menu below.
  autoPanPaddingBottomRight: [8, 80],
  autoPanPaddingTopLeft: [8, 116],
  className: "map-popup",
  maxWidth: 250,
  minWidth: 200,
  ...ownOptions,
});
