/*
 * Checks the badge and the tooltip of the same event side by side, with the clock held at one
 * moment. Each row gives state, start and end, then both expected texts; `received` and `lastTime`
 * hold the parts that the tooltips share.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import type { RainfallState } from "@/collection/graphql/generated";
import { rainfallEvents } from ".";

beforeEach(() => {
  // A Tuesday, late in the evening. Neither this time nor those in the rows name a zone, so all
  // are read as local and the results don't depend on where the tests run. Only `Date` is faked;
  // timers stay real.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date("2021-07-27T22:30:00") });
});
afterEach(() => {
  vi.useRealTimers();
});

type Case = [state: RainfallState, start: string, end: string, badge: string, tooltip: string];

const received = (time: string) => `Your field received about 0.5 inches of rain from ${time}.`;
const lastTime = "The last time it rained, your field received about 0.5 inches.";

// Several rows sit at a limit. July 17 to 24 spans 7 days, so the badge keeps its weekdays, while
// the tooltip gives a date because the start is 10 days ago. June 27 is 30 days ago, July 27 of
// 2020 is 365 and July 26 is 366, where the wording changes. From June 20 one whole month has
// passed, from April 27 three.
it.each<Case>([
  ["recent", "2021-07-27T09:00", "2021-07-27T21:00", "9a-9p", received("9am to 9pm today")],
  [
    "recent",
    "2021-07-26T23:00",
    "2021-07-27T12:00",
    "Mon 11p-Today 12p",
    received("11pm yesterday to 12pm today"),
  ],
  [
    "completed",
    "2021-07-26T03:00",
    "2021-07-26T04:00",
    "Mon 3a-4a",
    received("3am to 4am yesterday"),
  ],
  [
    "completed",
    "2021-07-24T23:00",
    "2021-07-25T00:00",
    "Sat 11p-Sun 12a",
    received("11pm Saturday to 12am Sunday, July 25"),
  ],
  [
    "recent",
    "2021-07-21T05:00",
    "2021-07-27T06:00",
    "Wed 5a-Today 6a",
    received("5am Wednesday to 6am today"),
  ],
  [
    "completed",
    "2021-07-17T05:00",
    "2021-07-24T06:00",
    "Sat 5a-Sat 6a",
    received("July 17 to 6am Saturday, July 24"),
  ],
  [
    "recent",
    "2021-07-19T05:00",
    "2021-07-27T06:00",
    "July 19-Today",
    received("July 19 to 6am today"),
  ],
  [
    "completed",
    "2021-07-10T05:00",
    "2021-07-20T06:00",
    "July 10-July 20",
    received("July 10 to 6am Tuesday, July 20"),
  ],
  [
    "recent",
    "2021-07-27T23:00",
    "2021-07-28T02:00",
    "",
    received("11pm Tuesday to 2am Wednesday, July 28"),
  ],
  [
    "past",
    "2021-07-26T03:00",
    "2021-07-26T04:00",
    "1d ago",
    `It hasn't rained on your field for 1 day. ${lastTime}`,
  ],
  [
    "past",
    "2021-06-27T03:00",
    "2021-06-27T04:00",
    "30d ago",
    `It hasn't rained on your field for 30 days. ${lastTime}`,
  ],
  [
    "past",
    "2020-07-27T03:00",
    "2020-07-27T04:00",
    "July 27",
    `It hasn't rained on your field since July 27. ${lastTime}`,
  ],
  [
    "past",
    "2020-07-26T03:00",
    "2020-07-26T04:00",
    "Last rain more than a year ago",
    "It hasn't rained on your field for over a year.",
  ],
  [
    "none",
    "2021-06-20T03:00",
    "2021-06-20T03:00",
    "Last rain at least a month ago",
    "It hasn't rained on your field for at least a month.",
  ],
  [
    "none",
    "2021-04-27T03:00",
    "2021-04-27T03:00",
    "Last rain at least a month ago",
    "It hasn't rained on your field for at least 3 months.",
  ],
])("describes %s rain from %s to %s", (state, startTime, endTime, badge, tooltip) => {
  const event = { amount: 0.5, startTime, endTime, state };
  expect(rainfallEvents.badge(event)).toBe(badge);
  expect(rainfallEvents.tooltip(event)).toBe(tooltip);
});

it("speaks of one inch, and says nothing without readable times", () => {
  const day = { startTime: "2021-07-27T09:00", endTime: "2021-07-27T21:00" };
  // The word after "inch" makes sure that the plural isn't used.
  expect(rainfallEvents.tooltip({ ...day, amount: 1, state: "recent" })).toContain("1 inch of");
  // With the state "none" both texts would otherwise be filled, so blanks show that unreadable
  // times are caught before the state is looked at.
  const unreadable = { ...day, endTime: "soon", amount: 1, state: "none" } as const;
  expect(rainfallEvents.badge(unreadable)).toBe("");
  expect(rainfallEvents.tooltip(unreadable)).toBe("");
});
