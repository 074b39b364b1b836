import type { Layer } from "leaflet";
import type { Legend } from "@/lib/map";

/** One soil, as a line of the card beside the map. */
export interface LayerInfoRow {
  id: number | string;
  color: { code: string };
  title: string;
  description: string[];
}

/** What the card beside the map tells of a layer. */
export interface LayerData {
  /** The share of the sky that clouds covered, in percent; null when no figure is known. */
  cloudCoverage?: number | null;
  learnMore?: boolean;
  legend?: Legend;
  highlights?: [label: string, value: string][];
  info?: LayerInfoRow[];
}

interface LayerDetails {
  title: string;
  description: string;
  /** The picture on the map. */
  url?: string;
  data?: LayerData;
}

/** A field layer that can be shown: its texts and its map layer. */
export interface DisplayLayer {
  type: string;
  id?: number;
  field_id?: number;
  date?: string | Date | null;
  /** What a yield map was harvested from. */
  crop?: { cropYear: number } | null;
  source?: "leaf" | "planet";
  layer: Layer;
  details: LayerDetails;
}
