import {
  arrow,
  autoUpdate,
  computePosition,
  flip,
  offset,
  type Placement,
  type Strategy,
  shift,
  size,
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
  /** What scrolls when the floating element is higher than the room beside its reference. */
  scroller?: HTMLElement | null;
}

export const sideOf = (placement: string) => placement.split("-")[0];

const pixels = (length?: number) => (length === undefined ? "" : `${length}px`);

const edgeDistance = 8;

const scrollWithoutRoom = (scroller: HTMLElement) =>
  size({
    padding: edgeDistance,
    apply: ({ availableHeight, rects }) => {
      const frame = rects.floating.height - scroller.clientHeight;
      const isTooHigh = frame + scroller.scrollHeight > availableHeight;
      // Only then: a scrolled box would clip the menus that open inside it.
      scroller.style.overflowY = isTooHigh ? "auto" : "";
      scroller.style.maxHeight = isTooHigh ? pixels(availableHeight - frame) : "";
    },
  });

/**
 * Keeps a floating element beside its reference, on another side when there is no room, and writes
 * the side used to its `data-side`. Returns the function that stops it.
 */
export const placeBeside = (
  reference: Element,
  floating: HTMLElement,
  { placement, strategy = "absolute", gap = 0, arrowElement, scroller }: PlaceOptions,
): (() => void) => {
  const middleware = [
    offset(gap),
    flip(),
    shift({ padding: edgeDistance }),
    scroller && scrollWithoutRoom(scroller),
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
