/*
 * Checks, against a fixed local clock, which days count as new and which recommendations remain.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { filterAdditionalActiveRecommendations, isRecent } from "./recommendations";

beforeEach(() => {
  // The night before, clocks were put forward in much of America.
  vi.useFakeTimers({ now: new Date(2024, 2, 11, 0, 30) });
});
afterEach(() => {
  vi.useRealTimers();
});

// Seen from 11 March, the 9th is 2 days back and new, the 8th is 3 back and not, and the 12th
// gives -1.
it.each([
  ["2024-03-12", true],
  ["2024-03-11", true],
  ["2024-03-09", true],
  ["2024-03-08", false],
])("what was published on %s is new: %s", (day, expected) => {
  expect(isRecent(day)).toBe(expected);
});

it("keeps the latest recommendation of each commodity, in the programme's order", () => {
  const recommend = (id: number, ordinal: number, content = "") => ({
    commodity: { id, ordinal },
    content,
  });
  // The first entry of a commodity wins, so "new" has to stand before "old".
  const listed = filterAdditionalActiveRecommendations([
    recommend(1, 1, "new"),
    recommend(4, 4),
    recommend(2, 2),
    recommend(1, 1, "old"),
  ]);
  expect(listed).toEqual([recommend(1, 1, "new"), recommend(2, 2), recommend(4, 4)]);
});
