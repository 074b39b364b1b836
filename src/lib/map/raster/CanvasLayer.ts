/*
 * Loads a raster, recolours its pixels on a canvas and hands the result on as a data address. On a
 * map, `render` does this and lays the picture over the bounds; `renderComposite` instead draws it
 * onto a still picture of the land and needs no map. Both pass through `colorize`, which asks
 * `getColorizer` for the colours, so a subclass changes them by overriding that method. Adding the
 * layer draws nothing by itself: subclasses start `render` from their `onAdd`.
 */
import { ImageOverlay, type LatLngBoundsLiteral, Layer, type Map as LeafletMap } from "leaflet";
import type { Corners } from "../geometry/fitBounds";
import { parseMapboxUrlForMetadata, projectOnPicture } from "../pictureProjection";
import { loadImage } from "./loadImage";

interface CompositeOptions {
  /** The raster. */
  url: string;
  /** A static picture of the land below it. */
  background: string;
  width: number;
  height: number;
}

export type PictureSize = Pick<CompositeOptions, "width" | "height">;

const VEIL = "rgba(46, 49, 56, 0.7)";

const createSurface = (width: number, height: number): CanvasRenderingContext2D => {
  const canvas = document.createElement("canvas");
  Object.assign(canvas, { width, height });
  const context = canvas.getContext("2d", { willReadFrequently: true });
  if (!context) throw new Error("This browser can't draw images");
  // Pixels hold encoded values, so smoothing would blend neighbours into values that the raster
  // doesn't have. This is set after the size, because resizing a canvas resets its context.
  context.imageSmoothingEnabled = false;
  return context;
};

/** A raster spread over its land. Subclasses tell which raster, and how its values are coloured. */
export class CanvasLayer extends Layer {
  private overlay?: ImageOverlay;
  private readonly composites = new Map<string, Promise<string>>();

  constructor(protected readonly bounds?: Corners) {
    super();
  }

  getColorizer(): { render: (imageData: ImageData) => ImageData } {
    return { render: (imageData) => imageData };
  }

  getImageBounds(): LatLngBoundsLiteral | undefined {
    if (!this.bounds) return undefined;
    const { top_left, bottom_right } = this.bounds;
    // Leaflet takes the south-west corner first, then the north-east one, while the record has the
    // north-west and south-east.
    return [
      [bottom_right.lat, top_left.lng],
      [top_left.lat, bottom_right.lng],
    ];
  }

  override onAdd(_map: LeafletMap): this {
    return this;
  }

  override onRemove(_map: LeafletMap): this {
    this.overlay?.remove();
    this.overlay = undefined;
    return this;
  }

  /** Colours and shows a raster. One that can't be loaded leaves the land as it is. */
  async render(src: string): Promise<void> {
    const map = this._map;
    const image = await loadImage(src).catch(() => null);
    // Leaflet clears `_map` on removal, so a raster that arrives after the layer has left its map
    // is dropped instead of shown.
    if (!image || !map || this._map !== map) return;

    const surface = createSurface(image.naturalWidth, image.naturalHeight);
    surface.drawImage(image, 0, 0);
    this.colorize(surface);
    const imageData = surface.canvas.toDataURL();
    map.fire("imageLoaded", { imageData });
    this.showImage(map, imageData);
  }

  /** The coloured raster over a darkened picture of its land, as a data address. */
  renderComposite(options: CompositeOptions): Promise<string> {
    const request = JSON.stringify(options);
    const known = this.composites.get(request);
    if (known) return known;

    const composite = this.drawComposite(options);
    // The promise is stored, not its result, so equal requests made while the first is still
    // drawing share it.
    this.composites.set(request, composite);
    // A failure is the caller's to see, and the next one may try again.
    composite.catch(() => this.composites.delete(request));
    return composite;
  }

  protected showImage(map: LeafletMap, src: string): void {
    const bounds = this.getImageBounds();
    this.overlay?.remove();
    // Without a picture or bounds the old overlay goes and none takes its place.
    this.overlay = src && bounds ? new ImageOverlay(src, bounds).addTo(map) : undefined;
  }

  private async drawComposite({ url, background, width, height }: CompositeOptions) {
    const [raster, land] = await Promise.all([loadImage(url), loadImage(background)]);
    const surface = createSurface(width, height);
    const [rasterWidth, rasterHeight] = this.getSizeOn(background);
    // The raster is centred, which fits a background centred on the same land: one 90 px wide on a
    // 150 px picture starts at 30.
    surface.drawImage(
      raster,
      (width - rasterWidth) / 2,
      (height - rasterHeight) / 2,
      rasterWidth,
      rasterHeight,
    );
    // Colouring reads the whole canvas, so it must come while the raster is alone there. From then
    // on each drawing goes beneath what is there: first the veil, then the land under it.
    this.colorize(surface);
    surface.globalCompositeOperation = "destination-over";
    surface.fillStyle = VEIL;
    surface.fillRect(0, 0, width, height);
    surface.drawImage(land, 0, 0);
    return surface.canvas.toDataURL();
  }

  /** The raster's width and height on a static picture, in pixels. */
  private getSizeOn(picture: string): [width: number, height: number] {
    if (!this.bounds) return [0, 0];
    const { top_left, bottom_right } = this.bounds;
    const projection = parseMapboxUrlForMetadata(picture);
    const [west, north] = projectOnPicture(projection, [top_left.lng, top_left.lat]);
    const [east, south] = projectOnPicture(projection, [bottom_right.lng, bottom_right.lat]);
    // Pixels count down from the top, so the south has the larger y and both sizes come out
    // positive.
    return [east - west, south - north];
  }

  private colorize(surface: CanvasRenderingContext2D): void {
    const { width, height } = surface.canvas;
    const pixels = surface.getImageData(0, 0, width, height);
    surface.putImageData(this.getColorizer().render(pixels), 0, 0);
  }
}
