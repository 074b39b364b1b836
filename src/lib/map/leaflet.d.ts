import type { LatLngBounds, LeafletEvent, MapOptions } from "leaflet";

/** A place that the address search found. */
export interface SearchResult {
  bounds: LatLngBounds;
  location: { lat: number; lng: number };
}

type SearchDoneEvent = LeafletEvent & SearchResult;

declare module "leaflet" {
  // Classes are set up in `initialize`, which the base constructor calls.
  interface Map {
    initialize(element: string | HTMLElement, options?: MapOptions): void;
  }

  interface Evented {
    on(type: "search:done", fn: (event: SearchDoneEvent) => void, context?: object): this;
    on(type: "search:clear", fn: (event: LeafletEvent) => void, context?: object): this;
    fire(type: "search:done", result: SearchResult): this;
  }
}
