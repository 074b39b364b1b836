import { ajax } from "@/lib/ajax";
import type { LegacyUnit } from "./LegacyUnit";
import { setUnits } from "./unitTable";

const texts = ["id", "name", "symbol", "type", "name_plural", "symbol_plural"];

const isUnit = (row: unknown): row is LegacyUnit =>
  texts.every((key) => typeof Object(row)[key] === "string");

const takeIn = (answer: { units?: unknown } | null | undefined) => {
  if (Array.isArray(answer?.units)) setUnits(answer.units.filter(isUnit));
};

// Nobody waits for the server's list: without it the built-in one stays in force.
ajax<{ units?: unknown } | null>("/list/units").then(takeIn, () => {});
