/*
 * Answers GET requests for the rain and heat at a place, either day by day or as averages over the
 * year. An instrument reads the place and its settings from the call once and returns a measure, a
 * function of a first and a last day. `tellDays` runs that measure over the days asked for, while
 * `tellAverages` leaves the choice of days to `getAverages`. Both demand the right to read fields
 * before they look at the query.
 */
import centerOfMass from "@turf/center-of-mass";
import type { Position } from "geojson";
import { fromDay, toDay } from "../calendar.ts";
import type { Domain, RestCall, RestResolver } from "../domain.ts";
import { invalid } from "../refusal.ts";
import { demandRight } from "../session/rights.ts";
import { type HeatRange, measureHeat } from "../simulation/weather/heat.ts";
import { measureRain } from "../simulation/weather/rain.ts";
import { getAverages, type Measure } from "../simulation/weather/readings.ts";
import type { Storm } from "../simulation/weather/storms.ts";
import type { Visit } from "../visit.ts";
import { readGeometry } from "./readGeometry.ts";

/** Counts days: no screen asks for more than a crop year and the autumn before it. */
const LONGEST_PERIOD = 800;

/**
 * Turning the day back into text catches dates that parse but don't exist: if "2024-02-31" were
 * read as an early day of March, the texts would differ.
 */
const readDay = ({ query }: RestCall, name: string) => {
  const date = query.get(name) ?? "";
  const day = toDay(date);
  if (Number.isNaN(day) || fromDay(day) !== date) throw invalid({ [name]: "malformed" });
  return day;
};

/**
 * Gives undefined for a missing value, so that the caller can choose a default. Only whole numbers
 * from 0 to 999 pass; "-5" and "50.5" are refused.
 */
const readDegrees = ({ query }: RestCall, name: string) => {
  const text = query.get(name);
  if (!text) return undefined;
  if (!/^\d{1,3}$/.test(text)) throw invalid({ [name]: "malformed" });
  return Number(text);
};

const readPlace = (call: RestCall): Position =>
  centerOfMass(readGeometry(call)).geometry.coordinates;

/** What the farm's crops are measured by when the call names no range. */
const readHeatRange = (call: RestCall): HeatRange => ({
  base: readDegrees(call, "tbase") ?? 50,
  ceiling: readDegrees(call, "tceil"),
});

type Instrument = (call: RestCall, visit: Visit) => Measure;

const rainGauge: Instrument = (call, { records }) => {
  const place = readPlace(call);
  const storms = records.list<Storm>("Storm");
  return (first, last) => measureRain(place, storms, first, last);
};

const thermometer: Instrument = (call) => {
  const place = readPlace(call);
  const range = readHeatRange(call);
  return (first, last) => measureHeat(place, range, first, last);
};

const tellDays =
  (instrument: Instrument): RestResolver =>
  (visit, call) => {
    demandRight(visit.person, "fields", "read");
    const [first, last] = [readDay(call, "start"), readDay(call, "end")];
    // A difference of exactly 800 days still passes, 801 is refused.
    if (last - first > LONGEST_PERIOD) throw invalid({ end: "too late" });
    return instrument(call, visit)(first, last);
  };

const tellAverages =
  (instrument: Instrument, digits: number): RestResolver =>
  (visit, call) => {
    demandRight(visit.person, "fields", "read");
    return getAverages(instrument(call, visit), digits);
  };

/** The rain and heat of any place, day by day. */
export const weather: Domain = {
  rest: {
    "GET /rain/observations": tellDays(rainGauge),
    "GET /rain/averages": tellAverages(rainGauge, 3),
    "GET /heat/gdd": tellDays(thermometer),
    "GET /heat/gdd/averages": tellAverages(thermometer, 1),
  },
};
