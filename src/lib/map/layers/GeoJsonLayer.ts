import bbox from "@turf/bbox";
import { featureCollection } from "@turf/helpers";
import type { Feature, Geometry, Point, Position } from "geojson";
import {
  Circle,
  type LatLng,
  Layer,
  type LeafletEventHandlerFnMap,
  GeoJSON as LeafletGeoJSON,
  type Map as LeafletMap,
  type PathOptions,
} from "leaflet";
import { CropsColorPalette } from "@/lib/colors";
import { forceRHR, roundGeometry } from "../geometry/rings";
import type { StripePattern } from "./StripePattern";

type Id = number | string;

export interface ShapeStyle extends PathOptions {
  fillPattern?: StripePattern;
}

export interface ShapeProperties {
  id?: Id | null;
  field?: { id?: Id | null } | null;
  /** Comes from the crop palette, or is any other colour. */
  color?: string | null;
  /** Wins over the layer's. */
  style?: ShapeStyle;
  /** Counts the metres of a shape that is drawn as a circle around its centroid. */
  radius?: number | null;
  centroid?: Geometry | Position | null;
}

/** Without a geometry while it isn't drawn. */
export type Shape = Feature<Geometry | null, ShapeProperties | null>;
type DrawnShape = Feature<Geometry, ShapeProperties | null>;

export interface ShapeSettings {
  /** Outlines in the shapes' own colours. */
  hasOutline?: boolean;
  /** Outlines alone. */
  isOutline?: boolean;
  /** Hides the map's imagery for good. */
  isLayerOnly?: boolean;
  style?: ShapeStyle;
}

export interface GeoJsonLayerOptions extends ShapeSettings {
  feature?: Shape;
  geometry?: { features: Shape[] } | null;
}

interface AddOptions extends ShapeSettings {
  /** False keeps a shape that is already held under the same id. */
  replace?: boolean;
}

const SHADOW_CIRCLE = "_shadowCircle";

const getFieldKey = (id: Id) => `field ${id}`;

const palette: Record<string, string> = CropsColorPalette;

const toPathOptions = ({ fillPattern, ...style }: ShapeStyle): PathOptions => ({
  stroke: Boolean(style.color),
  ...style,
  ...(fillPattern && { fillColor: fillPattern.fill }),
});

const toPoint = (centroid: ShapeProperties["centroid"]): Point | null => {
  if (Array.isArray(centroid)) return { type: "Point", coordinates: centroid };
  return centroid?.type === "Point" ? centroid : null;
};

const isDrawn = (shape: Shape): shape is DrawnShape => shape.geometry !== null;

const drawCircle = ({ properties }: Shape, center: LatLng): Circle =>
  new Circle(center, { fill: false, radius: properties?.radius ?? 0 });

/** Shapes of fields and crops, kept by id and drawn in their crops' colours. */
export class GeoJsonLayer extends Layer implements ShapeSettings {
  hasOutline?: boolean;
  isOutline?: boolean;
  isLayerOnly?: boolean;
  style?: ShapeStyle;
  /** Stand in the order in which they are drawn. */
  features = new Map<string, Shape>();
  /** The drawings, while on a map. */
  layers: LeafletGeoJSON | null = null;
  events?: LeafletEventHandlerFnMap;

  constructor({ feature, geometry, ...settings }: GeoJsonLayerOptions = {}) {
    super();
    Object.assign(this, settings);
    for (const shape of feature ? [feature] : (geometry?.features ?? [])) this.addFeature(shape);
  }

  /** Handlers for each shape; they take effect when the layer is next drawn. */
  addEvents(events: LeafletEventHandlerFnMap): void {
    this.events = events;
  }

  addFeature(feature: Shape, { replace = true, ...settings }: AddOptions = {}): this {
    return this.redraw(() => {
      Object.assign(this, settings);
      const key = this.getKey(feature);
      if (key === undefined || (!replace && this.features.has(key))) return;
      const geometry = forceRHR(roundGeometry(feature.geometry));
      this.features.set(key, { ...feature, geometry });
      this.setShadowCircle(key, feature);
    });
  }

  /** Takes the layer off a map, ready to be drawn again. */
  dismount(map?: LeafletMap | null): void {
    const { features, events } = this;
    map?.removeLayer(this);
    Object.assign(this, { features, events });
  }

  getCenter(id: Id): [longitude: number, latitude: number] | undefined {
    const feature = this.features.get(getFieldKey(id)) ?? this.features.get(`${id}`);
    if (!feature?.geometry) return undefined;
    const [west, south, east, north] = bbox(feature.geometry);
    return [(west + east) / 2, (south + north) / 2];
  }

  getColor(properties: ShapeProperties | null): string {
    const color = properties?.color;
    return (color && (palette[color] ?? color)) || "gray";
  }

  getId({ properties }: Shape): Id | undefined {
    return properties?.id ?? properties?.field?.id ?? undefined;
  }

  override onAdd(map: LeafletMap): this {
    const tiles = map.getPane("tilePane");
    if (this.isLayerOnly && tiles) tiles.style.display = "none";
    const shapes = [...this.features.values()].filter(isDrawn);
    this.layers = new LeafletGeoJSON(featureCollection(shapes), {
      onEachFeature: (feature, drawing) => this.onEachFeature(feature, drawing),
      pointToLayer: drawCircle,
      style: (feature) => (feature ? this.getStyle(feature) : {}),
    }).addTo(map);
    return this;
  }

  onEachFeature(_feature: Shape, drawing: Layer): void {
    if (this.events) drawing.on(this.events);
  }

  /** Forgets the shapes and their handlers; `dismount` keeps them. */
  override onRemove(map: LeafletMap): this {
    this.layers?.removeFrom(map);
    this.layers = null;
    this.features = new Map();
    this.events = undefined;
    return this;
  }

  /** Removes one shape, or all those of a field when none has that id itself. */
  removeFeature(id: Id): this {
    return this.redraw(() => {
      const isOfField = ([, shape]: [string, Shape]) => shape.properties?.field?.id === id;
      const keys = this.features.has(`${id}`)
        ? [`${id}`]
        : [...this.features].filter(isOfField).map(([key]) => key);
      for (const key of keys) {
        this.features.delete(key);
        this.features.delete(`${key}${SHADOW_CIRCLE}`);
      }
    });
  }

  protected getStyle({ properties }: Shape): PathOptions {
    const color = this.getColor(properties);
    return toPathOptions({
      color: this.hasOutline || this.isOutline ? color : undefined,
      fillColor: color,
      fillOpacity: this.isOutline ? 0 : 0.7,
      ...this.style,
      ...properties?.style,
    });
  }

  /** A field and one of its crops may have the same id, and are kept apart. */
  private getKey({ properties }: Shape): string | undefined {
    if (properties?.id != null) return `${properties.id}`;
    return properties?.field?.id != null ? getFieldKey(properties.field.id) : undefined;
  }

  /** The circle that a round field was drawn as, around its polygon. */
  private setShadowCircle(key: string, { properties }: Shape): void {
    const id = `${key}${SHADOW_CIRCLE}`;
    const center = toPoint(properties?.centroid);
    if (properties?.radius && center) {
      this.features.set(id, {
        type: "Feature",
        geometry: center,
        properties: { ...properties, id },
      });
    } else {
      this.features.delete(id);
    }
  }

  private redraw(change: () => void): this {
    const map = this._map;
    this.dismount(map);
    change();
    map?.addLayer(this);
    return this;
  }
}
