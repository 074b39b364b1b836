import { Definition, DefinitionList } from "@/components/ro-ru/display";
import { drawValue } from "./DataRow";
import type { DataColumn } from "./dataColumn";

interface RecordFactsProps<Item> {
  /** Those of the records' table. The main one is left out: it names the card or the page around. */
  columns: readonly DataColumn<NoInfer<Item>>[];
  record: Item;
}

/** What a table's row tells of a record, for its page or its card: a line for each value that there is. */
export const RecordFacts = <Item,>({ columns, record }: RecordFactsProps<Item>) => (
  <DefinitionList>
    {columns.map(
      (column) =>
        !column.isMain && (
          <Definition key={column.heading} term={column.heading}>
            {drawValue(column, record)}
          </Definition>
        ),
    )}
  </DefinitionList>
);
