/*
 * Answers the query for a field's weather from the field's centre, the stored storms and a
 * starting moment, which is now unless the caller names another.
 */
import type { Domain } from "../domain.ts";
import { invalid } from "../refusal.ts";
import { forecast as forecastWeather } from "../simulation/weather/forecast.ts";
import type { Storm } from "../simulation/weather/storms.ts";
import { centreOf } from "./fields/fieldResolvers.ts";
import type { FieldRecord } from "./fields/fieldRules.ts";

const TEN_YEARS = 10 * 365 * 86_400_000;

/**
 * Accepts moments less than ten years from now, in either direction.
 */
const readMoment = (text?: string | null) => {
  const moment = text ? new Date(text) : new Date();
  const distance = Math.abs(moment.getTime() - Date.now());
  // The comparison is negated on purpose: an unreadable date gives NaN, for which "distance >=
  // TEN_YEARS" would be false and let it through.
  if (!(distance < TEN_YEARS)) throw invalid({ startDateTime: "malformed" });
  return moment;
};

/** The weather to come on a field. */
export const forecast: Domain = {
  endpoint: "forecast",
  rights: { read: "fields", write: "fields", delete: "fields" },
  resolvers: {
    Query: {
      getWeatherForecast: (_, { fieldId, startDateTime }, { records }) => {
        const place = centreOf(records.demand<FieldRecord>("Field", fieldId));
        const moment = readMoment(startDateTime);
        // A field without a centre gets an empty forecast, not a refusal.
        return place ? forecastWeather(records.list<Storm>("Storm"), place, moment) : {};
      },
    },
  },
};
