import { Fragment, type Key, type ReactNode, useRef } from "react";
import { useLongList } from "@/components/ro-ru/long-list";
import { useSteadyColumns } from "./useSteadyColumns";

interface LongBodyProps<Item> {
  records: readonly Item[];
  /** Draws a record's row, of any height. */
  drawRow: (record: Item, position: number) => ReactNode;
  /** A record's id. Without it a row belongs to its position. */
  getKey?: (record: Item, position: number) => Key;
  /** Counts the pixels of a usual row. */
  estimatedHeight?: number;
  /** The keys of rows that stay drawn wherever they are, as what is typed in them would be lost. */
  kept?: readonly Key[];
}

const Room = ({ height }: { height: number }) => (
  <tr aria-hidden style={{ height }}>
    <td style={{ border: "none", padding: 0 }} />
  </tr>
);

/** Has a width alone: at the table's edge, the line above the first record would be cut off. */
const edge = { borderTop: "1px solid transparent" };

const getPosition = (_record: unknown, position: number) => position;

/**
 * The body of a table with thousands of rows, with or without a head: only the rows near the window
 * are drawn, and on paper all. They scroll with the page.
 */
export const LongBody = <Item,>({
  records,
  drawRow,
  getKey = getPosition,
  estimatedHeight = 52,
  kept,
}: LongBodyProps<Item>) => {
  const start = useRef<HTMLTableSectionElement>(null);
  const rules = { draw: drawRow, estimatedHeight, getKey, items: records, kept };
  const list = useLongList({ start, ...rules });
  const { drawn, roomAtEnd, getItemProps } = list;
  useSteadyColumns(start, list.isWhole);
  return (
    <>
      <tbody ref={start}>
        {/* After a body without a row, Firefox draws no lines between the others. */}
        <tr aria-hidden style={edge} />
      </tbody>
      {drawn.map((row) => (
        <Fragment key={row.key}>
          {row.room > 0 && (
            <tbody>
              <Room height={row.room} />
            </tbody>
          )}
          <tbody {...getItemProps(row)}>{row.content}</tbody>
        </Fragment>
      ))}
      {roomAtEnd > 0 && (
        <tbody>
          <Room height={roomAtEnd} />
        </tbody>
      )}
    </>
  );
};
