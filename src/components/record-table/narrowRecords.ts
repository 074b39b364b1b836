import { camelCase, uniq } from "lodash-es";
import { type DataColumn, drawValue } from "@/components/ro-ru/table";
import { naturalSort } from "@/lib/format";

/** What is searched, and the values chosen of each column, by its name. */
export interface TableFilters {
  search: string;
  [column: string]: string | string[];
}

/** A column's name among the filters and in the address. */
export const nameOf = ({ heading }: { heading: string }) => camelCase(heading);

/** What a column shows of a record, as far as that is text. */
const readText = <Item>(column: DataColumn<Item>, record: Item): string => {
  const shown = drawValue(column, record);
  return typeof shown === "string" || typeof shown === "number" ? String(shown) : "";
};

/** Each value that a column shows of the records, once. */
export const listValues = <Item>(column: DataColumn<Item>, records: readonly Item[]): string[] =>
  uniq(records.map((record) => readText(column, record)))
    .filter(Boolean)
    .sort(naturalSort);

/** The records that show one of the chosen values in each filtered column, and anywhere what is searched. */
export const narrowRecords = <Item>(
  records: readonly Item[],
  columns: readonly DataColumn<Item>[],
  { search, ...chosen }: TableFilters,
): readonly Item[] => {
  const wanted = search.trim().toLowerCase();
  const filtered = columns.flatMap((column) => {
    const values = chosen[nameOf(column)] ?? [];
    return values.length ? { column, values } : [];
  });
  return records.filter(
    (record) =>
      filtered.every(({ column, values }) => values.includes(readText(column, record))) &&
      columns.some((column) => readText(column, record).toLowerCase().includes(wanted)),
  );
};
