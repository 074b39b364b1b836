import dayjs from "dayjs";
import type { ReportParameter } from "@/collection/graphql/reports";
import { API_VERSION } from "@/lib/ajax";

/** What is chosen for a parameter: the ids of records stand in a list. */
export type ReportValue = string | number | readonly number[] | null | undefined;

/** In the order in which the server is asked. A plain object would put ids like "2" first. */
export type ReportValues = ReadonlyMap<string, ReportValue>;

/** A name of the question and its text. */
export type Entry = [name: string, text: string];

const yearToToday = () =>
  [dayjs().subtract(1, "year"), dayjs()].map((day) => day.format("YYYY-MM-DD")).join();

/** Only dates have a default where the server names none. */
const getDefault = ({ default: given, required, type }: ReportParameter) =>
  given ?? (required && type === "date_range" ? yearToToday() : undefined);

/** The parameters as the page starts with them. */
export const withDefaults = (parameters: readonly ReportParameter[]) =>
  parameters.map((parameter) => ({ ...parameter, default: getDefault(parameter) }));

/** What is asked before anything was chosen. */
export const getFirstEntries = (parameters: readonly ReportParameter[]): Entry[] =>
  parameters.map(({ default: value, id }) => [id, value ? String(value) : ""]);

/** What is asked with the chosen values. Nobody is asked for nothing, but an emptied list is told. */
export const toEntries = (values: ReportValues): Entry[] =>
  [...values].flatMap(([id, value]): Entry[] => (value ? [[id, String(value)]] : []));

/** Where a report is run, for the page or for a file. */
export const getRunAddress = (id: number | string, format: string, entries: readonly Entry[]) =>
  `/${API_VERSION}/planner/reports/download?${new URLSearchParams([
    ["id", String(id)],
    ["format", format],
    ...entries,
  ])}`;
