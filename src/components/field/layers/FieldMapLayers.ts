import {
  CircleMarker,
  type LatLng,
  Layer,
  LayerGroup,
  type LeafletEventHandlerFnMap,
  type Map as LeafletMap,
  type LeafletMouseEvent,
} from "leaflet";
import { groupBy } from "lodash-es";
import { type CropShape, type FieldShape, mapUtils } from "@/lib/map";
import { type CropLayer, getCropLayer } from "../utils";
import { FieldBadges } from "./FieldBadges";

type FarmField = FieldShape & { id: number; name: string };

interface FarmLand {
  crops: readonly CropShape[];
  fields: readonly FarmField[];
}

/** What the pointer does on the land of a field. */
interface FieldPointer {
  /** Gets the middle of the field. */
  onEnter: (fieldId: number, middle: LatLng) => void;
  /** Gets the element that the pointer has gone to, if it is still on the page. */
  onLeave: (target: EventTarget | null) => void;
  onPress: (fieldId: number) => void;
}

interface DrawnField extends CropLayer {
  crops: readonly CropShape[];
  field: FarmField;
  /** What a finger or the pointer finds of a field that is only a point. */
  place?: CircleMarker;
}

/** Counts pixels, a little more than the badge that stands there. */
const PLACE_RADIUS = 20;

/** So many are drawn in one go: with a thousand the page would stand still. */
const FIELDS_PER_TURN = 40;
const noCrops: readonly CropShape[] = [];

const isSameList = <Item>(list: readonly Item[], other: readonly Item[]) =>
  list.length === other.length && list.every((item, at) => item === other[at]);

/** The farm's fields in the colours of their crops, each with its initial. */
export class FieldMapLayers extends Layer {
  private readonly shapes = new LayerGroup();
  private readonly badges = new FieldBadges();
  private readonly drawn = new Map<number, DrawnField>();
  private cropsByField: Record<number, CropShape[]> = {};
  private nextTurn?: number;

  /** Without a pointer, clicks reach what lies below. */
  constructor(
    private land: FarmLand,
    private readonly pointer?: FieldPointer,
  ) {
    super();
  }

  override onAdd(map: LeafletMap): this {
    map.addLayer(this.shapes).addLayer(this.badges);
    this.updateCrops(this.land);
    return this;
  }

  override onRemove(map: LeafletMap): this {
    window.clearTimeout(this.nextTurn);
    map.removeLayer(this.badges).removeLayer(this.shapes);
    for (const id of [...this.drawn.keys()]) this.takeOff(map, id);
    return this;
  }

  /** Draws those fields again that have changed, or their crops. */
  updateCrops(land: FarmLand): void {
    this.land = land;
    this.cropsByField = groupBy(land.crops, ({ field }) => field?.id);
    if (!this._map) return;
    const ids = new Set(land.fields.map(({ id }) => id));
    for (const id of [...this.drawn.keys()]) if (!ids.has(id)) this.takeOff(this._map, id);
    this.drawNext();
  }

  private drawNext(): void {
    window.clearTimeout(this.nextTurn);
    let count = 0;
    for (const field of this.land.fields) {
      if (this.isUpToDate(field)) continue;
      if (count === FIELDS_PER_TURN) {
        this.nextTurn = window.setTimeout(() => this.drawNext());
        return;
      }
      count += 1;
      this.takeOff(this._map, field.id);
      this.drawField(this._map, field);
    }
    // The land around them was drawn later, perhaps.
    for (const { place } of this.drawn.values()) place?.bringToFront();
  }

  private isUpToDate(field: FarmField): boolean {
    const drawn = this.drawn.get(field.id);
    return drawn?.field === field && isSameList(drawn.crops, this.getCrops(field));
  }

  private getCrops({ id }: FarmField): readonly CropShape[] {
    return this.cropsByField[id] ?? noCrops;
  }

  private drawField(map: LeafletMap, field: FarmField): void {
    const crops = this.getCrops(field);
    const cropLayer = getCropLayer({ field, fieldCrops: crops });
    const { layer, pattern } = cropLayer;
    const drawn: DrawnField = { ...cropLayer, crops, field };
    this.drawn.set(field.id, drawn);
    if (!layer || !field.geometry) return;

    const bounds = mapUtils.getBoundsFromGeometry(field.geometry);
    if (this.pointer) {
      const events = this.listen(this.pointer, field.id, bounds.getCenter());
      layer.addEvents(events);
      if (field.geometry.type === "Point") drawn.place = this.drawPlace(bounds.getCenter(), events);
    } else {
      layer.style = { ...layer.style, interactive: false };
    }
    pattern?.addTo(map);
    this.shapes.addLayer(layer);
    this.badges.setBadge(field, bounds);
  }

  private drawPlace(middle: LatLng, events: LeafletEventHandlerFnMap): CircleMarker {
    const place = new CircleMarker(middle, {
      fillOpacity: 0,
      radius: PLACE_RADIUS,
      stroke: false,
    });
    this.shapes.addLayer(place.on(events));
    return place;
  }

  private listen({ onEnter, onLeave, onPress }: FieldPointer, id: number, middle: LatLng) {
    return {
      click: () => onPress(id),
      mouseout: ({ originalEvent }: LeafletMouseEvent) => onLeave(originalEvent.relatedTarget),
      mouseover: () => onEnter(id, middle),
    };
  }

  private takeOff(map: LeafletMap, id: number): void {
    const { layer, pattern, place } = this.drawn.get(id) ?? {};
    for (const shape of [layer, place]) if (shape) this.shapes.removeLayer(shape);
    pattern?.removeFrom(map);
    this.badges.removeBadge(id);
    this.drawn.delete(id);
  }
}
