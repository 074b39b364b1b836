import { sortBy } from "lodash-es";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { Soil } from "@/lib/map";

const SHOWN_SOILS = 3;

/** "2 to 5 percent slopes" reads "2-5". */
const getSlopeRange = (slope?: string | null) => slope?.split(" percent")[0].replace(" to ", "-");

/** A soil survey as the map draws it, and the largest pieces of land in it. */
export const getSoilData = ({ geometry }: Pick<FieldLayerFragment, "geometry">) => {
  const layer = new Soil({ geometry });
  const largest = sortBy(layer.getProperties(), "acreage").slice(-SHOWN_SOILS).reverse();
  const soils = largest.map(({ acreage, color, id, name, slope }) => ({
    acreage,
    color,
    id,
    name,
    slopeRange: getSlopeRange(slope),
  }));
  return { layer, soils };
};
