import {
  arrow,
  autoUpdate,
  computePosition,
  flip,
  offset,
  type Placement,
  type Strategy,
  shift,
} from "@floating-ui/dom";

export type { Placement };

interface PlaceOptions {
  placement: Placement;
  /** "absolute" scrolls with the page; "fixed" escapes the clipping of a scrolled box. */
  strategy?: Strategy;
  /** Pixels between the two elements. */
  gap?: number;
  /** Slid along the edge, so that it points at the reference. */
  arrowElement?: HTMLElement | null;
}

export const sideOf = (placement: string) => placement.split("-")[0];

const pixels = (length?: number) => (length === undefined ? "" : `${length}px`);

/**
 * Keeps a floating element beside its reference, on another side when there is no room, and writes
 * the side used to its `data-side`. Returns the function that stops it.
 */
export const placeBeside = (
  reference: Element,
  floating: HTMLElement,
  { placement, strategy = "absolute", gap = 0, arrowElement }: PlaceOptions,
): (() => void) => {
  const middleware = [
    offset(gap),
    flip(),
    shift({ padding: 8 }),
    arrowElement && arrow({ element: arrowElement, padding: 4 }),
  ];

  const place = async () => {
    const placed = await computePosition(reference, floating, { placement, strategy, middleware });
    Object.assign(floating.style, { left: pixels(placed.x), top: pixels(placed.y) });
    floating.dataset.side = sideOf(placed.placement);
    const { x, y } = placed.middlewareData.arrow ?? {};
    if (arrowElement) Object.assign(arrowElement.style, { left: pixels(x), top: pixels(y) });
  };
  return autoUpdate(reference, floating, place);
};
