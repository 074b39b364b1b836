import type { Domain } from "../../domain.ts";
import { exportBoundaries } from "./exportBoundaries.ts";
import { importBoundaries, startImport } from "./importBoundaries.ts";

/** The outlines of the farm's land, as other map programs read and write them. */
export const boundaries: Domain = {
  imports: { boundaries: importBoundaries },
  rest: {
    "GET /export/field_boundaries": exportBoundaries,
    "POST /import/fields": startImport,
  },
};
