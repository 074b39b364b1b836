import type { FieldFunctionOptions, TypePolicy } from "@apollo/client";

const readDate = ({ readField }: FieldFunctionOptions) => readField<string>("date") ?? "";

/** The parts of a daily reading's date. `lookup` pairs it with the average of that calendar day. */
export const dailyReadingFields: TypePolicy["fields"] = {
  day: (_, options) => readDate(options).split("-")[2] ?? null,
  month: (_, options) => readDate(options).split("-")[1] ?? null,
  lookup: (_, options) => readDate(options).replace(/^\d{4}-/, ""),
};
