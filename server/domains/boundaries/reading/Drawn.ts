import type { Feature, Geometry } from "geojson";

/** Whatever a file holds of a place, with what is written beside it. */
export type Drawn = Feature<Geometry | null>;
