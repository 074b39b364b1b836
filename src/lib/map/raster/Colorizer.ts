import { memoize } from "lodash-es";
import { type Rgb, toRgb } from "@/lib/colors";
import { type ColorScale, createBands, createRamp } from "./colorScale";

interface ColorizerOptions {
  /** The values at which the colours of `range` stand. */
  domain: number[];
  range: string[];
  /** The red byte alone holds the value, and 0 means that there is none. */
  grayscale?: boolean;
  /** Blends the colours instead of banding them. */
  interpolate?: boolean;
  /** Pixels that it refuses become transparent. */
  filter?: (pixel: { r: number; g: number; b: number }) => boolean;
}

/** Turns the values in a raster's pixels into colours. */
export class Colorizer {
  readonly MAX: number;
  private readonly getColor: ColorScale;
  private readonly colors = new Map<number, Rgb>();

  constructor(private readonly options: ColorizerOptions) {
    const { domain, grayscale, interpolate, range } = options;
    this.MAX = grayscale ? 255 : 256 ** 3;
    this.getColor = interpolate ? createRamp(domain, range) : createBands(domain, range);
  }

  /** Blue is the middle byte. */
  getRawValue(color: { r: number; g: number; b: number } | string): number {
    const [red, green, blue] =
      typeof color === "string" ? toRgb(color) : [color.r, color.g, color.b];
    return red * 256 * 256 + blue * 256 + green;
  }

  /** A strip of all colours, one pixel high, as a data address. It is drawn once. */
  readonly getLegend = memoize((width = 500): string => {
    const canvas = document.createElement("canvas");
    canvas.width = width;
    canvas.height = 1;
    const context = canvas.getContext("2d");
    if (!context) return "";
    for (let x = 0; x < canvas.width; x++) {
      context.fillStyle = `rgb(${this.getColor(Math.round((x * this.MAX) / width))})`;
      context.fillRect(x, 0, 1, 1);
    }
    return canvas.toDataURL();
  });

  /** Colours the pixels in place. */
  render<Pixels extends Pick<ImageData, "data">>(imageData: Pixels): Pixels {
    const { filter, grayscale } = this.options;
    const { data } = imageData;
    for (let at = 0; at < data.length; at += 4) {
      if (data[at + 3] === 0) continue;
      const [r, g, b] = [data[at], data[at + 1], data[at + 2]];
      if (filter && !filter({ r, g, b })) {
        data[at + 3] = 0;
        continue;
      }
      if (grayscale) data[at + 3] = r === 0 ? 0 : 255;
      data.set(this.getCachedColor(grayscale ? r : r * 65536 + b * 256 + g), at);
    }
    return imageData;
  }

  private getCachedColor(value: number): Rgb {
    const known = this.colors.get(value);
    if (known) return known;
    const color = this.getColor(value);
    this.colors.set(value, color);
    return color;
  }
}
