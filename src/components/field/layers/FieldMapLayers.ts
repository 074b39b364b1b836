import { Layer, LayerGroup, type Map as LeafletMap } from "leaflet";
import { groupBy } from "lodash-es";
import type { CropShape, FieldShape, StripePattern } from "@/lib/map";
import { getCropLayer } from "../utils";
import { createBadge } from "./createBadge";

interface FarmLand {
  crops: readonly CropShape[];
  fields: readonly (FieldShape & { id: number; name: string })[];
}

/** The farm's fields in the colours of their crops, each with its initial. */
export class FieldMapLayers extends Layer {
  private readonly shapes = new LayerGroup();
  private readonly badges = new LayerGroup();
  private patterns: StripePattern[] = [];

  constructor(private land: FarmLand) {
    super();
  }

  override onAdd(map: LeafletMap): this {
    const cropsByField = groupBy(this.land.crops, ({ field }) => field?.id);
    for (const field of this.land.fields) {
      const { layer, pattern } = getCropLayer({ field, fieldCrops: cropsByField[field.id] });
      if (!layer) continue;
      // The pointer reaches what lies below.
      layer.style = { ...layer.style, interactive: false };
      this.shapes.addLayer(layer);
      if (pattern) this.patterns.push(pattern.addTo(map));
      const center = layer.getCenter(field.id);
      if (center) this.badges.addLayer(createBadge(field.name, [center[1], center[0]]));
    }
    map.addLayer(this.shapes).addLayer(this.badges);
    return this;
  }

  override onRemove(map: LeafletMap): this {
    map.removeLayer(this.shapes).removeLayer(this.badges);
    for (const pattern of this.patterns) pattern.removeFrom(map);
    this.shapes.clearLayers();
    this.badges.clearLayers();
    this.patterns = [];
    return this;
  }

  /** Draws the farm again if it has changed. */
  updateCrops(land: FarmLand): void {
    const { crops, fields } = this.land;
    if (land.crops === crops && land.fields === fields) return;
    const map = this._map;
    map?.removeLayer(this);
    this.land = land;
    map?.addLayer(this);
  }
}
