/*
 * Loads land outlines for the map's view, draws them and lets clicks select them. Being added and
 * each `moveend` start a request, whose answer replaces the drawn outlines. The selection is kept
 * apart from them by id, so it survives redrawing. A click reports the joined selection as
 * `clu:selected`, or `clu:cancelled` once nothing is left.
 */
import { featureCollection } from "@turf/helpers";
import type { Geometry } from "geojson";
import {
  GeoJSON,
  type LatLng,
  Layer,
  type Map as LeafletMap,
  type PathOptions,
  Polygon,
} from "leaflet";
import { CropsColorPalette } from "@/lib/colors";
import { type Clu, loadClus } from "./loadClus";

const plain: PathOptions = {
  color: "white",
  fillColor: "white",
  fillOpacity: 0.3,
  opacity: 0.8,
  weight: 1.5,
};
const hovered: PathOptions = {
  ...plain,
  color: CropsColorPalette["light-green"],
  fillColor: CropsColorPalette["light-green"],
};
const selected: PathOptions = {
  ...plain,
  color: CropsColorPalette.green,
  fillColor: CropsColorPalette.green,
  fillOpacity: 0.7,
  opacity: 1,
};

/** Known outlines of farm land in the view, to pick a field's boundary from. */
export class Clus extends Layer {
  /** Also those that lie out of view by now. */
  private readonly selection = new Map<number | string, Clu>();
  private features: Clu[] = [];
  private layers: GeoJSON | null = null;
  /**
   * Still under way; the wait cursor shows until this is back at 0.
   */
  private requests = 0;
  private lastRequest = 0;
  /**
   * The number of the newest request whose answer was drawn, to tell late answers by.
   */
  private lastAnswer = 0;

  /**
   * Leaflet binds these handlers when the layer is added and unbinds them when it is removed.
   */
  override getEvents = () => ({ moveend: () => this.loadView() });

  override onAdd(): this {
    this.loadView();
    return this;
  }

  override onRemove(): this {
    this.reset();
    this.features = [];
    this.layers?.remove();
    this.layers = null;
    return this;
  }

  async load(northEast: LatLng, southWest: LatLng): Promise<void> {
    // Held for the time after the wait, when `_map` may be null or another map.
    const map = this._map;
    const request = ++this.lastRequest;
    this.countRequests(map, 1);
    // Without an answer the former outlines stay.
    const features = await loadClus(northEast, southWest).catch(() => null);
    // Comes before the early return, or a failed or outdated request would leave the wait cursor
    // on.
    this.countRequests(map, -1);
    // An answer is dropped if a later one was drawn: once request 3 is in, `lastAnswer` is 3 and
    // request 2 is ignored. An empty list is no failure and clears the outlines.
    if (!features || this._map !== map || request < this.lastAnswer) return;
    this.lastAnswer = request;
    this.features = features;
    this.draw(map);
  }

  /** Lets go of all that is selected. */
  reset(): void {
    // Fires no event, so whoever calls this must update what depends on the selection.
    this.selection.clear();
    this.layers?.setStyle(plain);
  }

  /** The selected outlines as one shape. */
  getSelectedGeoJSON(): { geometry: Geometry } {
    // For a selected outline in the latest answer, the fresh copy is preferred; the rest come from
    // the copies kept when they were clicked.
    const inView = this.features.filter(({ properties }) => this.selection.has(properties.id));
    const seen = new Set(inView.map(({ properties }) => properties.id));
    const elsewhere = [...this.selection.values()].filter(
      ({ properties }) => !seen.has(properties.id),
    );
    const shapes = [...inView, ...elsewhere].map(({ geometry }) => geometry);
    // One shape keeps its own type and is handed out uncopied. Two or more are joined into a
    // MultiPolygon of cloned coordinates, so changing that doesn't alter the stored outlines.
    if (shapes.length === 1) return { geometry: shapes[0] };
    const coordinates = shapes.map((shape) => structuredClone(shape.coordinates));
    return { geometry: { type: "MultiPolygon", coordinates } };
  }

  private loadView(): void {
    const bounds = this._map.getBounds();
    // Needn't be awaited, as `load` turns a failed request into null.
    this.load(bounds.getNorthEast(), bounds.getSouthWest());
  }

  private countRequests(map: LeafletMap, change: number): void {
    this.requests += change;
    map.getContainer().style.cursor = this.requests ? "wait" : "";
  }

  private draw(map: LeafletMap): void {
    this.layers?.remove();
    this.layers = new GeoJSON(featureCollection(this.features), {
      onEachFeature: (clu: Clu, outline) => {
        if (outline instanceof Polygon) this.listen(clu, outline);
      },
      style: (clu) => (clu ? this.getStyle(clu.properties.id) : plain),
    }).addTo(map);
  }

  private getStyle(id: number | string): PathOptions {
    return this.selection.has(id) ? selected : plain;
  }

  private listen(clu: Clu, outline: Polygon): void {
    const { id } = clu.properties;
    outline.on({
      click: () => {
        this.toggle(clu);
        outline.setStyle(this.getStyle(id));
      },
      mouseout: () => outline.setStyle(this.getStyle(id)),
      mouseover: () => {
        // A selected outline keeps its look under the mouse. It is still brought to the front, so
        // that neighbours don't cover its edge.
        if (!this.selection.has(id)) outline.setStyle(hovered);
        outline.bringToFront();
      },
    });
  }

  private toggle(clu: Clu): void {
    const { id } = clu.properties;
    // `delete` tells whether the id was there: if so the click has just deselected it, if not it
    // is added now.
    if (!this.selection.delete(id)) this.selection.set(id, clu);
    if (this.selection.size) this._map.fire("clu:selected", this.getSelectedGeoJSON());
    else this._map.fire("clu:cancelled");
  }
}
