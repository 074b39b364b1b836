export { Bounds } from "./Bounds";
export { GeocoderSearch } from "./GeocoderSearch";
export { Layer } from "./Layer";
export { Locate } from "./Locate";
export { MapCanvas as Map, type MapListener } from "./MapCanvas";
export { useMap } from "./MapContext";
export { MapControl } from "./MapControl";
export { MapPopup } from "./MapPopup";
export { Zoom } from "./Zoom";
