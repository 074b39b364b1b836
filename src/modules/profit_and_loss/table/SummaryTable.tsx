import { upperFirst } from "lodash-es";
import type { Key, ReactNode } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { LongBody, SortIndicator } from "@/components/ro-ru/table";
import { tableStyles as styles } from "./tableStyles";

interface SummaryRow {
  id: Key;
  label: ReactNode;
  /** Nothing and 0 are shown as "--". Long tables ask for them when the row is drawn. */
  values: ReactNode[] | (() => ReactNode[]);
}

interface SummaryHeader {
  label: string;
  values: string[];
}

interface SummaryTableProps {
  title?: ReactNode;
  /** Stands at the other end of the title's line. */
  action?: ReactNode;
  header?: SummaryHeader;
  data: readonly SummaryRow[];
  footer?: SummaryRow;
  /** Gets the text of the header that was clicked. Without it the table can't be sorted. */
  onSort?: (header: string) => void;
  /** The text of the header by which the rows are sorted. */
  sortCriteria?: string;
  isAscending?: boolean;
}

const { css } = kitStyleSheet;

const capitalize = (text: ReactNode) => (typeof text === "string" ? upperFirst(text) : text);

const Cells = ({ values }: Pick<SummaryRow, "values">) =>
  (typeof values === "function" ? values() : values).map((value, position) => (
    <td key={position} className={css(styles.tableData, styles.rightAlignedText)}>
      {value || "--"}
    </td>
  ));

const drawRow = ({ label, values }: SummaryRow) => (
  <tr>
    <th scope="row" className={css(styles.tableData, styles.leftAlignedText)}>
      {capitalize(label)}
    </th>
    <Cells values={values} />
  </tr>
);

const getKey = ({ id }: SummaryRow) => id;

type SortProps = Pick<SummaryTableProps, "isAscending" | "onSort" | "sortCriteria">;

const HeaderCells = ({
  header: { label, values },
  isAscending = true,
  onSort,
  sortCriteria,
}: SortProps & { header: SummaryHeader }) =>
  [label, ...values].map((text, position) => {
    const isSorted = onSort && text === sortCriteria;
    const alignment = position ? styles.rightAlignedText : styles.leftAlignedText;
    return (
      <th
        key={text}
        aria-sort={isSorted ? (isAscending ? "ascending" : "descending") : undefined}
        className={css(styles.tableHead, alignment, onSort && styles.pointer)}
        onClick={onSort && (() => onSort(text))}
        scope="col"
      >
        {onSort ? (
          <button type="button" className={css(styles.sortButton)}>
            {text}
          </button>
        ) : (
          text
        )}
        {isSorted && <SortIndicator sortDirection={isAscending ? "asc" : "desc"} />}
      </th>
    );
  });

/** A table of figures, of any length. Whoever draws it sorts the rows. */
export const SummaryTable = ({
  action,
  data,
  footer,
  header,
  title,
  ...sorting
}: SummaryTableProps) => (
  <div className={css(styles.scroller)}>
    <table className={css(styles.summaryTable)}>
      <thead>
        {(title || action) && (
          <tr>
            <td className={css(styles.titleCell)} colSpan={1 + (header?.values.length ?? 1)}>
              <div className={css(styles.tableTitleRow)}>
                <span>{capitalize(title)}</span>
                <span className={css(styles.screenOnly)}>{action}</span>
              </div>
            </td>
          </tr>
        )}
        {header && (
          <tr>
            <HeaderCells {...sorting} header={header} />
          </tr>
        )}
      </thead>
      <LongBody records={data} drawRow={drawRow} getKey={getKey} estimatedHeight={44} />
      {footer && (
        // No foot of the table: that would stand below each part of it on paper.
        <tbody>
          <tr>
            <th scope="row" className={css(styles.tableHead, styles.leftAlignedText)}>
              {footer.label}
            </th>
            <Cells values={footer.values} />
          </tr>
        </tbody>
      )}
    </table>
  </div>
);
