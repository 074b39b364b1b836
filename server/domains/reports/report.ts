import type { Area } from "../../session/rights.ts";
import type { Visit } from "../../visit.ts";
import type { Given } from "./given.ts";

/** What a cell holds: dates as "2024-04-15", money in dollars. */
export type Cell = string | number | null | undefined;

export interface Column {
  id: string;
  title: string;
  /** A text unless told otherwise. */
  kind?: "day" | "money" | "number";
  /** The decimals of a number: two unless told otherwise. */
  places?: number;
  /** Can't be left out of the report. */
  isRequired?: boolean;
}

export type Row = Record<string, Cell>;

export interface Table {
  columns: readonly Column[];
  rows: Row[];
  total?: Row;
}

/** What the work on a crop was, one kind after the other. */
export interface WorkGroup {
  type: { name: string };
  activities: Table;
  inputs: Table;
}

export interface FieldSeason {
  field: { id: number; name: string; group?: { name: string } };
  crops: {
    crop: {
      id: number;
      acreage: string;
      commodity: { name: string };
      yieldPerAcre: string;
      totalCostTotal: string;
    };
    activities: WorkGroup[];
  }[];
}

export interface CropPosition {
  year: number;
  commodity: { name: string; color: string; abbr: string };
  headers: { title: string; value: string }[];
  productionSummary: Table;
  contracts: Table;
}

/** A control of the page, and a value of the question. */
export interface Parameter {
  id: string;
  type:
    | "activity_types"
    | "boolean"
    | "commodities"
    | "date_range"
    | "dropdown"
    | "field_groups"
    | "fields"
    | "int"
    | "land_agreements"
    | "month"
    | "year";
  title: string;
  default?: number | string;
  required?: boolean;
  choices?: { label: string; value: number | string }[];
}

interface ReportOfType<Type extends string, Answer> {
  id: string;
  title: string;
  description: string;
  type: Type;
  /** What its readers must be allowed to read, beside reports. */
  areas: readonly Area[];
  parameters: (visit: Visit) => Parameter[];
  run: (given: Given, visit: Visit) => Answer;
}

export type TabularReport = ReportOfType<"tabular", Table> & {
  /** Those that the reader may see. */
  columns: (visit: Visit) => Column[];
};

export type Report =
  | TabularReport
  | ReportOfType<"field-season", FieldSeason[]>
  | ReportOfType<"marketing", CropPosition>;
