/*
 * Builds a drawable satellite layer from one record. Dates, source and picture address are
 * gathered into `imagery` first, the map layer is made from that, and the legend can only be asked
 * of the finished layer, so `data` comes last.
 */
import dayjs from "dayjs";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { LeafImageryLayer, mapUtils, Wdrvi } from "@/lib/map";
import type { DisplayLayer } from "./DisplayLayer";
import { getCloudCoverage } from "./getCloudCoverage";
import { getTypeUrl } from "./getTypeUrl";

const PICTURE_SIZE = 256;

/** A satellite picture ready to be shown. Costly: only for a record that is about to be drawn. */
export const sanitizeImagery = (record: FieldLayerFragment, imageryType = "True Color") => {
  const { details, field } = record;
  const isLeaf = record.type === "satellite.leaf";
  // The record's own date goes before the one in its details; when both are undefined, dayjs takes
  // the present moment.
  const date = dayjs(record.date ?? details?.date);
  const imagery = {
    ...record,
    id: record.id ?? details?.id,
    field_id: field.id,
    date: date.toDate(),
    source: isLeaf ? "leaf" : "planet",
    type: "imagery",
    details: {
      ...details,
      title: "Sentinel-2 Imagery",
      description: date.format("MMM DD, YYYY"),
      url: isLeaf ? getTypeUrl(record, imageryType) : details?.url,
    },
  } as const;

  const bounds = field.geometry
    ? mapUtils.fitBounds(field.geometry, PICTURE_SIZE, PICTURE_SIZE).bounds
    : undefined;
  const Picture = isLeaf ? LeafImageryLayer : Wdrvi;
  const layer = new Picture({ bounds, layer: imagery });
  const data = {
    cloudCoverage: getCloudCoverage(details),
    learnMore: true,
    legend: layer.getLegend(),
  };
  // `data` joins only the returned details: the layer was built from `imagery` before its legend
  // existed.
  return {
    ...imagery,
    details: { ...imagery.details, data },
    layer,
  } satisfies DisplayLayer;
};
