/*
 * Draws a report as a PDF on letter paper: title, origin, then its sections one below the other. A
 * section with rows becomes one table whose head also holds the section's texts, and a section
 * without rows shows its texts alone. The fonts and the limits on what the library may open are
 * set before each document is made. The widest table decides how all the pages lie.
 */
import { createRequire } from "node:module";
import { dirname, join } from "node:path";
import pdfmake from "pdfmake";
import type { Content, TableCell } from "pdfmake/interfaces";
import type { Section } from "../answers.ts";
import { formatCell } from "../formatCell.ts";
import type { Column, Table } from "../report.ts";

export interface PrintedReport {
  title: string;
  /** Whose report it is, and of which day. */
  origin: string;
  sections: Section[];
}

/** Tables with more columns lie on their side. */
const MOST_UPRIGHT = 6;

/**
 * The folder is found from the installed package itself, so it doesn't depend on the directory in
 * which the process was started.
 */
const fontFolder = join(
  dirname(createRequire(import.meta.url).resolve("pdfmake/package.json")),
  "fonts/Roboto",
);
const roboto = {
  normal: join(fontFolder, "Roboto-Regular.ttf"),
  bold: join(fontFolder, "Roboto-Medium.ttf"),
};

/** The library would also read files and addresses that a text names. */
const restrictAccess = () => {
  pdfmake.setFonts({ Roboto: roboto });
  // The two font files must stay readable, or no text could be drawn.
  pdfmake.setLocalAccessPolicy((path) => Object.values(roboto).includes(path));
  pdfmake.setUrlAccessPolicy(() => false);
};

const alignmentOf = ({ kind }: Column) =>
  kind === "money" || kind === "number" ? "right" : "left";

/**
 * Empty texts make no entry, so the length of the list is the number of lines that are really
 * drawn. drawTable counts its header rows by it.
 */
const drawTexts = ({ heading, text, title }: Section) => [
  ...(title ? [{ bold: true, fontSize: 13, text: title }] : []),
  ...(text ? [{ text }] : []),
  ...(heading ? [{ bold: true, fontSize: 9, text: heading }] : []),
];

/** The texts belong to the table's head: none stands alone at the foot of a page. */
const drawTable = (section: Section, { columns, rows, total }: Table): Content => {
  const drawRow = (row: Table["rows"][number], bold = false): TableCell[] =>
    columns.map((column) => ({
      alignment: alignmentOf(column),
      bold,
      text: formatCell(row[column.id], column),
    }));
  // A cell that spans the table still needs its neighbours in the row: with four columns, one text
  // is followed by three empty cells.
  const texts = drawTexts(section).map((text) => [
    { ...text, colSpan: columns.length },
    ...columns.slice(1).map(() => ({ text: "" })),
  ]);
  const headings = columns.map((column) => ({
    alignment: alignmentOf(column),
    bold: true,
    text: column.title,
  }));
  // The texts and the row of headings: two texts make three header rows.
  const headerRows = texts.length + 1;
  return {
    layout: {
      hLineColor: (line) => (line > headerRows ? "#c7cad1" : "#454a54"),
      hLineWidth: (line) => (line < headerRows ? 0 : 0.5),
      vLineWidth: () => 0,
    },
    margin: [0, 0, 0, 10],
    table: {
      body: [
        ...texts,
        headings,
        ...rows.map((row) => drawRow(row)),
        ...(total ? [drawRow(total, true)] : []),
      ],
      dontBreakRows: true,
      headerRows,
      keepWithHeaderRows: 1,
      widths: columns.map(({ kind }) => (kind ? "auto" : "*")),
    },
  };
};

const drawSection = (section: Section): Content =>
  section.table?.rows.length
    ? drawTable(section, section.table)
    : { margin: [0, 0, 0, 10], stack: drawTexts(section) };

/** A report on paper: whole tables, with their headings on each page. */
export const writePdf = async ({ origin, sections, title }: PrintedReport) => {
  restrictAccess();
  // A section without a table counts as no columns.
  const columns = sections.map(({ table }) => table?.columns.length ?? 0);
  const hasRows = sections.some(({ table }) => table?.rows.length);
  return pdfmake
    .createPdf({
      content: [
        { bold: true, fontSize: 16, text: title },
        { color: "#737b8c", margin: [0, 2, 0, 12], text: origin },
        ...sections.map(drawSection),
        ...(hasRows ? [] : [{ text: "No data exists for the requested filters." }]),
      ],
      defaultStyle: { font: "Roboto", fontSize: 8 },
      footer: (page, pages) => ({
        alignment: "right",
        margin: [36, 12, 36, 0],
        text: `${title} · ${page} / ${pages}`,
      }),
      info: { title },
      pageMargins: [36, 36, 36, 40],
      pageOrientation: Math.max(...columns) > MOST_UPRIGHT ? "landscape" : "portrait",
      pageSize: "LETTER",
    })
    .getBuffer();
};
