import type { Position } from "geojson";

export type ImageKey = "RGB" | "NDVI" | "NDVI_relative";

/** What the server tells of a layer, by the layer's type. */
export interface FieldLayerDetails {
  /** Satellite pictures. */
  images?: Partial<Record<ImageKey, { url?: string }>>;
  /** In percent. */
  clouds?: number;
  usable_data_coverage?: number;
  date?: string;
  id?: number;
  /** Of a raster, whose values lie between the adjusted ends. */
  url?: string;
  adjusted_min?: number;
  adjusted_max?: number;
  /** Yield maps: the raster's corners. */
  top_left?: Position;
  bottom_right?: Position;
  /** In bushels per acre. */
  avg_interpolated_yield?: number;
  avg_yield?: number;
  min_interpolated_yield?: number;
  max_interpolated_yield?: number;
  /** In percent. */
  avg_moisture?: number;
}
