import type { Geometry } from "geojson";
import { useEffect, useState } from "react";
import { API_VERSION, fetchInTime } from "@/lib/ajax";
import { captureException } from "@/lib/errors/report";

/** A crop that was seen on a piece of land in one year. */
export interface CropSeen {
  /** The commodities that the crop may be. The first one counts. */
  commodity_id: number[];
  name: string;
  year: number;
  /** Whether it is not worth showing. */
  ignore: boolean;
}

const loadCropHistory = async (geometry: Geometry, signal: AbortSignal): Promise<CropSeen[]> => {
  const land = new URLSearchParams({ geometry: JSON.stringify(geometry) });
  const response = await fetchInTime(`/${API_VERSION}/cdl?${land}`, { signal });
  if (!response.ok) throw new Error(`The crop history answered ${response.status}`);
  const crops: CropSeen[] = await response.json();
  return crops.filter(({ ignore }) => !ignore);
};

/** What grew on a piece of land. Absent until it is loaded, and when it can't be. */
export const useCropHistory = (geometry: Geometry) => {
  const [crops, setCrops] = useState<CropSeen[]>();
  const [failures, setFailures] = useState(0);
  const [tries, setTries] = useState(1);

  useEffect(() => {
    const request = new AbortController();
    loadCropHistory(geometry, request.signal).then(setCrops, (error) => {
      if (request.signal.aborted) return;
      captureException(error);
      setFailures(tries);
    });
    return () => request.abort();
  }, [geometry, tries]);

  return { crops, hasFailed: failures === tries, readAgain: () => setTries(tries + 1) };
};
