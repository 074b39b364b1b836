import { type RefObject, useLayoutEffect } from "react";

/** Gives the columns the widths that suit the rows drawn at the moment, and keeps them. */
const fixColumns = (table: HTMLTableElement) => {
  const cells = [...(table.tHead?.rows[0]?.cells ?? [])];
  table.style.tableLayout = "auto";
  for (const cell of cells) cell.style.width = "";
  const widths = cells.map((cell) => cell.getBoundingClientRect().width);
  cells.forEach((cell, index) => {
    cell.style.width = `${widths[index]}px`;
  });
  table.style.tableLayout = "fixed";
};

/** Keeps the columns from changing their width with the rows that are drawn at the moment. */
export const useSteadyColumns = (
  body: RefObject<HTMLTableSectionElement | null>,
  records: readonly unknown[],
) =>
  // biome-ignore lint/correctness/useExhaustiveDependencies: other records have other widths
  useLayoutEffect(() => {
    const table = body.current?.closest("table");
    if (!table) return;
    fixColumns(table);

    let { innerWidth } = window;
    // A phone reports its hiding address bar as well.
    const fixAnew = () => {
      if (window.innerWidth === innerWidth) return;
      ({ innerWidth } = window);
      fixColumns(table);
    };
    window.addEventListener("resize", fixAnew);
    return () => window.removeEventListener("resize", fixAnew);
  }, [body, records]);
