import { type RefObject, useLayoutEffect, useRef } from "react";

/** The widths of a table's columns, from the drawn row with the most cells. */
const measureColumns = (table: HTMLTableElement): number[] => {
  let cells: HTMLTableCellElement[] = [];
  for (const row of table.rows) if (row.cells.length > cells.length) cells = [...row.cells];
  return cells.flatMap((cell) => {
    const width = cell.getBoundingClientRect().width / cell.colSpan;
    return Array.from({ length: cell.colSpan }, () => width);
  });
};

const createColumn = (width: number) => {
  const column = document.createElement("col");
  column.style.width = `${width}px`;
  return column;
};

/**
 * Keeps the columns from changing their width with the rows that are drawn at the moment. A column
 * grows where a row needs more, so that no figure is cut off, and then stays as wide.
 */
export const useSteadyColumns = (body: RefObject<HTMLElement | null>, isWhole: boolean): void => {
  const columns = useRef<HTMLTableColElement>(null);
  const written = useRef("");

  useLayoutEffect(() => {
    const table = body.current?.closest("table");
    if (!table || isWhole || getComputedStyle(table).tableLayout === "fixed") return;
    const group = document.createElement("colgroup");
    columns.current = group;
    table.prepend(group);

    let { innerWidth } = window;
    const forgetWidths = () => {
      // A phone reports its hiding address bar as well.
      if (window.innerWidth === innerWidth) return;
      ({ innerWidth } = window);
      group.replaceChildren();
    };
    window.addEventListener("resize", forgetWidths);
    return () => {
      window.removeEventListener("resize", forgetWidths);
      group.remove();
      columns.current = null;
      written.current = "";
    };
  }, [body, isWhole]);

  // After each drawing, as it may have brought a wider row.
  useLayoutEffect(() => {
    const table = columns.current?.closest("table");
    if (!table) return;
    const widths = measureColumns(table);
    if (written.current === widths.join()) return;
    written.current = widths.join();
    columns.current?.replaceChildren(...widths.map(createColumn));
  });
};
