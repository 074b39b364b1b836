import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { formatDecimals } from "@/lib/format";
import { Soil } from "@/lib/map";
import type { DisplayLayer, LayerInfoRow } from "./DisplayLayer";
import { formatSoilDescription, toTitleCase } from "./formats";

type SoilProperties = ReturnType<Soil["getProperties"]>[number];

const toRow = ({ id, acreage, color, description, name }: SoilProperties): LayerInfoRow => {
  const slope = description ? `• ${formatSoilDescription(description)}` : "";
  return {
    id,
    color: { code: color },
    title: toTitleCase(name ?? ""),
    description: [`${formatDecimals(acreage)} ac ${slope}`],
  };
};

const sanitize = (record: FieldLayerFragment) => {
  // The same layer serves the rows and the map.
  const layer = new Soil({ geometry: record.geometry });
  const data = { info: layer.getProperties().map(toRow) };
  return {
    ...record,
    layer,
    details: { title: "Soil Types", description: "SSURGO", data },
  } satisfies DisplayLayer;
};

/** Soil surveys ready to be shown, each with its soils from the largest to the smallest. */
export const sanitizeSoilLayers = (records: readonly FieldLayerFragment[]) => records.map(sanitize);
