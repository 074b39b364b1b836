import { roundDecimal } from "@/lib/decimal";
import { formatCurrency } from "@/lib/format/formatCurrency";
import type { Cell, Column } from "./report.ts";

/** Days are shown as people here write them: "04/15/2024". */
const formatDay = (day: string) => day.replace(/^(\d{4})-(\d\d)-(\d\d)$/, "$2/$3/$1");

const formatNumber = (value: number, places: number) =>
  roundDecimal(value, places).toLocaleString("en-US", { maximumFractionDigits: places });

/** A cell as other programs read it, without the last traces of binary numbers. */
export const toValue = (value: Cell, { places = 2 }: Column) =>
  typeof value === "number" ? roundDecimal(value, places) : (value ?? "");

/** A cell as it is read, on the page and on paper. */
export const formatCell = (value: Cell, { kind, places = 2 }: Pick<Column, "kind" | "places">) => {
  if (value === null || value === undefined) return "";
  if (typeof value === "string") return kind === "day" ? formatDay(value) : value;
  if (kind === "money") return formatCurrency(value, places);
  return formatNumber(value, places);
};
