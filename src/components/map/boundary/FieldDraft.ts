import type { Geometry } from "geojson";
import type { CircleFeature } from "@/lib/map";

/** A field as far as its user has described it. */
export interface FieldDraft {
  /** Names the existing field that is edited. */
  id?: number;
  /** Names a new field that is stored already, though not all that goes with it. */
  storedId?: number;
  name?: string;
  geometry?: Geometry | null;
  acreage?: number | null;
  /** Only while the boundary is a circle. */
  geometricCircumference?: CircleFeature | null;
  /** The first crop of a new field. */
  commodityId?: number | null;
}
