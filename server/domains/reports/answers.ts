import { formatCell } from "./formatCell.ts";
import type { CropPosition, FieldSeason, Row, Table } from "./report.ts";

/** What a report has found, by the type of its view. */
export type Answer =
  | { type: "tabular"; answer: Table }
  | { type: "field-season"; answer: FieldSeason[] }
  | { type: "marketing"; answer: CropPosition };

/** A table as the page draws it: it shows the texts as they come. */
const describeTable = ({ columns, rows, total }: Table) => {
  const write = (row: Row) =>
    Object.fromEntries(columns.map((column) => [column.id, formatCell(row[column.id], column)]));
  return {
    columns: columns.map(({ id, kind, title }) => ({
      id,
      title,
      type: kind === "number" || kind === "money" ? "number" : "string",
    })),
    rows: rows.map(write),
    total: total && rows.length ? write(total) : undefined,
  };
};

/** What the page draws. */
export const toPage = ({ answer, type }: Answer) => {
  if (type === "tabular") return describeTable(answer);
  if (type === "marketing") {
    return {
      ...answer,
      contracts: describeTable(answer.contracts),
      productionSummary: describeTable(answer.productionSummary),
    };
  }
  const fields = answer.map(({ crops, field }) => ({
    field,
    crops: crops.map(({ activities, crop }) => ({
      crop,
      activities: activities.map((group) => ({
        type: group.type,
        activities: describeTable(group.activities),
        inputs: describeTable(group.inputs),
      })),
    })),
  }));
  return { fields };
};

/** A part of a printed report. */
export interface Section {
  /** A large heading begins a field or a crop. */
  title?: string;
  heading?: string;
  text?: string;
  table?: Table;
}

const nameField = ({ group, name }: FieldSeason["field"]) =>
  [group?.name, name].filter(Boolean).join(" - ");

/** The first part carries the title. */
const withTitle = (parts: Section[], title: string, text: string): Section[] => {
  const [first, ...others] = parts;
  return [{ ...first, text, title }, ...others];
};

/** What paper shows, from the top down. */
export const toSections = ({ answer, type }: Answer): Section[] => {
  if (type === "tabular") return [{ table: answer }];
  if (type === "marketing") {
    const { commodity, contracts, headers, productionSummary, year } = answer;
    const parts = [
      { heading: "Production & Revenue Summary", table: productionSummary },
      { heading: "Contracts", table: contracts },
    ];
    const facts = headers.map(({ title, value }) => `${title}: ${value}`).join("     ");
    return withTitle(parts, `${year} ${commodity.name}`, facts);
  }
  return answer.flatMap(({ crops, field }) =>
    crops.flatMap(({ activities, crop }) => {
      const parts = activities.flatMap((group) => [
        { heading: group.type.name, table: group.activities },
        ...(group.inputs.rows.length ? [{ heading: "Inputs", table: group.inputs }] : []),
      ]);
      const title = `${nameField(field)}: ${crop.commodity.name}`;
      const facts = `${crop.acreage} acres     Yield: ${crop.yieldPerAcre}     Production cost: ${crop.totalCostTotal}`;
      return withTitle(parts, title, facts);
    }),
  );
};

/** All activities of the fields, or all inputs, in one table. */
const joinFields = (fields: FieldSeason[], part: "activities" | "inputs"): Table => {
  const groups = fields.flatMap(({ crops, field }) =>
    crops.flatMap(({ activities, crop }) =>
      activities.map((group) => ({
        field: { crop: crop.commodity.name, field: nameField(field), type: group.type.name },
        table: group[part],
      })),
    ),
  );
  return {
    columns: [
      { id: "field", title: "Field" },
      { id: "crop", title: "Crop" },
      { id: "type", title: "Activity" },
      ...(groups[0]?.table.columns ?? []),
    ],
    rows: groups.flatMap(({ field, table }) => table.rows.map((row) => ({ ...row, ...field }))),
  };
};

/** What a spreadsheet takes: as few tables as can be, each of one kind. */
export const toSheets = ({ answer, type }: Answer): { name: string; table: Table }[] => {
  if (type === "tabular") return [{ name: "Report", table: answer }];
  if (type === "marketing") {
    return [
      { name: "Production", table: answer.productionSummary },
      { name: "Contracts", table: answer.contracts },
    ];
  }
  return [
    { name: "Activities", table: joinFields(answer, "activities") },
    { name: "Inputs", table: joinFields(answer, "inputs") },
  ];
};
