import { Fragment, type Key, type ReactNode, useRef } from "react";
import type { Spacing, SpacingName } from "@/components/ro-ru/constants";
import { useLongList } from "./useLongList";

interface LongListProps<Item> {
  items: readonly Item[];
  /** Draws an item; it may have any height. */
  children: (item: Item, position: number) => ReactNode;
  getKey: (item: Item, position: number) => Key;
  /** Counts the pixels of a usual item with its gap, which the scroll bar goes by at first. */
  estimatedHeight?: number;
  /** A list with no more items is drawn whole, 100 when missing. */
  short?: number;
  /** The keys of items that stay drawn wherever they are, as what was opened in them would close. */
  kept?: readonly Key[];
  /** The room between two items. */
  gap?: (typeof Spacing)[SpacingName];
}

/**
 * Cards or other blocks below each other, thousands if need be: only those near the window are drawn,
 * and on paper all. They scroll with the page.
 */
export const LongList = <Item,>({
  items,
  children,
  getKey,
  estimatedHeight = 120,
  gap,
  kept,
  short,
}: LongListProps<Item>) => {
  const start = useRef<HTMLDivElement>(null);
  const { drawn, roomAtEnd, getItemProps } = useLongList({
    start,
    items,
    draw: children,
    getKey,
    estimatedHeight,
    kept,
    short,
  });
  return (
    // Browsers that keep the view steady by themselves would correct it a second time.
    <div ref={start} style={{ overflowAnchor: "none" }}>
      {drawn.map((item) => (
        <Fragment key={item.key}>
          {item.room > 0 && <div style={{ height: item.room }} />}
          {/* The gap belongs to what is measured. */}
          <div {...getItemProps(item)} style={{ paddingBottom: gap }}>
            {item.content}
          </div>
        </Fragment>
      ))}
      <div style={{ height: roomAtEnd }} />
    </div>
  );
};
