import type { GeoJsonObject } from "geojson";
import {
  type ErrorEvent,
  type GeoJSONOptions,
  GridLayer,
  type LatLng,
  type LatLngBoundsExpression,
  type LatLngExpression,
  GeoJSON as LeafletGeoJSON,
  Map as LeafletMap,
  type MapOptions as LeafletMapOptions,
  type LocationEvent,
  latLng,
  latLngBounds,
  Marker,
} from "leaflet";
import "leaflet/dist/leaflet.css";
import { defaults } from "lodash-es";
import { isNative } from "@/mobile";
import { addAttribution } from "./attribution";
import type { SearchResult } from "./leaflet";
import "./map.css";
import { createLocationIcon, setMarkerPictures } from "./markerIcons";
import { PanningRenderer } from "./PanningRenderer";
import { createBaseLayer } from "./SatelliteLayer";
import { type Coordinates, watchOptions, watchPhonePosition } from "./watchPhonePosition";

export interface MapOptions extends Omit<LeafletMapOptions, "zoom"> {
  /** Rounded; none takes the smallest zoom, at which the maximum bounds just fit. */
  zoom?: number | null;
  /** Shows no imagery below the layers. */
  isLayerOnly?: boolean;
  noAttribution?: boolean;
  /** Doesn't ask for the device's position. */
  ignoreLocation?: boolean;
}

const LOWEST_ZOOM = 2;
/** Is one of the browser's position errors. */
const PERMISSION_DENIED = 1;
const BACKDROP_COLOR = "rgb(46,49,56)";

const getDefaultOptions = () => ({
  attributionControl: false,
  bounceAtZoomLimits: false,
  center: [39.833333, -98.583333],
  maxBounds: latLngBounds([-85, -180], [85, 180]),
  maxZoom: 19,
  // Stripes and hovering rely on vector drawings.
  renderer: new PanningRenderer(),
  // It measures itself, see `resize`.
  trackResize: false,
  zoomControl: !isNative(),
});

const roundZoom = (zoom: unknown) => Math.round(Number(zoom)) || undefined;

const toBounds = (bounds: LatLngBoundsExpression) =>
  Array.isArray(bounds) ? latLngBounds(bounds) : bounds;

/** A map of the farm: its ground, the user's position and the place last searched for. */
export class MapView extends LeafletMap {
  declare private searchMarker?: Marker;
  declare private locationMarker?: Marker;
  declare private stopWatching?: () => void;
  declare private pageEvents: AbortController;

  constructor(element: string | HTMLElement, options: MapOptions = {}) {
    super(element, { ...options, zoom: options.zoom ?? undefined });
  }

  /** Called by the constructor. */
  override initialize(element: string | HTMLElement, options: MapOptions = {}): void {
    const { isLayerOnly = false, ignoreLocation, noAttribution, ...given } = options;
    const { center, zoom, ...viewOptions } = defaults({}, given, getDefaultOptions());
    setMarkerPictures();
    super.initialize(element, viewOptions);
    if (!noAttribution) addAttribution(this);
    this.setOptions({ ...viewOptions, center });
    this.addLayer(createBaseLayer(isLayerOnly));
    this.setView(center, roundZoom(zoom) ?? this.getBoundsZoom(viewOptions.maxBounds));
    this.setData();
    this.keepInPlace();
    this.followPage();
    this.zoomControl?.setPosition("bottomright");

    this.on("search:done", this.setSearchLocation);
    this.on("search:clear", this.removeMarker);
    this.on("moveend", this.setData);
    this.on("locationfound", this.onLocationFound);
    this.on("locationerror", this.onLocationError);
    if (!ignoreLocation) this.getUserLocation();
  }

  /** New limits hold from the next change of view on. */
  setOptions(options: Omit<LeafletMapOptions, "zoom">): LeafletMapOptions {
    Object.assign(this.options, options);
    if (!options.maxBounds) return this.options;

    const maxBounds = toBounds(options.maxBounds);
    this.options.minZoom = LOWEST_ZOOM;
    const minZoom = options.minZoom || this.getBoundsZoom(maxBounds);
    return Object.assign(this.options, { maxBounds, minZoom });
  }

