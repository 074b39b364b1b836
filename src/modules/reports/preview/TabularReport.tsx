import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone, wide } from "@/components/ro-ru/styles/mediaQueries";
import { DataTable } from "@/components/ro-ru/table";
import { NoReportData } from "./NoReportData";
import type { TabularData } from "./ReportAnswer";

interface TabularReportProps extends TabularData {
  showResultCount?: boolean;
}

type Row = TabularData["rows"][number];

// A season's work has hundreds of rows, which are to take few sheets.
const print = {
  fontSize: Typography.sizes.xs,
  lineHeight: 1.25,
  padding: "3px 4px",
  whiteSpace: "normal",
} as const;

// A report is read to its last word, and beside its filters there is little room for it.
const cell = {
  maxWidth: "none",
  paddingLeft: Spacing.xsmall,
  paddingRight: Spacing.xsmall,
  // Names take two lines before the last columns leave the window.
  [wide]: { whiteSpace: "normal" },
  "@media print": print,
  "th&": { verticalAlign: "bottom", whiteSpace: "normal" },
} as const;

const styles = kitStyleSheet.create({
  cell,
  // Tells what a row is about while the others are scrolled.
  firstCell: {
    ...cell,
    backgroundColor: UIColors.white,
    // Else it would cover the lines between the rows.
    backgroundClip: "padding-box",
    left: 0,
    position: "sticky",
    [phone]: { maxWidth: "8rem", minWidth: "6rem", ":first-of-type": { whiteSpace: "normal" } },
    "@media print": { ...print, position: "static" },
  },
  longText: {
    minWidth: "12rem",
    overflowWrap: "anywhere",
    whiteSpace: "normal",
    "@media print": { minWidth: 0 },
  },
  // The first column stays narrow on a phone.
  firstText: { [phone]: { minWidth: 0 } },
});

/** Longer texts take several lines. */
const ONE_LINE = 36;

const drawText = (text = "", isFirst = false) => {
  if (text.length <= ONE_LINE) return text;
  const look = kitStyleSheet.css(styles.longText, isFirst && styles.firstText);
  return <div className={look}>{text}</div>;
};

/** A table as the server has written it. */
export const TabularReport = ({
  columns,
  rows,
  showResultCount = false,
  title,
  total,
}: TabularReportProps) => {
  if (!rows.length) return <NoReportData />;
  return (
    <>
      {title && <h3>{title}</h3>}
      {showResultCount && <p>Showing {rows.length.toLocaleString()} results</p>}
      <DataTable
        columns={columns.map((column, position) => ({
          draw: (row: Row) => drawText(row[column.id], position === 0),
          heading: column.title,
          style: position ? styles.cell : styles.firstCell,
          total: total?.[column.id],
          type: column.type === "number" ? "number" : "string",
        }))}
        values={rows}
      />
    </>
  );
};
