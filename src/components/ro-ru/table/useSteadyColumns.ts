import { type RefObject, useLayoutEffect } from "react";

/** Keeps the columns from changing their width with the rows that are drawn at the moment. */
export const useSteadyColumns = (
  body: RefObject<HTMLTableSectionElement | null>,
  records: readonly unknown[],
) =>
  // biome-ignore lint/correctness/useExhaustiveDependencies: other records have other widths
  useLayoutEffect(() => {
    const table = body.current?.closest("table");
    if (!table) return;
    const cells = [...(table.tHead?.rows[0]?.cells ?? [])];
    table.style.tableLayout = "auto";
    for (const cell of cells) cell.style.width = "";
    const widths = cells.map((cell) => cell.getBoundingClientRect().width);
    cells.forEach((cell, index) => {
      cell.style.width = `${widths[index]}px`;
    });
    table.style.tableLayout = "fixed";
  }, [body, records]);
