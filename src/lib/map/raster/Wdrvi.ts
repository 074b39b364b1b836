/*
 * Colours a raster of plant vigour by a ramp between the lowest and highest value that its record
 * names. The map and the composite share that ramp, while the legend has a fixed one for all
 * layers, since it tells only worse from better. The drawing itself is left to the base class.
 */
import type { Geometry } from "geojson";
import type { Map as LeafletMap } from "leaflet";
import { once } from "lodash-es";
import { getIconPath } from "../features";
import type { Corners } from "../geometry/fitBounds";
import { CanvasLayer, type PictureSize } from "./CanvasLayer";
import { Colorizer } from "./Colorizer";

export interface Legend {
  /** A strip of colours, as a data address. */
  src: string;
  ticks: string[];
}

export interface ImageryRecord {
  details: {
    url?: string | null;
    /** The values that the colours run between. */
    adjusted_min?: number | null;
    adjusted_max?: number | null;
  };
  field?: { geometry?: Geometry | null } | null;
}

const MAX = 255 ** 3;

const createRampColorizer = (min: number, max: number) =>
  new Colorizer({
    domain: [min, min + (max - min) / 2, max],
    range: ["#e3694c", "#ffec95", "#41a259"],
    interpolate: true,
  });

const getLegendColorizer = once(() => createRampColorizer(0, MAX));

/** The vigour of the plants, from red to green. */
export class Wdrvi extends CanvasLayer {
  readonly layer: ImageryRecord;
  /**
   * Made on first use, when the constructor has set `layer`, and then kept: later changes to the
   * limits don't reach it. Limits of 1000 and 3000 put the middle colour at 2000; a missing limit
   * falls back to 0 or `MAX`.
   */
  private readonly getRampColorizer = once(() => {
    const { adjusted_min, adjusted_max } = this.layer.details;
    return createRampColorizer(adjusted_min ?? 0, adjusted_max ?? MAX);
  });

  constructor({ bounds, layer }: { bounds?: Corners; layer: ImageryRecord }) {
    super(bounds);
    this.layer = layer;
  }

  override onAdd(map: LeafletMap): this {
    super.onAdd(map);
    const { url } = this.layer.details;
    // Not awaited: the layer counts as added while its raster still loads.
    if (url) this.render(url);
    return this;
  }

  override getColorizer(): Colorizer {
    return this.getRampColorizer();
  }

  getLegend(width?: number): Legend {
    return { src: getLegendColorizer().getLegend(width), ticks: ["WORSE", "BETTER"] };
  }

  override renderComposite({ width, height }: PictureSize): Promise<string> {
    return super.renderComposite({
      url: this.layer.details.url ?? "",
      background: getIconPath(this.layer.field ?? {}, { width, height }),
      width,
      height,
    });
  }
}
