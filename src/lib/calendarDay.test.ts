/*
 * Pins the clock to check where words, weekday names and plain dates take over from each other.
 */
import { afterEach, expect, it, vi } from "vitest";
import { formatCalendarDay } from "./calendarDay";

afterEach(() => {
  vi.useRealTimers();
});

it.each([
  ["2024-03-09", "Yesterday"],
  ["2024-03-10", "Today"],
  ["2024-03-11", "Tomorrow"],
  ["2024-03-16", "Saturday"],
  ["2024-03-04", "Monday"],
  ["2024-03-17", "03/17/2024"],
  ["2024-03-03", "03/03/2024"],
])("calls %s %s on a Sunday evening", (date, words) => {
  // Half an hour before midnight, tomorrow must still count as a whole day off.
  vi.useFakeTimers({ now: new Date(2024, 2, 10, 23, 30) });
  expect(formatCalendarDay(date)).toBe(words);
});
