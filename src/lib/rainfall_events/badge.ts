/*
 * Words the latest rain for a badge. `badge` reads the times once, then the event's state picks
 * the wording: a span of hours or days, the days since, or a fixed sentence.
 */
import type { Dayjs } from "dayjs";
import type { RainfallEvent } from "@/collection/graphql/generated";
import { type RainTimes, readTimes } from "./readTimes";

/** "9a", "12p". */
const toShortHour = (time: Dayjs) => time.format("ha").replace("m", "");
const toDayAndHour = (time: Dayjs) => `${time.format("ddd")} ${toShortHour(time)}`;

const describeSpan = ({ start, end, startDaysAgo, endDaysAgo, duration }: RainTimes) => {
  const endsToday = endDaysAgo === 0;
  // Long rains lose their hours: July 19 to July 27 counts 8 and reads "July 19-Today".
  if (duration >= 8) {
    return `${start.format("MMMM D")}-${endsToday ? "Today" : end.format("MMMM D")}`;
  }
  // A short rain that ends after today gets no text, such as 11pm today to 2am tomorrow.
  if (duration < 2 && endDaysAgo < 0) return "";
  if (endsToday && startDaysAgo === 0) return `${toShortHour(start)}-${toShortHour(end)}`;
  if (endsToday) return `${toDayAndHour(start)}-Today ${toShortHour(end)}`;
  if (duration === 0) return `${toDayAndHour(start)}-${toShortHour(end)}`;
  return `${toDayAndHour(start)}-${toDayAndHour(end)}`;
};

/**
 * 30 days still read "30d ago", 31 to 365 give the date without its year.
 */
const describePast = ({ end, endDaysAgo }: RainTimes) => {
  if (endDaysAgo > 365) return "Last rain more than a year ago";
  return endDaysAgo > 30 ? end.format("MMMM D") : `${endDaysAgo}d ago`;
};

/** When a field's latest rain fell, in a few words: "9a-9p", "3d ago". */
export const badge = (event: RainfallEvent): string => {
  const times = readTimes(event);
  if (!times) return "";
  if (event.state === "recent" || event.state === "completed") return describeSpan(times);
  if (event.state === "past") return describePast(times);
  return "Last rain at least a month ago";
};
