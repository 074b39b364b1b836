import { makeVar } from "@apollo/client";
import { once } from "lodash-es";
import { toLocalDay } from "@/lib/toLocalDay";

const MINUTE = 60_000;

const day = makeVar(toLocalDay(new Date()));
const followClock = once(() => setInterval(() => day(toLocalDay(new Date())), MINUTE));

/**
 * The day where the user is. What a policy computes from it is computed anew when the next day begins,
 * also on a page that stays open or whose computer slept through midnight.
 */
export const readToday = (): string => {
  followClock();
  // The cache remembers who has read the variable.
  day();
  return toLocalDay(new Date());
};
