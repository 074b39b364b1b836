/** One value that a report asks for. */
export interface ReportParameter {
  /** The value's name in the question. */
  id: string;
  /** Which control chooses it. A type that the page doesn't know has none. */
  type: string;
  title: string;
  default?: number | string | null;
  required?: boolean;
  choices?: { label: string; value: number | string }[];
}

/** A column that may be left out, unless it is required. */
export interface ToggleableColumn {
  id: string;
  title: string;
  required: boolean;
}

/** A report as the server describes it. */
export interface ReportDefinition {
  id: number | string;
  title: string;
  description: string;
  /** How its answer is drawn: "field-season", "marketing" or "tabular". */
  type: string;
  /** Not to be listed yet. */
  beta?: boolean;
  parameters: ReportParameter[];
  columns?: ToggleableColumn[];
  /** "json" is what the page itself asks for, each other one is a file. */
  formats: string[];
}
