import type { Bounds, LatLngBounds, LeafletEvent, MapOptions } from "leaflet";

/** A place that the address search found. */
export interface SearchResult {
  bounds: LatLngBounds;
  location: { lat: number; lng: number };
}

type SearchDoneEvent = LeafletEvent & SearchResult;

/** A shape as its renderer knows it. */
export interface DrawnPath {
  _path: SVGPathElement;
  _pxBounds?: Bounds;
  _update(): void;
}

declare module "leaflet" {
  // Classes are set up in `initialize`, which the base constructor calls.
  interface Map {
    initialize(element: string | HTMLElement, options?: MapOptions): void;
    _animatingZoom?: boolean;
  }

  // Not part of the public types; the last version of this major has them so.
  interface Renderer {
    _bounds: Bounds;
    _initPath(path: DrawnPath): void;
    _layers: Record<number, DrawnPath>;
    _update(): void;
    _updatePaths(): void;
  }

  interface Evented {
    on(type: "search:done", fn: (event: SearchDoneEvent) => void, context?: object): this;
    on(type: "search:clear", fn: (event: LeafletEvent) => void, context?: object): this;
    fire(type: "search:done", result: SearchResult): this;
  }
}