  setData(): void {
    const { lat, lng } = this.getCenter();
    Object.assign(this.getContainer().dataset, { center: `${lat},${lng}`, zoom: this.getZoom() });
  }

  addMarker(latLng: LatLngExpression): void {
    this.searchMarker = new Marker(latLng, { interactive: false }).addTo(this);
  }

  removeMarker(): void {
    this.searchMarker?.remove();
    this.searchMarker = undefined;
  }

  addGeoJsonLayer(
    data: GeoJsonObject | null | undefined,
    options?: GeoJSONOptions,
  ): LeafletGeoJSON | undefined {
    return data ? new LeafletGeoJSON(data, options).addTo(this) : undefined;
  }

  /** Measures the container again; the top left corner of the view stays where it is. */
  resize(): this {
    return this.invalidateSize({ pan: false });
  }

  getPathRoot(): Element | null {
    return this.getPane("overlayPane")?.querySelector("svg") ?? null;
  }

  /** A dark ground lets pale data stand out. */
  toggleBackdrop(backdropOn: boolean): void {
    this.getContainer().style.backgroundColor = backdropOn ? BACKDROP_COLOR : "";
    this.eachLayer((layer) => {
      if (layer instanceof GridLayer) layer.setOpacity(backdropOn ? 0.3 : 1);
    });
  }

  setSearchLocation({ bounds, location }: SearchResult): void {
    this.setView(location, this.getBoundsZoom(bounds));
    this.removeMarker();
    this.addMarker(location);
  }

  override remove(): this {
    this.pageEvents.abort();
    this.eachLayer((layer) => this.removeLayer(layer));
    this.stopWatching?.();
    // Leaflet would still end a running zoom, on a map that has gone.
    this._animatingZoom = false;
    // The drawing tools clean up when they are told that the map goes.
    super.remove();
    return this.off();
  }

  /** The user's position, once known. Until then the device is asked for it. */
  getUserLocation(): LatLng | undefined {
    if (this.locationMarker) return this.locationMarker.getLatLng();
    this.stopWatching ??= this.watchPosition();
    return undefined;
  }

  updateLocation({ latitude, longitude }: Coordinates): LatLng {
    this.locationMarker ??= new Marker([latitude, longitude], {
      icon: createLocationIcon(),
      // A click is meant for the land where the user stands.
      interactive: false,
    }).addTo(this);
    const position = this.locationMarker.getLatLng();
    if (position.lat === latitude && position.lng === longitude) return position;
    return this.locationMarker.setLatLng([latitude, longitude]).getLatLng();
  }

  private watchPosition(): () => void {
    if (isNative()) {
      return watchPhonePosition(({ latitude, longitude }) =>
        this.fire("locationfound", { latlng: latLng(latitude, longitude) }),
      );
    }
    this.locate({ ...watchOptions, watch: true });
    return () => this.stopLocate();
  }

  private onLocationFound({ latlng }: LocationEvent): void {
    this.updateLocation({ latitude: latlng.lat, longitude: latlng.lng });
  }

  /** A refused watch never reports again, but the user may change their mind. */
  private onLocationError({ code }: ErrorEvent): void {
    if (code !== PERMISSION_DENIED) return;
    this.stopWatching?.();
    this.stopWatching = undefined;
  }

  /** The first press gives the focus to the map, which must not scroll away from under it. */
  private keepInPlace(): void {
    const container = this.getContainer();
    container.focus = () => HTMLElement.prototype.focus.call(container, { preventScroll: true });
  }

  private followPage(): void {
    this.pageEvents = new AbortController();
    const { signal } = this.pageEvents;
    const resize = () => this.resize();
    window.addEventListener("resize", resize, { signal });
    // The menu opens and closes in a transition, which changes the map's room.
    document.getElementById("layout")?.addEventListener("transitionend", resize, { signal });
    const stop = (event: Event) => event.stopPropagation();
    this.getContainer().addEventListener("transitionend", stop, { signal });
  }
}
