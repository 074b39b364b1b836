import { type DisplayLayer, sanitizeImagery } from "@/collection/graphql/fieldLayers";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import type { IconName } from "@/components/ro-ru/icon";

/** Satellite pictures stay as they were read until they are shown. */
export type LayerRecord = DisplayLayer | FieldLayerFragment;

export interface LayerList {
  records: readonly LayerRecord[];
  isLoading: boolean;
  hasFailed: boolean;
  readAgain: () => unknown;
}

type ListName = "fieldLayers" | "imageryLayers" | "soilLayers" | "yieldLayers";

/** All that is known of one field. */
export type LayerLists = Record<ListName, LayerList>;

export interface LayerType {
  /** As the address names it. */
  value: "crops" | "imagery" | "soil.ssurgo" | "yield.512";
  text: string;
  icon: IconName;
  name: ListName;
  /** Said of an empty list. */
  placeholder?: string;
}

export const types: readonly LayerType[] = [
  { value: "crops", text: "Field Boundary", icon: "fields", name: "fieldLayers" },
  {
    value: "imagery",
    text: "Imagery",
    icon: "camera",
    name: "imageryLayers",
    placeholder: "No imagery available",
  },
  {
    value: "soil.ssurgo",
    text: "Soil",
    icon: "soil",
    name: "soilLayers",
    placeholder: "No data available",
  },
  {
    value: "yield.512",
    text: "Yield",
    icon: "harvesting",
    name: "yieldLayers",
    placeholder: "No yield uploaded",
  },
];

/** What the user can see in a satellite picture. "NDVI_relative" is reached by a switch. */
export type ImageryType = "True Color" | "NDVI" | "NDVI_relative";

export const toDisplayLayer = (record: LayerRecord, imageryType: ImageryType): DisplayLayer =>
  "layer" in record ? record : sanitizeImagery(record, imageryType);
