import { Bounds, type Map as LeafletMap, type Point, SVG } from "leaflet";
import type { DrawnPath } from "./leaflet";

/** Half a view around the map is drawn, so that a hand that drags it finds the land there. */
const PADDING = 0.5;

/**
 * Vector drawings for maps of a thousand fields. While a pan stays within what is drawn they stand
 * still; beyond it, only the shapes are drawn that an edge of the drawn area cuts or has cut.
 */
export class PanningRenderer extends SVG {
  private origin?: Point;
  private size?: Point;
  private lastBounds?: Bounds;

  constructor() {
    super({ padding: PADDING });
  }

  override onAdd(map: LeafletMap): this {
    this.origin = undefined;
    return super.onAdd(map);
  }

  /** Each drag would have the browser style anew all that carries the map's own class. */
  override _initPath(path: DrawnPath): void {
    super._initPath(path);
    path._path.classList.replace("leaflet-interactive", "map-shape");
  }

  override _update(): void {
    // Shapes that come while the map zooms are drawn with all others at its end.
    if (this._map._animatingZoom && this._bounds) return;
    const origin = this._map.getPixelOrigin();
    const size = this._map.getSize();
    const isPan = this.origin?.equals(origin) && this.size?.equals(size);
    if (isPan && this._bounds.contains(this.getView(size))) return;
    this.lastBounds = isPan ? this._bounds : undefined;
    this.origin = origin;
    this.size = size;
    super._update();
  }

  override _updatePaths(): void {
    for (const path of Object.values(this._layers)) {
      if (!this.isUnchanged(path._pxBounds)) path._update();
    }
  }

  private isUnchanged(extent?: Bounds): boolean {
    const { _bounds: bounds, lastBounds } = this;
    if (!extent || !lastBounds) return false;
    const isWhole = lastBounds.contains(extent) && bounds.contains(extent);
    return isWhole || !(lastBounds.intersects(extent) || bounds.intersects(extent));
  }

  private getView(size: Point): Bounds {
    const corner = this._map.containerPointToLayerPoint([0, 0]);
    return new Bounds(corner, corner.add(size));
  }
}
