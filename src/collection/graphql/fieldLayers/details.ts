import type { Position } from "geojson";

export type ImageKey = "RGB" | "NDVI" | "NDVI_relative";

/** What the server tells of a layer, by the layer's type. */
export interface FieldLayerDetails {
  /** The kinds of picture that a satellite record has. */
  images?: Partial<Record<ImageKey, { url?: string }>>;
  /** The share of the sky that clouds covered, in percent. */
  clouds?: number;
  usable_data_coverage?: number;
  date?: string;
  id?: number;
  /** The picture of a yield map, whose colours run between the adjusted ends. */
  url?: string;
  adjusted_min?: number;
  adjusted_max?: number;
  /** The corners of a yield map's picture. */
  top_left?: Position;
  bottom_right?: Position;
  /** The yields are in bushels per acre. */
  avg_interpolated_yield?: number;
  avg_yield?: number;
  min_interpolated_yield?: number;
  max_interpolated_yield?: number;
  /** The moisture of the grain is in percent. */
  avg_moisture?: number;
}
