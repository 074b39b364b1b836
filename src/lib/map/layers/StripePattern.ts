import { Layer, type Map as LeafletMap, SVG, Util } from "leaflet";

interface StripeOptions {
  angle: number;
  color: string;
  opacity: number;
  spaceColor: string;
  spaceOpacity: number;
}

/** Counts the pixels of a stripe and of the space after it. */
const STRIPE_WIDTH = 6;

const setAttributes = (element: SVGElement, attributes: Record<string, string | number>) => {
  for (const [name, value] of Object.entries(attributes)) element.setAttribute(name, `${value}`);
  return element;
};

const createStripe = (x: number, color: string, opacity: number) =>
  setAttributes(SVG.create("rect"), {
    x,
    width: STRIPE_WIDTH,
    height: STRIPE_WIDTH,
    fill: color,
    "fill-opacity": opacity,
  });

/**
 * Stripes in two colours, as the `fillPattern` of a shape's style. They fill only shapes of the maps
 * that the pattern is on; it can be on several.
 */
export class StripePattern extends Layer {
  private readonly id = `stripes-${Util.stamp(this)}`;
  /** What a shape takes as its fill colour. */
  readonly fill = `url(#${this.id})`;
  private readonly drawings = new Map<LeafletMap, SVGElement>();

  constructor(private readonly stripes: StripeOptions) {
    super();
  }

  override onAdd(map: LeafletMap): this {
    const drawing = this.draw();
    this.drawings.set(map, drawing);
    map.getContainer().append(drawing);
    return this;
  }

  override onRemove(map: LeafletMap): this {
    this.drawings.get(map)?.remove();
    this.drawings.delete(map);
    return this;
  }

  private draw(): SVGElement {
    const { angle, color, opacity, spaceColor, spaceOpacity } = this.stripes;
    const pattern = setAttributes(SVG.create("pattern"), {
      id: this.id,
      width: 2 * STRIPE_WIDTH,
      height: STRIPE_WIDTH,
      patternUnits: "userSpaceOnUse",
      patternTransform: `rotate(${angle})`,
    });
    pattern.append(
      createStripe(0, color, opacity),
      createStripe(STRIPE_WIDTH, spaceColor, spaceOpacity),
    );
    const drawing = setAttributes(SVG.create("svg"), {
      width: 0,
      height: 0,
      "aria-hidden": "true",
    });
    drawing.style.position = "absolute";
    drawing.append(pattern);
    return drawing;
  }
}
