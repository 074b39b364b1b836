import type { Feature, Geometry } from "geojson";
import { Circle, type Layer, type Map as LeafletMap, type PM, Polygon } from "leaflet";
import "@geoman-io/leaflet-geoman-free";
import "@geoman-io/leaflet-geoman-free/dist/leaflet-geoman.css";
import {
  type CheckedShape,
  type CircleFeature,
  coverOnce,
  dropFineCorners,
  getArea,
  type StripePattern,
  style,
} from "@/lib/map";
import "./drawing.css";
import { type DrawTool, drawShape } from "./drawShape";
import { type DrawnShape, editShape } from "./editShape";
import { getPoints } from "./getPoints";
import { NOTICE_TIME } from "./highlightTemporaryLayers";
import { notifyOfCrossing } from "./notifyOfCrossing";
import { releaseTools } from "./releaseTools";
import { reportChange } from "./reportChange";
import { setUpToolbar } from "./setUpToolbar";
import {
  createCircle,
  createCirclePolygon,
  createPolygon,
  crossesItself,
  hasCorners,
  toCircleFeature,
} from "./shapes";
import { watchOutline } from "./watchOutline";

export interface EditorSettings {
  drawTool: DrawTool;
  /** Laid over the tools that the toolbar shows. */
  options?: { drawOptions?: PM.ToolbarOptions; editOptions?: PM.ToolbarOptions };
  /** Fills the shape. */
  pattern?: StripePattern;
  /** Checks each new or changed shape, and may change it. */
  sanitizeLayer: (layer: Polygon) => CheckedShape;
  /** The circle comes only while the shape is one. */
  onChange: (geometry: Geometry | null, circle?: CircleFeature) => void;
  /** True while a change waits for its notice to end, before it is reported. */
  onPending?: (isPending: boolean) => void;
  /** True while an outline is begun and not closed: it counts for nothing yet. */
  onDrawing?: (isDrawing: boolean) => void;
}

/** Draws one shape on a map, or edits it. */
export class ShapeEditor {
  private shape: DrawnShape | null = null;
  private points = 0;
  private stopTool?: () => void;
  private stopWaiting?: () => void;
  private stopWatching?: () => void;
  private readonly firstView: { zoom: number; minZoom: number };

  constructor(
    private readonly map: LeafletMap,
    /** The owner's latest. */
    private readonly getSettings: () => EditorSettings,
    private readonly onPoints: (points: number) => void,
    private readonly onTool: (tool: string) => void,
  ) {
    this.firstView = { zoom: map.getZoom(), minZoom: map.getMinZoom() };
  }

  hasShape(): boolean {
    return this.shape !== null;
  }

  /** Edits the feature's polygon; without one, drawing starts. */
  open(feature?: Feature<Geometry | null> | null): void {
    setUpToolbar(this.map);
    this.stopWatching = watchOutline(this.map, (isDrawing) =>
      this.getSettings().onDrawing?.(isDrawing),
    );
    this.getSettings().pattern?.addTo(this.map);
    this.map.pm.setPathOptions(this.getStyle());

    const area = getArea(feature);
    if (!feature || !area) {
      this.startDrawing();
      return;
    }
    this.edit({
      polygon: createPolygon(dropFineCorners(area), this.getStyle()),
      circle: createCircle(feature, { ...style, fill: false }),
    });
  }

  /** Clears the map and begins anew. */
  startDrawing(): void {
    const { drawTool, onChange, options } = this.getSettings();
    this.stopWaiting?.();
    this.stopTool?.();
    releaseTools(this.map);
    this.shape = null;
    onChange(null);
    this.stopTool = drawShape(this.map, {
      tool: drawTool,
      toolbar: options?.drawOptions,
      onPoints: (points) => this.setPoints(points),
      onTool: this.onTool,
      onDrawn: (layer) => this.keepDrawing(layer),
    });
  }

  /** Leaves the map as it was. */
  close(): void {
    this.stopWaiting?.();
    this.stopTool?.();
    releaseTools(this.map);
    this.stopWatching?.();
    this.map.pm.removeControls();
    this.getSettings().pattern?.removeFrom(this.map);
    this.map.setMinZoom(this.firstView.minZoom);
    this.map.setZoom(this.firstView.zoom, { animate: false });
  }

  private edit(shape: DrawnShape): void {
    this.stopTool?.();
    this.shape = shape;
    this.stopTool = editShape(this.map, shape, {
      toolbar: this.getSettings().options?.editOptions,
      onEdit: (edited) => this.check(edited),
      onPoint: (kind) => this.setPoints(getPoints(kind, this.points)),
      onRemove: () => this.startDrawing(),
    });
  }

  private keepDrawing(layer: Layer): void {
    const circle = layer instanceof Circle ? layer.setStyle({ fill: false }) : undefined;
    const polygon = circle ? createCirclePolygon(circle, this.getStyle()) : this.toFreeForm(layer);
    if (!polygon) return;
    layer.remove();
    if (crossesItself(polygon)) {
      this.refuse(polygon);
      return;
    }
    this.check({ polygon, circle });
  }

  /** The tool for squares would keep a shape without further corners. */
  private toFreeForm(layer: Layer): Polygon | undefined {
    const area = layer instanceof Polygon ? getArea(layer.toGeoJSON(8)) : null;
    return area ? createPolygon(area, this.getStyle()) : undefined;
  }

  /** Shows what was wrong for a while, beside the next shape. */
  private refuse(polygon: Polygon): void {
    notifyOfCrossing();
    this.startDrawing();
    polygon.setStyle({ color: "red", interactive: false }).addTo(this.map);
    const timer = setTimeout(() => polygon.remove(), NOTICE_TIME);
    this.stopWaiting = () => {
      clearTimeout(timer);
      polygon.remove();
    };
  }

  /** Shows what the owner's check leaves of a new or edited shape, and reports it. */
  private check({ polygon, circle }: DrawnShape): void {
    const checked = this.getSettings().sanitizeLayer(polygon);
    const drawn = getArea(checked.geometry);
    const area = drawn && hasCorners(drawn) ? coverOnce(drawn) : null;
    if (!area) {
      this.startDrawing();
      this.report(checked, null);
      return;
    }
    if (checked.layer !== polygon || area !== drawn) {
      this.edit({ polygon: createPolygon(area, this.getStyle()) });
      this.report(checked, area);
      return;
    }
    if (this.shape?.polygon !== polygon) this.edit({ polygon, circle });
    this.report(checked, area, circle && toCircleFeature(polygon, circle));
  }

  private report(checked: CheckedShape, geometry: Geometry | null, circle?: CircleFeature): void {
    const { onChange, onPending } = this.getSettings();
    this.stopWaiting?.();
    const tell = () => onChange(geometry, circle);
    this.stopWaiting = reportChange(this.map, checked, tell, onPending);
  }

  private getStyle() {
    const { pattern } = this.getSettings();
    return pattern ? { ...style, fillColor: pattern.fill } : style;
  }

  private setPoints(points: number): void {
    this.points = points;
    this.onPoints(points);
  }
}
