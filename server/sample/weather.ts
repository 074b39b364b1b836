import { toHour } from "../calendar.ts";
import { locate } from "../simulation/land/sections.ts";
import type { Storm } from "../simulation/weather/storms.ts";
import type { Sample } from "./sample.ts";

/** A shower stands over a part of the farm, so that there is rain to see on every first day. */
export const plantWeather = ({ records, moment }: Sample) => {
  const shower: Storm = {
    hour: toHour(new Date(moment(-5))),
    hours: 8,
    inches: 0.9,
    unevenness: 0.5,
    middle: locate({ column: 15, row: 9 }, 0.5, 0),
    reach: 0.03,
  };
  records.create("Storm", shower);
};
