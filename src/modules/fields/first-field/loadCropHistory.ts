import type { Geometry } from "geojson";
import { API_VERSION } from "@/lib/ajax";

/** A crop that was seen on a piece of land in one year. */
export interface CropSeen {
  /** Those that the crop may be; the first one counts. */
  commodity_id: number[];
  name: string;
  year: number;
  /** Not worth showing. */
  ignore: boolean;
}

export const loadCropHistory = async (
  geometry: Geometry,
  signal: AbortSignal,
): Promise<CropSeen[]> => {
  const land = new URLSearchParams({ geometry: JSON.stringify(geometry) });
  const response = await fetch(`/${API_VERSION}/cdl?${land}`, { signal });
  if (!response.ok) throw new Error(`The crop history answered ${response.status}`);
  const crops: CropSeen[] = await response.json();
  return crops.filter(({ ignore }) => !ignore);
};
