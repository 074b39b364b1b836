/*
 * Wraps a query in readers that each take the name of a parameter and give its value in the type a
 * report needs. All of them go through textOf, which trims and makes a blank value undefined.
 * Numbers, years and days that don't fit throw a refusal that names the parameter.
 */
import type { Period } from "@/lib/paymentDays";
import { invalid } from "../../refusal.ts";
import { isCropYear } from "../cropYear.ts";

/**
 * The pattern alone would accept "2024-13-01", which Date.parse refuses.
 */
const isDay = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text) && !Number.isNaN(Date.parse(text));

/** Reads the values of a report's parameters as the page sends them. An empty one narrows nothing. */
export const readGiven = (query: URLSearchParams) => {
  const textOf = (name: string) => query.get(name)?.trim() || undefined;
  // Gaps are dropped: "3,,5" gives "3" and "5".
  const listOf = (name: string) => textOf(name)?.split(",").filter(Boolean);

  const wholeOf = (name: string, least: number, most: number, otherwise: number) => {
    const number = Number(textOf(name) ?? otherwise);
    if (!Number.isInteger(number) || number < least || number > most)
      throw invalid({ [name]: "invalid" });
    return number;
  };

  return {
    textOf,
    listOf,
    wholeOf,
    idsOf: (name: string) => {
      const ids = listOf(name)?.map(Number);
      if (ids?.some((id) => !Number.isInteger(id))) throw invalid({ [name]: "invalid" });
      return ids;
    },
    isSet: (name: string) => textOf(name) === "true",
    yearOf: (name: string) => {
      const year = Number(textOf(name) ?? new Date().getFullYear());
      if (!isCropYear(year)) throw invalid({ [name]: "invalid" });
      return year;
    },
    /** Either day may be left open. */
    periodOf: (name: string): Period => {
      const [first = "", last = ""] = textOf(name)?.split(",") ?? [];
      if ([first, last].some((day) => day && !isDay(day))) throw invalid({ [name]: "invalid" });
      // An open side gets a bound at the far end: "2024-03-01," runs to "9999-12-31".
      return { first: first || "0000-01-01", last: last || "9999-12-31" };
    },
  };
};

export type Given = ReturnType<typeof readGiven>;
