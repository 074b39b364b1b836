import type { Position } from "geojson";
import { getNoise } from "../noise.ts";
import { createRandom } from "../random.ts";
import { getClimate } from "./climate.ts";

/** One spell of rain. Hours are counted since 1970. */
export interface Storm {
  hour: number;
  hours: number;
  /** Inches that fall in all, where the rain is neither strong nor weak. */
  inches: number;
  /** How much the rain differs from place to place: above 1 it leaves dry land between the showers. */
  unevenness: number;
  /** For a shower that stays: its middle, and how far it reaches in degrees. */
  middle?: Position;
  reach?: number;
}

const LONGEST = 30;
/** Some seven miles, in degrees. */
const WIDTH_OF_SHOWERS = 0.1;
/** Degrees that the pattern of the showers moves east in an hour. */
const SPEED = 0.06;

/** Some weeks are wetter than others, and some years too. */
const getWetness = (day: number) => 0.45 + 1.1 * getNoise([day, 0], 24);

const stormOf = (day: number): Storm | undefined => {
  const random = createRandom(day);
  const { rain, rainyDays, high } = getClimate(day);
  if (!random.happens((rainyDays / 30) * getWetness(day))) return undefined;
  const warmth = Math.max(0, (high - 30) / 55);
  const inches = (rain / rainyDays) * -Math.log(1 - random.next());
  const inchesAnHour = random.between(0.02, 0.06) + random.between(0, 0.3) * warmth;
  return {
    hour: day * 24 + random.whole(0, 23),
    hours: Math.min(LONGEST, Math.ceil(inches / inchesAnHour)),
    inches,
    unevenness: 0.4 + random.between(0, 1.4) * warmth,
  };
};

/** The storms that bring rain between two hours; yesterday's are the same tomorrow. */
export const getStorms = (from: number, to: number): Storm[] => {
  const storms: Storm[] = [];
  for (let day = Math.floor((from - LONGEST) / 24); day * 24 < to; day++) {
    const storm = stormOf(day);
    if (storm) storms.push(storm);
  }
  return storms;
};

const getShare = ({ middle, reach = 0 }: Storm, [longitude, latitude]: Position) => {
  if (!middle) return 1;
  const distance = Math.hypot((longitude - middle[0]) * 0.74, latitude - middle[1]);
  return Math.max(0, 1 - distance / reach);
};

/** The inches that a storm brings to a place in one of its hours. */
const getAmount = (storm: Storm, place: Position, hour: number) => {
  const [longitude, latitude] = place;
  const pattern = getNoise([longitude - SPEED * hour, latitude], WIDTH_OF_SHOWERS);
  const strength = Math.max(0, 1 + storm.unevenness * (2 * pattern - 1));
  return (storm.inches / storm.hours) * strength * getShare(storm, place);
};

export interface RainyHour {
  hour: number;
  /** Inches, in hundredths as a gauge tells them. */
  amount: number;
}

/** What a rain gauge in a place tells of the hours from the first to before the last, without the dry ones. */
export const readGauge = (
  storms: readonly Storm[],
  place: Position,
  from: number,
  to: number,
): RainyHour[] => {
  const amounts = new Map<number, number>();
  for (const storm of storms) {
    const end = Math.min(to, storm.hour + storm.hours);
    for (let hour = Math.max(from, storm.hour); hour < end; hour++) {
      amounts.set(hour, (amounts.get(hour) ?? 0) + getAmount(storm, place, hour));
    }
  }
  return [...amounts]
    .map(([hour, amount]) => ({ hour, amount: Math.round(amount * 100) / 100 }))
    .filter(({ amount }) => amount > 0)
    .sort((a, b) => a.hour - b.hour);
};
