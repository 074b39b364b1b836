/*
 * Turns yield records into map layers with their averages, a legend and the day of the last
 * update. The records are handled one by one, so their order and number stay as given.
 */
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { formatDecimals } from "@/lib/format";
import { Yield } from "@/lib/map";
import type { DisplayLayer, LayerData } from "./DisplayLayer";
import { formatDateString, formatPercent } from "./formats";

const sanitize = (record: FieldLayerFragment) => {
  const { avg_interpolated_yield: average, avg_moisture: moisture } = record.details ?? {};
  const layer = new Yield({ ...record, details: record.details ?? {} });
  // `== null` catches undefined too, yet an average of 0 is written out. `formatPercent` expects a
  // share, hence the division: 15.23 becomes 0.1523 and then "15.2%".
  const data: LayerData = {
    highlights: [
      ["Avg Yield", average == null ? "–" : `${formatDecimals(average)} bu/ac`],
      ["Avg Moisture", moisture == null ? "–" : formatPercent(moisture / 100)],
    ],
    legend: layer.getLegend(),
  };
  return {
    ...record,
    layer,
    details: { title: "Yield", description: formatDateString(record.updated), data },
  } satisfies DisplayLayer;
};

/** Yield maps ready to be shown. */
export const sanitizeYieldLayers = (records: readonly FieldLayerFragment[]) =>
  records.map(sanitize);
