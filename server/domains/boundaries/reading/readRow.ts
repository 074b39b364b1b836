import type { Drawn } from "./Drawn.ts";

/**
 * Finds what is written beside a shape. Each program has its own names for the columns, and writes them
 * in its own way: "FIELD_NAME", "Field Name" and "fieldname" are one.
 */
export const readRow = ({ properties }: Drawn) => {
  const values = new Map<string, unknown>(
    Object.entries(properties ?? {}).map(([column, value]) => [
      column.toLowerCase().replace(/[^a-z]/g, ""),
      value,
    ]),
  );
  const textOf = (column: string) => {
    const value = values.get(column);
    return typeof value === "string" || Number.isFinite(value) ? String(value).trim() : "";
  };
  return {
    has: (columns: readonly string[]) => columns.some((column) => values.has(column)),
    /** What stands under the first of the names that has anything. */
    textOf: (columns: readonly string[]) => columns.map(textOf).find(Boolean)?.slice(0, 255),
    valueOf: (columns: readonly string[]) =>
      columns.map((column) => values.get(column)).find((value) => value ?? false),
  };
};
