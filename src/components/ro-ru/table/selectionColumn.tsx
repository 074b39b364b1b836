import { UIColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { ImmutableSet } from "@/hooks/useImmutableSet";
import type { DataColumn } from "./dataColumn";

interface SelectionOptions<Item> {
  /** The ids of the selected records. */
  selection: ImmutableSet<number>;
  /** What a check box selects, as "agreement 12". */
  nameRecord: (record: Item) => string;
  /** The table's rows, where the header has a check box for all of them. */
  rows?: readonly Item[];
}

const styles = kitStyleSheet.create({
  column: { "@media print": { display: "none" } },
  selected: { backgroundColor: "#edf6ff", outline: `1px solid ${UIColors.blue}` },
});

/** The column of check boxes that select a table's rows. */
export const getSelectionColumn = <Item extends { id: number }>({
  nameRecord,
  rows,
  selection,
}: SelectionOptions<Item>): DataColumn<Item> => {
  const isWhole = Boolean(rows?.length && rows.every(({ id }) => selection.has(id)));
  const toggleAll = () => selection.reconstitute(isWhole || !rows ? [] : rows.map(({ id }) => id));
  return {
    heading: "Selected",
    drawHeading: () =>
      rows && (
        <input aria-label="Select all" checked={isWhole} onChange={toggleAll} type="checkbox" />
      ),
    draw: (record) => (
      <input
        aria-label={`Select ${nameRecord(record)}`}
        checked={selection.has(record.id)}
        onChange={() => selection.toggle(record.id)}
        type="checkbox"
      />
    ),
    style: styles.column,
  };
};

/** How the rows stand out that are selected: a table's `getRowStyle`. */
export const markSelected =
  (selection: ImmutableSet<number>) =>
  ({ id }: { id: number }) =>
    selection.has(id) ? styles.selected : undefined;
