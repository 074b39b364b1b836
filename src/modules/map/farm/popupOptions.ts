import type { PopupOptions } from "leaflet";

/** Of all that opens over the farm. The hand that points at things must not lose them. */
export const getPopupOptions = (ownOptions: PopupOptions): PopupOptions => ({
  // Who can't point taps, and wants to see all of it.
  autoPan: window.matchMedia("(hover: none)").matches,
  // Room for the controls above, and for a phone's menu below.
  autoPanPaddingBottomRight: [8, 80],
  autoPanPaddingTopLeft: [8, 116],
  className: "map-popup",
  maxWidth: 250,
  minWidth: 200,
  ...ownOptions,
});
