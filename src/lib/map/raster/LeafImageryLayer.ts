import type { Map as LeafletMap } from "leaflet";
import { Wdrvi } from "./Wdrvi";

/** A finished satellite picture, shown as it comes. */
export class LeafImageryLayer extends Wdrvi {
  override onAdd(map: LeafletMap): this {
    this.toggleLayer(map);
    return this;
  }

  /** Shows the picture that the record names by now. */
  toggleLayer(map: LeafletMap): void {
    this.showImage(map, this.layer.details.url ?? "");
  }

  override renderComposite(): Promise<string> {
    return Promise.resolve(this.layer.details.url ?? "");
  }
}
