import bbox from "@turf/bbox";
import type { BBox } from "geojson";
// The map library's index needs a browser.
import { calculateAcreage } from "@/lib/map/geometry/acreage";
import { hasOverlap } from "@/lib/map/geometry/overlap";
import { type Area, getIntersection } from "@/lib/map/geometry/overlay";
import { thinOut } from "@/lib/map/geometry/thinOut";

/** So much of either boundary may lie on the other: two surveys of a fence row never agree. */
const TOLERATED = 0.1;

const mayTouch = (a: BBox, b: BBox) => a[0] < b[2] && b[0] < a[2] && a[1] < b[3] && b[1] < a[3];

/** Tells which land the farm has on its books already, quickly also for thousands of fields. */
export const createLandBook = (fields: readonly Area[]) => {
  const known = fields.map((field) => ({ area: thinOut(field), box: bbox(field) }));
  return {
    holds: (land: Area) => {
      const [area, box] = [thinOut(land), bbox(land)];
      return known.some((field) => {
        if (!mayTouch(box, field.box)) return false;
        const shared = calculateAcreage(getIntersection(area, field.area));
        return shared > 0 && hasOverlap(shared, area, field.area, TOLERATED);
      });
    },
  };
};
