import { type Range, useVirtualizer, useWindowVirtualizer } from "@tanstack/react-virtual";
import { memoize, range, sortBy, sortedUniq } from "lodash-es";
import {
  type Key,
  type ReactNode,
  type RefObject,
  useCallback,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from "react";
import { usePrinting } from "@/hooks/usePrinting";

/** Pixels drawn above and below the window, so that scrolling doesn't outrun the drawing. */
const MARGIN = 1400;
/** Small items cost little. */
const MOST_IN_MARGIN = 12;

interface LongListOptions<Item> {
  /** An element at the top of the list. */
  start: RefObject<HTMLElement | null>;
  items: readonly Item[];
  /** Draws an item; it may have any height. */
  draw: (item: Item, position: number) => ReactNode;
  getKey: (item: Item, position: number) => Key;
  /** Counts the pixels of a usual item, which the scroll bar goes by until the item is drawn. */
  estimatedHeight: number;
  /** A list with no more items is drawn whole. */
  short?: number;
  /** The keys of items that stay drawn wherever they are, as what is typed in them would be lost. */
  kept?: readonly Key[];
}

/** Far below the window: a list whose place isn't known yet makes up for no rows above it. */
const NOT_IN_VIEW = 1e7;

const nothingKept: readonly Key[] = [];

/** How high the items of each page's lists were when they were last drawn, by the page's address. */
const knownHeights = new Map<string, Map<Key, number>>();

/**
 * Who comes back to a list finds it as long as it was left, and so the items where they were. A filter
 * in the address makes no other page of it.
 */
const getKnownHeights = (): Map<Key, number> => {
  const [page = ""] = window.location.hash.split("?");
  const heights = knownHeights.get(page) ?? new Map<Key, number>();
  knownHeights.set(page, heights);
  return heights;
};

/** What stands on the page: an item, after the room of those before it that are not drawn. */
interface DrawnItem {
  key: Key;
  position: number;
  room: number;
  content: ReactNode;
}

/** The box around an element that scrolls by itself, such as a dialog; none where the page does. */
const findScrollingBox = (element: HTMLElement | null): HTMLElement | null => {
  let box = element?.parentElement ?? null;
  while (box && box !== document.body) {
    const isScrolling = /auto|scroll/.test(getComputedStyle(box).overflowY);
    if (isScrolling && box.scrollHeight > box.clientHeight + 1) return box;
    box = box.parentElement;
  }
  return null;
};

/** How far an element stands below the top of what scrolls. */
const measureStart = (element: HTMLElement, box: HTMLElement | null): number => {
  const { top } = element.getBoundingClientRect();
  if (!box) return top + window.scrollY;
  return top - box.getBoundingClientRect().top + box.scrollTop;
};

/**
 * Of a long list the items near the window, whatever their heights. `getItemProps` goes to the
 * element around each item.
 */
export const useLongList = <Item>(options: LongListOptions<Item>) => {
  const { start, items, draw, getKey, estimatedHeight, short = 100, kept = nothingKept } = options;
  const lastUsed = useRef<Key>(undefined);
  const [heights] = useState(getKnownHeights);
  const [box, setBox] = useState<HTMLElement | null>(null);
  const [scrollMargin, setScrollMargin] = useState(NOT_IN_VIEW);
  const isPrinting = usePrinting();
  const margin = Math.min(Math.ceil(MARGIN / estimatedHeight), MOST_IN_MARGIN);
  const isLong = items.length > short;

  const keys = useMemo(() => items.map(getKey), [items, getKey]);
  const getItemKey = useCallback((position: number) => keys[position] ?? position, [keys]);

  /** The item used last stays, or its focus, its menu and its dialog would go with it. */
  const getPositions = useCallback(
    ({ startIndex, endIndex, count }: Range) => {
      const first = Math.max(startIndex - margin, 0);
      const last = Math.min(endIndex + margin, count - 1);
      const near = range(first, last + 1);
      const far = [kept, lastUsed.current ?? []]
        .flat()
        .map((key) => keys.indexOf(key))
        .filter((position) => position >= 0 && (position < first || position > last));
      return sortedUniq(sortBy([...near, ...far]));
    },
    [keys, kept, margin],
  );

  const rules = {
    count: items.length,
    estimateSize: (position: number) => heights.get(getItemKey(position)) ?? estimatedHeight,
    getItemKey,
    initialRect: { width: window.innerWidth, height: window.innerHeight },
    measureElement: (element: Element) => {
      // Where nothing is laid out, as in tests, nothing has a height.
      const height = element.getBoundingClientRect().height || estimatedHeight;
      heights.set(getItemKey(Number(element.getAttribute("data-index"))), height);
      return height;
    },
    rangeExtractor: getPositions,
    scrollMargin,
  };
  const onPage = useWindowVirtualizer({ ...rules, enabled: isLong && !box });
  const inBox = useVirtualizer({
    ...rules,
    enabled: isLong && Boolean(box),
    getScrollElement: () => box,
  });
  const virtualizer = box ? inBox : onPage;

  useLayoutEffect(() => {
    // What stands above the list doesn't change by scrolling, and to measure it takes a layout.
    if (!isLong || !start.current || virtualizer.isScrolling) return;
    const scrolling = findScrollingBox(start.current);
    setBox(scrolling);
    setScrollMargin(Math.round(measureStart(start.current, scrolling)));
  });

  // Each item is drawn once for all the scrolling past it.
  const drawOnce = useMemo(() => {
    const drawAt = (position: number) => {
      const item = items[position];
      return item === undefined ? null : draw(item, position);
    };
    return memoize(drawAt);
  }, [items, draw]);
  const drawn: DrawnItem[] = [];
  let end = scrollMargin;
  const add = (position: number, room: number) =>
    drawn.push({ key: getItemKey(position), position, room, content: drawOnce(position) });

  const isWhole = !isLong || isPrinting;
  if (isWhole) {
    for (const position of items.keys()) add(position, 0);
  } else {
    for (const place of virtualizer.getVirtualItems()) {
      add(place.index, Math.max(place.start - end, 0));
      end = place.end;
    }
  }
  const total = isWhole ? 0 : virtualizer.getTotalSize() + scrollMargin;

  const getItemProps = ({ key, position }: DrawnItem) => {
    const remember = () => {
      lastUsed.current = key;
    };
    return {
      "data-index": position,
      onClickCapture: remember,
      onFocusCapture: remember,
      ref: isWhole ? undefined : virtualizer.measureElement,
    };
  };
  return { drawn, roomAtEnd: Math.max(total - end, 0), isWhole, getItemProps };
};
