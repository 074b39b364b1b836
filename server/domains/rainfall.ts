/*
 * Answers the getFieldRain query by opening the gauges once over the stored storms and then
 * reading them at the centre of each field, so the storms are listed once however many fields
 * follow.
 */
import type { Domain } from "../domain.ts";
import type { Records } from "../records.ts";
import { openGauges } from "../simulation/weather/rain.ts";
import type { Storm } from "../simulation/weather/storms.ts";
import { centreOf } from "./fields/fieldResolvers.ts";
import type { FieldRecord } from "./fields/fieldRules.ts";

/** The latest rain on every field whose place is known, or on one of them. */
export const getFieldRain = (records: Records, fieldId?: number | null) => {
  const readGauge = openGauges(records.list<Storm>("Storm"));
  return records.list<FieldRecord>("Field", { id: fieldId }).flatMap((field) => {
    const place = centreOf(field);
    // A field without a known centre gives an empty list, which flatMap drops, so the answer can
    // be shorter than the list of fields.
    return place ? { id: field.id, ...readGauge(place) } : [];
  });
};

export const rainfall: Domain = {
  endpoint: "rain",
  rights: { read: "fields", write: "fields", delete: "fields" },
  resolvers: {
    Query: { getFieldRain: (_, { fieldId }, { records }) => getFieldRain(records, fieldId) },
  },
};
