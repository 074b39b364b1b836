/*
 * Checks how parameters become the entries of a question and its address, before and after
 * something is chosen.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import {
  getFirstEntries,
  getRunAddress,
  type ReportValue,
  toEntries,
  withDefaults,
} from "./reportValues";

beforeEach(() => {
  // Months count from 0, so this is 14 May 2024, late in the evening. Written in UTC it would
  // already be 15 May in American time zones, so the expected dates hold there only if local days
  // are used.
  vi.useFakeTimers({ now: new Date(2024, 4, 14, 23, 30) });
});
afterEach(() => {
  vi.useRealTimers();
});

const parameter = { title: "", type: "date_range" };

it("starts with the last year where dates must be given, and with the server's values", () => {
  // The id "2" stands before "1" to prove that the order is kept; a plain object would turn it
  // round.
  const parameters = withDefaults([
    { ...parameter, id: "2", required: true },
    { ...parameter, id: "1" },
    { ...parameter, id: "year", type: "year", required: true },
    { ...parameter, default: 2023, id: "month", type: "month" },
    { ...parameter, default: 0, id: "count", type: "int" },
  ]);
  const entries = getFirstEntries(parameters);
  expect(entries.map((entry) => entry.join("="))).toEqual([
    "2=2023-05-14,2024-05-14",
    "1=",
    "year=",
    "month=2023",
    "count=",
  ]);
  expect(getRunAddress("a&b", "pdf", entries.slice(0, 2))).toBe(
    "/v2.0/planner/reports/download?id=a%26b&format=pdf&2=2023-05-14%2C2024-05-14&1=",
  );
});

it("asks only with what is chosen, and with lists that were emptied", () => {
  const values = new Map<string, ReportValue>([
    ["types", [3, 4]],
    ["groups", []],
    ["fields", ""],
    ["year", 0],
    ["planned", "false"],
    ["none", undefined],
  ]);
  // Zero, the empty text and `undefined` are falsy and vanish, while `[]` is truthy and "false" is
  // a text like any other.
  expect(toEntries(values)).toEqual([
    ["types", "3,4"],
    ["groups", ""],
    ["planned", "false"],
  ]);
});
