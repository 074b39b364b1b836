import type { Domain } from "../domain.ts";
import { invalid } from "../refusal.ts";
import { forecast as forecastWeather } from "../weather/forecast.ts";
import type { Storm } from "../weather/storms.ts";
import { centreOf } from "./fields/fieldResolvers.ts";
import type { FieldRecord } from "./fields/fieldRules.ts";

const readMoment = (text?: string | null) => {
  const moment = text ? new Date(text) : new Date();
  if (Number.isNaN(moment.getTime())) throw invalid({ startDateTime: "malformed" });
  return moment;
};

/** The weather to come on a field. */
export const forecast: Domain = {
  endpoint: "forecast",
  rights: { read: "fields" },
  resolvers: {
    Query: {
      getWeatherForecast: (_, { fieldId, startDateTime }, { records }) => {
        const place = centreOf(records.demand<FieldRecord>("Field", fieldId));
        const moment = readMoment(startDateTime);
        return place ? forecastWeather(records.list<Storm>("Storm"), place, moment) : {};
      },
    },
  },
};
