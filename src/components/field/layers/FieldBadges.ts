import { DomUtil, type LatLngBounds, Layer, type Map as LeafletMap } from "leaflet";
import { getCropColorClass } from "@/components/ro-ru/colors";
import "./badge.css";

interface Badge {
  bounds: LatLngBounds;
  element: HTMLElement;
}

/** Counts pixels. On smaller fields the badge is smaller, as it would hide their crops. */
const ROOMY_FIELD = 45;
const SMALLEST_FIELD = 18;

const createBadge = (name: string): HTMLElement => {
  const element = document.createElement("span");
  element.className = `map-badge ${getCropColorClass("gray")}`;
  element.textContent = name.charAt(0).toUpperCase();
  return element;
};

/**
 * The fields' initials, each in the middle of its land. They stand in one box that moves with the map:
 * a thousand markers of the map's own would each move by themselves, and drag the hand.
 */
export class FieldBadges extends Layer {
  private readonly box = DomUtil.create("div", "leaflet-zoom-hide");
  private readonly badges = new Map<number, Badge>();

  override getEvents() {
    return { viewreset: this.placeAll, zoomend: this.placeAll };
  }

  override onAdd(map: LeafletMap): this {
    // Below the map's markers.
    map.getPane("shadowPane")?.append(this.box);
    this.placeAll();
    return this;
  }

  override onRemove(): this {
    this.box.remove();
    return this;
  }

  setBadge({ id, name }: { id: number; name: string }, bounds: LatLngBounds): void {
    this.removeBadge(id);
    const badge = { bounds, element: createBadge(name) };
    this.badges.set(id, badge);
    this.box.append(badge.element);
    if (this._map) this.place(this._map, badge);
  }

  removeBadge(id: number): void {
    this.badges.get(id)?.element.remove();
    this.badges.delete(id);
  }

  private placeAll(): void {
    for (const badge of this.badges.values()) this.place(this._map, badge);
  }

  private place(map: LeafletMap, { bounds, element }: Badge): void {
    const size = map.project(bounds.getSouthEast()).subtract(map.project(bounds.getNorthWest()));
    // A field that is only a point has nothing else to show.
    const room = Math.min(size.x, size.y) || ROOMY_FIELD;
    element.hidden = room < SMALLEST_FIELD;
    element.style.transform = room < ROOMY_FIELD ? `scale(${room / ROOMY_FIELD})` : "";
    const { x, y } = map.latLngToLayerPoint(bounds.getCenter());
    element.style.left = `${x}px`;
    element.style.top = `${y}px`;
  }
}
