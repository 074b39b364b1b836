/*
 * Shows a raster of yields whose pixels hold a value from 1 to 255, with 0 for no data. The
 * colours belong to these values and not to amounts, so one colorizer serves all layers, and the
 * record's lowest and highest yield only label the legend. The corners and the address are taken
 * from the record and passed to the base class, which loads and draws.
 */
import type { Geometry, Position } from "geojson";
import type { Map as LeafletMap } from "leaflet";
import { once, range } from "lodash-es";
import { getIconPath } from "../features";
import type { Coordinate, Corners } from "../geometry/fitBounds";
import { CanvasLayer, type PictureSize } from "./CanvasLayer";
import { Colorizer } from "./Colorizer";
import type { Legend } from "./Wdrvi";

export interface YieldRecord {
  details: {
    top_left?: Position | null;
    bottom_right?: Position | null;
    url?: string | null;
    min_interpolated_yield?: number | null;
    max_interpolated_yield?: number | null;
  };
  field?: { geometry?: Geometry | null } | null;
}

/**
 * A canvas has whole pixels, so the strip is 19 wide; its last pixel, at 18, shows the value 241.
 */
const LEGEND_WIDTH = 100 / 5.25;

const getYieldColorizer = once(
  () =>
    new Colorizer({
      domain: [0, 1, 43, 85, 127, 169, 211, 255],
      range: [
        "#CC4033",
        "#CC4033",
        "#F56B3D",
        "#F5993D",
        "#FEE067",
        "#70C285",
        "#45A15C",
        "#2E6B3D",
      ],
      grayscale: true,
      interpolate: true,
    }),
);

/**
 * GeoJSON positions put the longitude first.
 */
const toCoordinate = ([lng, lat]: Position): Coordinate => ({ lat, lng });

/**
 * With one corner missing there are no bounds, and the map shows no overlay.
 */
const getCorners = ({ top_left, bottom_right }: YieldRecord["details"]): Corners | undefined =>
  top_left && bottom_right
    ? { top_left: toCoordinate(top_left), bottom_right: toCoordinate(bottom_right) }
    : undefined;

/** How much each spot of a field yielded, from red to green. */
export class Yield extends CanvasLayer {
  constructor(private readonly layer: YieldRecord) {
    super(getCorners(layer.details));
  }

  override getColorizer(): Colorizer {
    return getYieldColorizer();
  }

  getLegend(): Legend {
    const { min_interpolated_yield: min, max_interpolated_yield: max } = this.layer.details;
    // Six ticks split the range into five steps: 100 to 200 gives 100, 120 and so on to 200. The
    // loose comparison catches both null and undefined but lets a yield of 0 through.
    const getTick = (step: number) =>
      min == null || max == null ? "–" : `${Math.round(min + (step * (max - min)) / 5)}`;
    return { src: getYieldColorizer().getLegend(LEGEND_WIDTH), ticks: range(6).map(getTick) };
  }

  /** The raster comes from the page's own host, whichever the record names. */
  getURL(): string {
    const { url } = this.layer.details;
    // Only the path is kept, so a query or fragment is lost as well.
    if (!url) return "";
    // Two slashes at the start would name a host.
    return new URL(url, window.location.origin).pathname.replace(/^\/+/, "/");
  }

  override onAdd(map: LeafletMap): this {
    super.onAdd(map);
    const url = this.getURL();
    if (url) this.render(url);
    return this;
  }

  override renderComposite({ width, height }: PictureSize): Promise<string> {
    return super.renderComposite({
      url: this.getURL(),
      background: getIconPath(this.layer.field ?? {}, { width, height }),
      width,
      height,
    });
  }
}
