import { clamp } from "lodash-es";
import { type RefObject, useEffect, useState } from "react";
import { flushSync } from "react-dom";

interface VisibleRows {
  first: number;
  /** The row after the last. */
  end: number;
  /** In pixels, on average. */
  height: number;
}

/** Rows drawn above and below the screen, so that scrolling doesn't outrun the drawing. */
const MARGIN = 15;
const USUAL_HEIGHT = 52;

const getRowHeight = ({ rows }: HTMLTableSectionElement): number => {
  // The first and the last row hold the place of those not drawn.
  const top = rows[1]?.getBoundingClientRect().top ?? 0;
  const bottom = rows[rows.length - 2]?.getBoundingClientRect().bottom ?? 0;
  return (bottom - top) / (rows.length - 2) || USUAL_HEIGHT;
};

const findVisibleRows = (body: HTMLTableSectionElement, count: number): VisibleRows => {
  const height = getRowHeight(body);
  const above = -body.getBoundingClientRect().top / height;
  // In steps, so that most scrolling draws nothing.
  const first = Math.floor((above - MARGIN) / MARGIN) * MARGIN;
  const end = first + Math.ceil(window.innerHeight / height) + 3 * MARGIN;
  // Some rows always stay, to tell how high they are.
  return { first: clamp(first, 0, count - MARGIN), end: clamp(end, MARGIN, count), height };
};

/** Tells which of a long table's rows stand on the screen or near it. */
export const useVisibleRows = (
  body: RefObject<HTMLTableSectionElement | null>,
  count: number,
): VisibleRows => {
  const [visible, setVisible] = useState({ first: 0, end: 2 * MARGIN, height: USUAL_HEIGHT });

  useEffect(() => {
    const update = () => {
      if (!body.current) return;
      const next = findVisibleRows(body.current, count);
      setVisible((last) => (last.first === next.first && last.end === next.end ? last : next));
    };
    // Paper takes them all.
    const drawAll = () =>
      flushSync(() => setVisible({ first: 0, end: count, height: USUAL_HEIGHT }));
    update();
    // Whatever scrolls: the page or a box around the table.
    document.addEventListener("scroll", update, { capture: true, passive: true });
    window.addEventListener("resize", update);
    window.addEventListener("beforeprint", drawAll);
    window.addEventListener("afterprint", update);
    return () => {
      document.removeEventListener("scroll", update, { capture: true });
      window.removeEventListener("resize", update);
      window.removeEventListener("beforeprint", drawAll);
      window.removeEventListener("afterprint", update);
    };
  }, [body, count]);

  return visible;
};
