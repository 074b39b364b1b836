import { memoize, range } from "lodash-es";
import { Fragment, type ReactNode, useMemo, useRef } from "react";
import { useSteadyColumns } from "./useSteadyColumns";
import { useVisibleRows } from "./useVisibleRows";

interface LongBodyProps<Item> {
  records: readonly Item[];
  drawRow: (record: Item, position: number) => ReactNode;
}

/** Draws each row once for all the scrolling past it. */
const useRow = <Item,>({ records, drawRow }: LongBodyProps<Item>) =>
  useMemo(() => {
    const draw = (position: number) => {
      const record = records[position];
      return record && <Fragment key={position}>{drawRow(record, position)}</Fragment>;
    };
    return memoize(draw);
  }, [records, drawRow]);

const Space = ({ height }: { height: number }) => (
  <tr aria-hidden style={{ height }}>
    <td style={{ padding: 0 }} />
  </tr>
);

/** The body of a table with thousands of rows: only those near the screen are drawn. */
export const LongBody = <Item,>(props: LongBodyProps<Item>) => {
  const { records } = props;
  const body = useRef<HTMLTableSectionElement>(null);
  const { first, end, height } = useVisibleRows(body, records.length);
  useSteadyColumns(body, records);
  const getRow = useRow(props);

  return (
    <tbody ref={body}>
      <Space height={first * height} />
      {range(first, end).map(getRow)}
      <Space height={(records.length - end) * height} />
    </tbody>
  );
};
