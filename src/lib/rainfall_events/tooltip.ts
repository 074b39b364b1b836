/*
 * Words the latest rain as a full sentence. `tooltip` reads the times once; recent and completed
 * rains join a start and an end, past ones tell the dry time and the amount, and the remaining
 * state tells the months without rain.
 */
import type { RainfallEvent } from "@/collection/graphql/generated";
import { formatCount } from "@/lib/format";
import { type RainTimes, readTimes } from "./readTimes";

const toInches = (amount: number) => formatCount(amount, "inch");

const describeStart = ({ start, startDaysAgo, duration }: RainTimes) => {
  const hour = start.format("ha");
  // Within one day the end names the day for both: "3am to 4am yesterday".
  if (duration === 0) return hour;
  if (startDaysAgo === 1) return `${hour} yesterday`;
  // Up to 7 days back a weekday will do; older starts give the date and drop the hour.
  return startDaysAgo < 8 ? `${hour} ${start.format("dddd")}` : start.format("MMMM D");
};

const describeEnd = ({ end, endDaysAgo }: RainTimes) => {
  const hour = end.format("ha");
  if (endDaysAgo === 0) return `${hour} today`;
  // An end after today also lands here: "2am Wednesday, July 28".
  return endDaysAgo === 1 ? `${hour} yesterday` : `${hour} ${end.format("dddd, MMMM D")}`;
};

const describePast = ({ end, endDaysAgo }: RainTimes, amount: number) => {
  if (endDaysAgo > 365) return "It hasn't rained on your field for over a year.";
  const dryTime =
    endDaysAgo > 30 ? `since ${end.format("MMMM D")}` : `for ${formatCount(endDaysAgo, "day")}`;
  return `It hasn't rained on your field ${dryTime}. The last time it rained, your field received about ${toInches(amount)}.`;
};

const describeDrought = ({ endMonthsAgo }: RainTimes) => {
  // Whole months are counted, so 0 and 1 both read "a month".
  const time = endMonthsAgo < 2 ? "a month" : `${endMonthsAgo} months`;
  return `It hasn't rained on your field for at least ${time}.`;
};

/** A field's latest rain, or how long there was none, in a sentence. */
export const tooltip = (event: RainfallEvent): string => {
  const times = readTimes(event);
  if (!times) return "";
  const { amount, state } = event;
  if (state === "recent" || state === "completed") {
    const [start, end] = [describeStart(times), describeEnd(times)];
    return `Your field received about ${toInches(amount)} of rain from ${start} to ${end}.`;
  }
  return state === "past" ? describePast(times, amount) : describeDrought(times);
};
